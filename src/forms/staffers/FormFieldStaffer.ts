import type {StafferRecord} from '@/core/state/referenceLists';
import {toText} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import {FormField, type FormRecord} from '../FormField';
import {FormViewItemStaffer} from './FormViewItemStaffer';

export type FormFieldStafferProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  placeholder?: string;
  /** The record's keys for the name and the id. */
  labelFieldName: string;
  valueFieldName: string;
};

/** One staff member: a sales person, a manager, a maker. */
export class FormFieldStaffer extends FormField<StafferRecord> {
  constructor(readonly props: FormFieldStafferProps) {
    super(props.fieldName);
  }

  override validate(staffer: StafferRecord | undefined) {
    const {required, title = ''} = this.props;
    return required && !staffer ? t('business:form_validation.field_required', {field: title}) : undefined;
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const id = record?.[this.props.valueFieldName];
    // Servers write null or 0 for nobody. That is a value, too: so it goes back as it came.
    if (id === undefined) return undefined;
    return {[this.fieldName]: {id, stafferName: toText(record?.[this.props.labelFieldName])}};
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const staffer = values[this.fieldName] as StafferRecord | undefined;
    return {
      [this.props.valueFieldName]: staffer?.id,
      [this.props.labelFieldName]: staffer?.stafferName,
    };
  }

  override getFormViewItem() {
    return FormViewItemStaffer;
  }
}
