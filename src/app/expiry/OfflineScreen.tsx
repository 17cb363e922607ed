import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {BackHandler, Keyboard, Text, useWindowDimensions, View} from 'react-native';
import {leaveLogin} from '@/core/state/logout';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {CellphoneRemoveIcon} from '@/ui/icons/AppIcons';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {TLAppServerVersionError} from '../login/loginErrors';
import {AppVersionErrorView} from './AppVersionErrorView';
import {BlankScreen} from './BlankScreen';
import {checkPermission, updateSystemConfig} from './foregroundChecks';
import {logInAgain} from './logInAgain';

/** Covers the open screens when the login has ended: says why, and offers to restore it or to leave. */
export function OfflineScreen() {
  const {t} = useTranslation('screens');
  const client = useQueryClient();
  const sides = useWiderSides();
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => {
    Keyboard.dismiss();
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      BackHandler.exitApp(); // going back would close a screen below, which nobody sees
      return true;
    });
    return () => subscription.remove();
  }, []);

  const restore = async () => {
    setIsBusy(true);
    setFailure(undefined);
    try {
      await logInAgain();
      TLLoginStatusService.status = 'login';
      checkPermission();
      updateSystemConfig();
      // What the screens below have asked for in vain.
      void client.refetchQueries({type: 'active', predicate: ({state}) => state.status === 'error'});
    } catch (error) {
      setFailure(error);
      setIsBusy(false);
    }
  };

  return (
    <BlankScreen>
      {isBusy ? (
        <SimpleScreenLoadingView />
      ) : (
        <View style={{width: '100%', paddingHorizontal: sides}}>
          <Notice />
          {failure instanceof TLAppServerVersionError ? (
            <AppVersionErrorView error={failure} />
          ) : (
            <>
              <TLErrorMessage error={failure} containerStyle={{borderRadius: BORDER_RADIUS_SM}} />
              <TLButtonSubtle
                title={t('offline_screen.actions.restore_login')}
                containerStyle={{marginTop: DEFAULT_MARGIN}}
                onPress={() => void restore()}
              />
            </>
          )}
          <TLButtonOutline
            title={t('offline_screen.actions.exit')}
            colorScheme="muted"
            containerStyle={{marginTop: DEFAULT_MARGIN}}
            onPress={leaveLogin}
          />
        </View>
      )}
    </BlankScreen>
  );
}

function Notice() {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const {height} = useWindowDimensions();
  const strong = {fontWeight: 'bold', color: colorSchemeToColor('primary', 500)} as const;
  return (
    <View style={{alignItems: 'center', marginBottom: Math.floor(height * 0.1)}}>
      <CellphoneRemoveIcon size={fontSizes['5xl']} color={colors.LabelColor} />
      <Text
        role="heading"
        style={{
          marginTop: DEFAULT_MARGIN,
          fontSize: fontSizes.md,
          fontWeight: 'bold',
          textAlign: 'center',
          color: colors.LabelColor,
        }}
      >
        {t('offline_screen.login_invalid')}
      </Text>
      <Text
        style={{
          marginTop: DEFAULT_SPACE,
          fontSize: fontSizes.sm,
          color: colors.SecondaryLabelColor,
          textAlign: 'center',
        }}
      >
        {t('offline_screen.tips.title')}
        <Text style={strong}>{t('offline_screen.tips.server_restart')}</Text>
        {t('offline_screen.tips.or')}
        <Text style={strong}>{t('offline_screen.tips.other_device_login')}</Text>
        {t('offline_screen.tips.result')}
      </Text>
    </View>
  );
}
