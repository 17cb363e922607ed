import {Linking} from 'react-native';
import type {LoadingModalController} from './useLoadingModal';

/** Opens another app. Where there is none for it, nothing happens. */
export const openLink = (link: string) => void Linking.openURL(link).catch(() => {});

/** Leaves for another app, mostly the browser, once the user agrees. */
export function askToOpenLink(overlay: LoadingModalController, link: string, title: string, message: string) {
  overlay.showDialog(title, message, () => overlay.dismiss(() => openLink(link)));
}
