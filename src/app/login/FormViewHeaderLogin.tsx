import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormContext} from '@/forms/FormField';
import {ServerIcon} from '@/ui/icons/AppIcons';
import type {LoginValues} from './LoginForm';
import {LoginLink} from './LoginLink';

/** Above the login fields: leads to the server set-up. */
export function FormViewHeaderLogin({context}: {context: FormContext<LoginValues>}) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  return (
    <LoginLink
      context={context}
      title={t('form_view_header_login.server_settings')}
      Icon={ServerIcon}
      onPress={() => navigation.navigate('VerifyServer')}
      refusal={{
        title: t('form_view_header_login.privacy_policy.error_title'),
        desc: t('form_view_header_login.privacy_policy.error_message'),
      }}
    />
  );
}
