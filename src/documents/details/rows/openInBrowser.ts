import {t} from '@/i18n/translate';
import {askToOpenLink} from '@/ui/modals/openLink';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';

/** Shows a file that the app can't show itself. */
export function openInBrowser(overlay: LoadingModalController, address: string) {
  const title = t('components:generic_detail_title_desc.redirect.title');
  askToOpenLink(overlay, address, title, t('components:generic_detail_title_desc.redirect.message'));
}
