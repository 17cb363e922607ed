import {t} from '@/i18n/translate';
import {FormField} from '../FormField';
import {FormViewItemDate} from './FormViewItemDate';

export type FormFieldDateProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  mode?: 'date' | 'datetime';
  editable?: boolean;
};

/** One day, "YYYY-MM-DD", or a day with a time, "YYYY-MM-DD HH:mm". */
export class FormFieldDate extends FormField<string> {
  constructor(readonly props: FormFieldDateProps) {
    super(props.fieldName);
  }

  override validate(value: string | undefined) {
    if (!this.props.required || value) return undefined;
    return t('business:form.validation.field_required_exclamation');
  }

  override getFormViewItem() {
    return FormViewItemDate;
  }
}
