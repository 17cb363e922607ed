import type {Params} from '@/core/net/SimpleHTTPService';
import {joinLabels, type PickerValue} from '@/core/util/PickerValue';
import {toText} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import {FormField, type FormRecord} from '../FormField';
import type {Picker} from '../pickers/Picker';
import {FormViewItemPicker} from './FormViewItemPicker';

export type FormFieldPickerProps = {
  fieldName?: string;
  picker: Picker;
  title?: string;
  required?: boolean;
  placeholder?: string;
  allowMultiSelect?: boolean;
  /** The record's keys for what is shown and what is meant. Several values are joined by ",". */
  labelFieldName: string;
  valueFieldName: string;
  /** What the picker's list asks for from the start. */
  initialParams?: Params;
  editable?: boolean;
  /** The user may also type a value; its id is `manuallyInputValue`, or the text itself. */
  canManuallyInput?: boolean;
  manuallyInputValue?: number | string;
  /** Off, the record holds the list of values itself, under the field's name. */
  transformValue?: boolean;
};

/** One value or several, chosen from a picker. */
export class FormFieldPicker<Props extends FormFieldPickerProps = FormFieldPickerProps> extends FormField<
  PickerValue[]
> {
  constructor(readonly props: Props) {
    super(props.fieldName);
  }

  override validate(values: PickerValue[] | undefined) {
    const {required, title = ''} = this.props;
    if (!required || values?.length) return undefined;
    return t('business:form_fields.picker.validation.field_required', {field: title});
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const {transformValue = true, labelFieldName, valueFieldName} = this.props;
    if (!transformValue) return super.transformSubmitValueToFormValue(record);
    const label = toText(record?.[labelFieldName]);
    const value = record?.[valueFieldName];
    if (!label || !(typeof value === 'number' || typeof value === 'string')) return undefined;
    return {[this.fieldName]: splitValues(label, value)};
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const {transformValue = true, labelFieldName, valueFieldName} = this.props;
    if (!transformValue) return super.transformFormValueToSubmitValue(values) ?? {};
    const chosen = (values[this.fieldName] as PickerValue[] | undefined) ?? [];
    const [first] = chosen;
    return chosen.length > 1
      ? {
          [labelFieldName]: joinLabels(chosen),
          [valueFieldName]: chosen.map(({value}) => value).join(','),
        }
      : {[labelFieldName]: first?.label, [valueFieldName]: first?.value};
  }

  override getFormViewItem() {
    return FormViewItemPicker;
  }
}

/** Names may hold a comma themselves: only as many names as ids are several values. */
function splitValues(label: string, value: number | string): PickerValue[] {
  const ids = typeof value === 'string' && value.length > 1 ? value.split(',') : [];
  const labels = label.split(',');
  return ids.length === labels.length
    ? ids.map((id, place) => ({label: labels[place], value: id}))
    : [{label, value}];
}
