import {View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {openLink} from '@/ui/modals/openLink';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {getVersionRemedy} from '../login/appVersion';
import type {TLAppServerVersionError} from '../login/loginErrors';

/** App and server don't fit: says which is behind and offers the package that fits, where there is one. */
export function AppVersionErrorView({error}: {error: TLAppServerVersionError}) {
  const {t} = useTranslation('screens');
  const {compareResult, apkUrl, message} = error;
  const remedy = getVersionRemedy(error);
  const hint =
    remedy === 'notifyAdmin'
      ? t('offline_screen.version_error.notify_admin')
      : remedy === 'appStore' && t('offline_screen.version_error.update_appstore');
  return (
    <View>
      <TLErrorMessage
        error={hint ? `${message}\n${hint}` : message}
        containerStyle={{borderRadius: BORDER_RADIUS_SM}}
      />
      {remedy === 'install' && (
        <TLButtonOutline
          title={t(
            compareResult === 'appIsHigher'
              ? 'offline_screen.version_error.download_old_app'
              : 'offline_screen.version_error.update_app',
          )}
          colorScheme="primary"
          containerStyle={{marginTop: DEFAULT_MARGIN}}
          onPress={() => openLink(apkUrl)}
        />
      )}
    </View>
  );
}
