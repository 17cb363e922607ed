import {useEffect, useMemo, useState} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ScreenProps} from '@/core/navigation/routes';
import {stored, type ServerAddress} from '@/core/state/stored';
import {StringUtils} from '@/core/util/StringUtils';
import {tidyText} from '@/core/util/tidyText';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useToast} from '@/ui/toasts/useToast';
import {AccountPasswordEventEmitter} from './fields/FormFieldAccountPassword';
import {PasteServerInfoEventEmitter} from './fields/FormFieldPasteServerInfo';
import {FormViewFooterHistoryServers} from './FormViewFooterHistoryServers';
import {HistoryServerUtils} from './HistoryServerUtils';
import {TLInvalidServerError} from './loginErrors';
import {LoginUtils} from './LoginUtils';
import type {LoginRoutes} from './routes';
import {ServerVersionUtils} from './ServerVersionUtils';
import {DEFAULT_PORT, VerifyServerForm, type VerifyServerValues} from './VerifyServerForm';

/** The user names their company's server. It must answer before it is kept. */
export function VerifyServerScreen({navigation}: ScreenProps<LoginRoutes, 'VerifyServer'>) {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  const overlay = useLoadingModal();
  const form = useVerifyServerForm();
  const SubmitButton = useFormViewSubmitButtonDefault(t('verify_server.verify_and_save'), 'success', true);

  const verifyServer = ({host, port}: ServerAddress) =>
    runWithOverlay(overlay, {
      loading: t('verify_server.verifying'),
      run: async () => {
        const serverInfo = await LoginUtils.verifyServer(host, port);
        if (!navigation.isFocused()) return undefined; // who left without waiting may have chosen another server since
        await stored.host.set(host);
        await stored.port.set(port);
        await HistoryServerUtils.add({host, port});
        await ServerVersionUtils.set(host, port, ServerVersionUtils.getServerVersion(serverInfo));
        return serverInfo;
      },
      success: t('verify_server.verify_success'),
      fail: (error) => {
        const isUnreachable = error instanceof TLInvalidServerError;
        overlay.showFail(
          t('verify_server.verify_fail'),
          isUnreachable ? t('login.error.invalidServer') : error,
        );
      },
      then: (verifiedServer) => navigation.popTo('Login', {verifiedServer}),
    });

  const latestVerify = useLatest(verifyServer);
  const [Footer] = useState(
    () =>
      function HistoryFooter() {
        return <FormViewFooterHistoryServers onServerPressed={(server) => latestVerify.current(server)} />;
      },
  );

  return (
    <View
      style={{
        flex: 1,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <TLNavigationBar title={t('verify_server.title')} />
      <FormView form={form} SubmitButton={SubmitButton} onSubmitFormValues={verifyServer} Footer={Footer} />
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

/**
 * The form, which begins anew whenever host and port come from elsewhere: from the store, or from an address that
 * was typed or pasted whole.
 */
function useVerifyServerForm() {
  const {t} = useTranslation('screens');
  const toast = useToast();
  const [{pasteEvents, hostEvents}] = useState(() => ({
    pasteEvents: new PasteServerInfoEventEmitter(),
    hostEvents: new AccountPasswordEventEmitter(),
  }));
  const [values, setValues] = useState<VerifyServerValues>({host: '', port: DEFAULT_PORT});
  useEffect(() => {
    Promise.all([stored.host.get(), stored.port.get()]).then(
      ([host = '', port = DEFAULT_PORT]) => setValues({host, port}),
      () => {}, // it can be typed
    );
  }, []);
  useEffect(() => {
    const recognise = (next: VerifyServerValues) => {
      setValues(next);
      toast.show({message: t('verify_server.recognition_success')});
    };
    // What is copied, or completed by the keyboard, often has blanks at its ends.
    const takeApart = (address: string) => StringUtils.getHostAndPortFromAddress(tidyText(address));
    const takePasted = (address: string) => {
      const {host = '', port} = takeApart(address);
      if (host || port) recognise({host, port: port ?? '80', address});
    };
    const takeTyped = (address: string) => {
      const {host, port} = takeApart(address);
      if (host && port) recognise({host, port, address});
    };
    pasteEvents.addListener('data', takePasted);
    hostEvents.addListener('data', takeTyped);
    return () => {
      pasteEvents.removeListener('data', takePasted);
      hostEvents.removeListener('data', takeTyped);
    };
  }, [hostEvents, pasteEvents, t, toast]);
  return useMemo(
    () => new VerifyServerForm(pasteEvents, hostEvents, values),
    [pasteEvents, hostEvents, values],
  );
}
