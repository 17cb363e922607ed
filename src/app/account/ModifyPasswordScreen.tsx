import {useState} from 'react';
import {Keyboard, View} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {leaveLogin} from '@/core/state/logout';
import {stored} from '@/core/state/stored';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ModifyPasswordForm, type PasswordChange} from './ModifyPasswordForm';

/** Changes the password. The user then logs in with the new one. */
export function ModifyPasswordScreen() {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const overlay = useLoadingModal();
  const [form] = useState(() => new ModifyPasswordForm());
  const SubmitButton = useFormViewSubmitButtonDefault(t('modify_password.operation.submit'), 'primary', true);

  const submit = (change: PasswordChange) => {
    Keyboard.dismiss();
    runWithOverlay(overlay, {
      loading: t('modify_password.operation.modifying'),
      success: t('modify_password.operation.modify_success'),
      fail: (error) => {
        if (error instanceof SimpleHTTPError)
          overlay.showFail(t('modify_password.operation.modify_fail'), error);
        else {
          const reason = StringUtils.errorToErrorMessage(error);
          overlay.showFail(
            t('modify_password.title'),
            t('modify_password.operation.maybe_modified', {reason}),
          );
        }
      },
      run: async () => {
        await changePassword(change);
        // The server has changed it: what goes wrong from here on is no failure of the change.
        await stored.password.remove().catch(() => {});
      },
      then: leaveLogin,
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
