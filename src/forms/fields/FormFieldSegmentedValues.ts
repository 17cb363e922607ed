import {toText} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import {FormField, type FormRecord} from '../FormField';
import {FormViewItemSegmentedValues} from './FormViewItemSegmentedValues';

/** What stands for no condition has no value; once chosen, it fills the field like any other. */
export type SegmentedOption = {label: string; value?: number | string};

export type FormFieldSegmentedValuesProps = {
  fieldName?: string;
  title?: string;
  values: readonly SegmentedOption[];
  required?: boolean;
  labelFieldName: string;
  valueFieldName: string;
  /** The label that stays grey when it is selected: it filters nothing. */
  specialValue?: string;
  editable?: boolean;
};

/** One of a few fixed values, all of them in sight. */
export class FormFieldSegmentedValues extends FormField<SegmentedOption> {
  readonly specialValue: string;

  constructor(readonly props: FormFieldSegmentedValuesProps) {
    super(props.fieldName);
    this.specialValue = props.specialValue ?? t('business:form_field.segmented_values.unlimited');
  }

  override validate(chosen: SegmentedOption | undefined) {
    const {required, title = ''} = this.props;
    if (!required || chosen) return undefined;
    return t('business:form_field.segmented_values.required_error', {field: title});
  }

  /** A value that is not among the choices is kept, and given back as it came. */
  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const label = toText(record?.[this.props.labelFieldName]);
    const given = record?.[this.props.valueFieldName];
    const value = typeof given === 'number' || given ? (given as SegmentedOption['value']) : undefined;
    return label || value !== undefined ? {[this.fieldName]: {label, value}} : undefined;
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const chosen = values[this.fieldName] as SegmentedOption | undefined;
    return {[this.props.labelFieldName]: chosen?.label, [this.props.valueFieldName]: chosen?.value};
  }

  override getFormViewItem() {
    return FormViewItemSegmentedValues;
  }
}
