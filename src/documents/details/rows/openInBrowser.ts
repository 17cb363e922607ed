import {Linking} from 'react-native';
import {t} from '@/i18n/translate';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';

/** Opens another app. Where there is none for it, nothing happens. */
export const openLink = (link: string) => void Linking.openURL(link).catch(() => {});

/** Leaves the app for the phone's browser, once the user agrees. */
export function openInBrowser(overlay: LoadingModalController, address: string) {
  overlay.showDialog(
    t('components:generic_detail_title_desc.redirect.title'),
    t('components:generic_detail_title_desc.redirect.message'),
    () => overlay.dismiss(() => openLink(address)),
  );
}
