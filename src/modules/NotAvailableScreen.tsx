import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLNoData} from '@/ui/lists/TLNoData';
import {TLScreen} from '@/ui/TLScreen';
import {notAvailable} from './useNotAvailable';

/** Stands for every screen that this version of the app doesn't have yet, so that others can open it already. */
export function NotAvailableScreen() {
  const {t} = useTranslation('screens');
  return (
    <TLScreen bar={<TLNavigationBar />}>
      <TLNoData message={notAvailable(t('workbench.this_page'))} />
    </TLScreen>
  );
}
