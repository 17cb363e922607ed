import {useQueryClient} from '@tanstack/react-query';
import {View} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {logout} from '@/core/state/logout';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {LaterNote} from './LaterScreen';

/** Stands for the user's own page until it is built: names him and lets him log out. */
export function MyScreen() {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const client = useQueryClient();
  const overlay = useLoadingModal();
  const leave = () => {
    TLLoginStatusService.status = 'logout';
    void logout(client);
  };
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar title={LoginDataServiceUtils.getStafferName()} showBackButton={false} />
      <LaterNote />
      <TLButtonSubtle
        title={t('my.logout')}
        colorScheme="danger"
        containerStyle={{margin: DEFAULT_MARGIN}}
        onPress={() => overlay.showDialog(t('my.logout_confirm'), undefined, () => overlay.dismiss(leave))}
      />
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
