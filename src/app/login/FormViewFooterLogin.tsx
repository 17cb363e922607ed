import {useState} from 'react';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormContext} from '@/forms/FormField';
import {TLModal} from '@/ui/modals/TLModal';
import {TLModalDefaultBody} from '@/ui/modals/TLModalDefaultBody';
import {TLModalDefaultFooter} from '@/ui/modals/TLModalDefaultFooter';
import {TLModalDefaultHeader} from '@/ui/modals/TLModalDefaultHeader';
import type {LoginValues} from './LoginForm';
import {LoginLink} from './LoginLink';

/** Below the login button: tells who can set a new password. */
export function FormViewFooterLogin({context}: {context: FormContext<LoginValues>}) {
  const {t} = useTranslation('components');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = t('form_view_footer_login.forgot_password_modal_title');
  return (
    <>
      <LoginLink
        context={context}
        title={t('form_view_footer_login.forgot_password')}
        onPress={() => setIsOpen(true)}
        refusal={{
          title: t('form_view_footer_login.privacy_policy_required'),
          desc: t('form_view_footer_login.privacy_policy_required_desc'),
        }}
      />
      <TLModal
        visible={isOpen}
        title={title}
        showContentStyle
        onRequestClose={close}
        renderHeader={() => <TLModalDefaultHeader title={title} />}
        renderBody={() => (
          <TLModalDefaultBody content={t('form_view_footer_login.forgot_password_modal_content')} />
        )}
        renderFooter={() => <TLModalDefaultFooter onPressButton={close} />}
      />
    </>
  );
}
