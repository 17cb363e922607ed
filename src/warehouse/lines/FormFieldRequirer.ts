import {t} from '@/i18n/translate';
import {FormField} from '@/forms/FormField';
import {FormViewItemRequirer} from './FormViewItemRequirer';
import type {RequirerValue} from './RequirerValue';

export type FormFieldRequirerProps = {
  fieldName?: string;
  title?: string;
  /** Whether the party receives the materials or delivers them. */
  eventType: 'requirer' | 'offerer';
  required?: boolean;
  placeholder?: string;
};

/** The other side of a stock document: a customer, a supplier, or somebody in the company. */
export class FormFieldRequirer extends FormField<RequirerValue> {
  constructor(readonly props: FormFieldRequirerProps) {
    super(props.fieldName);
  }

  override validate(value: RequirerValue | undefined) {
    const {required, title = ''} = this.props;
    if (!required || value) return undefined;
    return t('business:form.validation.field_required', {field: title});
  }

  override getFormViewItem() {
    return FormViewItemRequirer;
  }
}
