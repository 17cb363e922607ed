import {t} from '@/i18n/translate';
import {FormField, type FormRecord} from '../FormField';
import {FormViewItemNumberRange} from './FormViewItemNumberRange';
import {readNumber} from './readNumber';

export type NumberRange = {fromNumber?: string; toNumber?: string};

export type FormFieldNumberRangeProps = {
  fromNumberFieldName: string;
  toNumberFieldName: string;
  title?: string;
  required?: boolean;
  fromNumberPlaceholder?: string;
  toNumberPlaceholder?: string;
  /** Both numbers are sent with exactly so many decimals. */
  fractionDigits: number;
};

/** From one number to another; either may be open. */
export class FormFieldNumberRange extends FormField<NumberRange> {
  constructor(readonly props: FormFieldNumberRangeProps) {
    super();
  }

  override validate(value: NumberRange | undefined) {
    const {title = '', required} = this.props;
    const {fromNumber: from, toNumber: to} = this.read(value?.fromNumber, value?.toNumber);
    if ((value?.fromNumber?.trim() && !from) || (value?.toNumber?.trim() && !to)) {
      return t('business:form_fields.number.validation.number_required');
    }
    if (required && !from && !to) {
      return t('business:form_fields.number_range.validation.field_required', {field: title});
    }
    if (from && to && Number(to) < Number(from)) {
      return t('business:form_fields.number_range.validation.invalid_range', {
        from: Number(from),
        to: Number(to),
      });
    }
    return undefined;
  }

  override getFormViewItem() {
    return FormViewItemNumberRange;
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const {fromNumberFieldName, toNumberFieldName} = this.props;
    const range = this.read(record?.[fromNumberFieldName], record?.[toNumberFieldName]);
    return range.fromNumber || range.toNumber ? {[this.fieldName]: range} : undefined;
  }

  override transformFormValueToSubmitValue(values: FormRecord) {
    const {fromNumberFieldName, toNumberFieldName} = this.props;
    const value = values[this.fieldName] as NumberRange | undefined;
    const {fromNumber, toNumber} = this.read(value?.fromNumber, value?.toNumber);
    return {[fromNumberFieldName]: fromNumber, [toNumberFieldName]: toNumber};
  }

  private read(from: unknown, to: unknown): NumberRange {
    const {fractionDigits} = this.props;
    const toText = (text: unknown) => readNumber(text, fractionDigits)?.toFixed(fractionDigits);
    return {fromNumber: toText(from), toNumber: toText(to)};
  }
}
