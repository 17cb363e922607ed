import {t} from '@/i18n/translate';
import {Form} from '@/forms/Form';
import {FormFieldAccountPassword} from './fields/FormFieldAccountPassword';
import {FormFieldLoginCheckBoxes, type LoginCheckBoxes} from './fields/FormFieldLoginCheckBoxes';

export type LoginValues = {account: string; password: string; checkboxes: LoginCheckBoxes};

export class LoginForm extends Form<LoginValues, LoginValues> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const password = new FormFieldAccountPassword({
      fieldName: 'password',
      contentType: 'password',
      title: t('screens:login.fields.password'),
      required: true,
      maxLength: 20,
    });
    const account = new FormFieldAccountPassword({
      fieldName: 'account',
      contentType: 'account',
      title: t('screens:login.fields.account'),
      required: true,
      maxLength: 20,
      nextField: password,
    });
    return [account, password, new FormFieldLoginCheckBoxes('checkboxes')];
  }
}
