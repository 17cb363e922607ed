import {t} from '@/i18n/translate';
import {FormField} from '@/forms/FormField';
import {FormViewItemLoginCheckBoxes} from './FormViewItemLoginCheckBoxes';

export type LoginCheckBoxes = {isCheckRememberAccount: boolean; isCheckPrivacyAgreement: boolean};

/** Whether to remember the account, and the agreement without which nobody logs in. */
export class FormFieldLoginCheckBoxes extends FormField<LoginCheckBoxes> {
  override validate(value?: LoginCheckBoxes) {
    return value?.isCheckPrivacyAgreement
      ? undefined
      : t('business:form_validation.privacy_agreement_required');
  }

  override getFormViewItem() {
    return FormViewItemLoginCheckBoxes;
  }
}
