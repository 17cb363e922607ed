import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {Keyboard, View} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {stored} from '@/core/state/stored';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {LoginUtils} from '../login/LoginUtils';
import {ModifyPasswordForm, type PasswordChange} from './ModifyPasswordForm';

/** Changes the password. The user then logs in with the new one. */
export function ModifyPasswordScreen() {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const client = useQueryClient();
  const overlay = useLoadingModal();
  const [form] = useState(() => new ModifyPasswordForm());
  const SubmitButton = useFormViewSubmitButtonDefault(t('modify_password.operation.submit'), 'primary', true);

  const submit = (change: PasswordChange) => {
    Keyboard.dismiss();
    runWithOverlay(overlay, {
      loading: t('modify_password.operation.modifying'),
      success: t('modify_password.operation.modify_success'),
      fail: t('modify_password.operation.modify_fail'),
      run: async () => {
        await changePassword(change);
        // The server has changed it: what goes wrong from here on is no failure of the change.
        await stored.password.remove().catch(() => {});
      },
      then: () => {
        TLLoginStatusService.status = 'logout';
        void LoginUtils.logout(client);
      },
    });
  };
  return (
    <View style={{flex: 1, backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
      <TLNavigationBar title={t('modify_password.title')} />
      <FormView form={form} SubmitButton={SubmitButton} onSubmitFormValues={submit} />
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

/** As a form, not as JSON, and without the app's own headers: the platform writes the one that a form needs. */
function changePassword({password, oldPassword}: PasswordChange) {
  const body = new FormData();
  body.append('password', password);
  body.append('oldPassword', oldPassword);
  return createHTTPTask(ServerEndpoints.modifyPassword, body, 'post', [], {headers: {}}).promise;
}
