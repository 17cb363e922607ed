import {View} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLNoData} from '@/ui/lists/TLNoData';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {notAvailable} from './useNotAvailable';

/** Stands for every screen that this version of the app doesn't have yet, so that others can open it already. */
export function NotAvailableScreen() {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar />
      <TLNoData message={notAvailable(t('workbench.this_page'))} />
    </View>
  );
}
