import {useEffect, useMemo, useState} from 'react';
import {Image, StatusBar, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {appInfo} from '@/core/appInfo';
import type {ScreenProps} from '@/core/navigation/routes';
import type {ServerInfo} from '@/core/state/LoginData';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import logo from '@/assets/images/logo.png';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLGradientBackground} from '@/ui/images/TLGradientBackground';
import {askToOpenLink} from '@/ui/modals/openLink';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {loadRooms} from '../navigators/AppStackNavigator';
import {getVersionRemedy} from './appVersion';
import {FormViewFooterLogin} from './FormViewFooterLogin';
import {FormViewHeaderLogin} from './FormViewHeaderLogin';
import {TLAppServerVersionError, TLInvalidServerError} from './loginErrors';
import {LoginForm, type LoginValues} from './LoginForm';
import {LoginUtils} from './LoginUtils';
import type {LoginRoutes} from './routes';
import {emptyLogin, loadSavedLogin, loadServer, saveLogin} from './savedLogin';
import {ServerVersionUtils} from './ServerVersionUtils';
import {TLPrivacyAgreementModal} from './TLPrivacyAgreementModal';
import {useFirstAgreement} from './useFirstAgreement';

const LOGO = {width: 208, height: 78};

class NoServerError extends Error {}

/** The app's first screen for who is not logged in. */
export function LoginScreen({navigation, route}: ScreenProps<LoginRoutes, 'Login'>) {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const overlay = useLoadingModal();
  const SubmitButton = useFormViewSubmitButtonDefault(t('login.title'), 'success', true);
  const [savedValues, setSavedValues] = useState(emptyLogin);
  const form = useMemo(() => new LoginForm(savedValues), [savedValues]);
  const agreement = useFirstAgreement((isCheckPrivacyAgreement) =>
    setSavedValues((values) => ({...values, checkboxes: {...values.checkboxes, isCheckPrivacyAgreement}})),
  );
  useEffect(() => {
    loadSavedLogin().then(setSavedValues, () => {}); // the form can be filled by hand
    loadRooms().catch(() => {}); // the login tries again
  }, []);

  const submitLogin = (values: LoginValues) =>
    runWithOverlay(overlay, {
      loading: t('login.logging_in'),
      run: async () => {
        const server = await loadServer();
        if (!server) throw new NoServerError();
        const {host, port} = server;
        await loadRooms();
        await LoginUtils.login(host, port, values.account, values.password, route.params?.verifiedServer);
        await saveLogin(values);
      },
      then: () => {
        TLLoginStatusService.status = 'login';
      },
      fail: (error) => {
        navigation.setParams({verifiedServer: undefined}); // the next try asks the server anew
        if (error instanceof NoServerError) {
          overlay.showDialog(t('login.server.not_set'), t('login.server.setup_required'), () =>
            overlay.dismiss(() => navigation.navigate('VerifyServer')),
          );
        } else if (error instanceof TLAppServerVersionError) handleAppVersionError(error);
        else {
          const isUnreachable = error instanceof TLInvalidServerError;
          overlay.showFail(t('login.login_failed'), isUnreachable ? t('login.error.invalidServer') : error);
        }
      },
    });

  const handleAppVersionError = (error: TLAppServerVersionError) => {
    const {message, compareResult, compatibleVersion: version, apkUrl} = error;
    const title = t('login.server_rejected');
    const remedy = getVersionRemedy(error);
    if (remedy === 'install') {
      const offer =
        compareResult === 'appIsHigher'
          ? t('login.version.download_compatible', {version})
          : t('login.version.download_latest');
      askToOpenLink(overlay, apkUrl, title, `${message}\n\n${offer}`);
      return;
    }
    const hints = {
      notifyAdmin: `\n\n${t('login.version.admin_upgrade_required')}`,
      appStore: `\n\n${t('login.version.update_appstore')}`,
      none: '',
    };
    overlay.showFail(title, message + hints[remedy]);
  };

  return (
    <View style={{flex: 1, backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
      <LogoBand />
      <FormView
        form={form}
        Header={FormViewHeaderLogin}
        Footer={FormViewFooterLogin}
        SubmitButton={SubmitButton}
        onSubmitFormValues={submitLogin}
      />
      <Versions verifiedServer={route.params?.verifiedServer} />
      <TLLoadingModal controller={overlay} />
      <TLPrivacyAgreementModal {...agreement} />
    </View>
  );
}

function LogoBand() {
  const {colors, colorScheme} = useAppTheme();
  const {top} = useSafeAreaInsets();
  return (
    <View>
      <StatusBar barStyle="light-content" />
      <View style={{height: top, backgroundColor: colors.NavigationBarBackgroundColor}} />
      <View style={{alignItems: 'center', paddingVertical: 2 * DEFAULT_MARGIN}}>
        <TLGradientBackground toColor={colors.SecondaryGroupedBackgroundColor} />
        <Image
          source={logo}
          style={LOGO}
          fadeDuration={0}
          tintColor={colorScheme === 'dark' ? 'white' : colors.PrimaryColor[900]}
          accessibilityLabel="Orvanta"
        />
      </View>
    </View>
  );
}

/** The app's version and that of the server which a login would go to. */
function Versions({verifiedServer}: {verifiedServer?: ServerInfo}) {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const [serverVersion, setServerVersion] = useState<string>();
  useEffect(() => {
    const {host, port} = verifiedServer ?? {};
    const load = host && port ? ServerVersionUtils.get(host, port) : ServerVersionUtils.get2();
    load.then(setServerVersion, () => {});
  }, [verifiedServer]);
  const style = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor, textAlign: 'center'} as const;
  const appVersion = appInfo.displayName + appInfo.version;
  return (
    <TLBottomToolBar bgColor={null} hasDivider={false}>
      <View style={{flex: 1}}>
        <Text style={style}>{serverVersion ? `${appVersion} | ${serverVersion}` : appVersion}</Text>
        <Text style={style}>{t('login.copyright.company')}</Text>
      </View>
    </TLBottomToolBar>
  );
}
