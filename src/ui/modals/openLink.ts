import {Linking} from 'react-native';
import {t} from '@/i18n/translate';
import type {LoadingModalController} from './useLoadingModal';

/** Opens another app. Where there is none for it, nothing happens. */
export const openLink = (link: string) => void Linking.openURL(link).catch(() => {});

/** Leaves for another app, mostly the browser, once the user agrees. */
export function askToOpenLink(overlay: LoadingModalController, link: string, title: string, message: string) {
  overlay.showDialog(title, message, () => overlay.dismiss(() => openLink(link)));
}

/** Shows a file that the app can't show itself. */
export function openInBrowser(overlay: LoadingModalController, address: string) {
  const title = t('components:generic_detail_title_desc.redirect.title');
  askToOpenLink(overlay, address, title, t('components:generic_detail_title_desc.redirect.message'));
}
