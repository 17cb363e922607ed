import {t} from '@/i18n/translate';
import {Form} from '@/forms/Form';
import type {FormContext} from '@/forms/FormField';
import {FormFieldAccountPassword} from '../login/fields/FormFieldAccountPassword';

export type PasswordChange = {oldPassword: string; password: string; verify: string};

const NEW_PASSWORD = {min: 6, max: 20};

/** The new password a second time. */
class FormFieldVerifyPassword extends FormFieldAccountPassword {
  override validate(value: string | undefined, context?: FormContext) {
    const error = super.validate(value);
    if (error || value === context?.formValues.password) return error;
    return t('screens:modify_password.validation.password_mismatch');
  }
}

export class ModifyPasswordForm extends Form<PasswordChange, PasswordChange> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {min, max} = NEW_PASSWORD;
    const verify = new FormFieldVerifyPassword({
      fieldName: 'verify',
      contentType: 'password',
      title: t('screens:modify_password.fields.confirm_password'),
      placeholder: t('screens:modify_password.fields.confirm_password_placeholder'),
      required: true,
      minLength: 1,
      maxLength: 1024,
    });
    const password = new FormFieldAccountPassword({
      fieldName: 'password',
      contentType: 'password',
      title: t('screens:modify_password.fields.new_password'),
      placeholder: t('screens:modify_password.fields.new_password_placeholder', {min, max}),
      required: true,
      minLength: min,
      maxLength: max,
      nextField: verify,
    });
    const oldPassword = new FormFieldAccountPassword({
      fieldName: 'oldPassword',
      contentType: 'password',
      title: t('screens:modify_password.fields.current_password'),
      placeholder: t('screens:modify_password.fields.current_password_placeholder'),
      required: true,
      minLength: 1,
      maxLength: 1024,
      nextField: password,
    });
    return [oldPassword, password, verify];
  }
}
