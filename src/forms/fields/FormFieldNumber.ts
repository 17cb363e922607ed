import {leadingNumber, NumberUtils} from '@/core/util/NumberUtils';
import {t} from '@/i18n/translate';
import type {FormRecord} from '../FormField';
import {FormFieldTextInput, type FormFieldTextInputProps} from './FormFieldTextInput';
import {readNumber, readTypedNumber} from './readNumber';

export type FormFieldNumberProps = FormFieldTextInputProps & {
  /** `commonFields.ts` knows how many decimals an amount of money, a unit price and a quantity have. */
  fractionDigits: number;
  minNumber?: number;
  maxNumber?: number;
  /** The server wants most numbers as texts. */
  submitValueType?: 'string' | 'number';
};

/** A number, typed as text. */
export class FormFieldNumber extends FormFieldTextInput<FormFieldNumberProps> {
  constructor(props: FormFieldNumberProps) {
    super({...props, keyboardType: props.keyboardType ?? 'numeric'});
  }

  override validate(value: string | undefined) {
    const error = super.validate(value);
    if (error || !value) return error;
    const {minNumber = -Infinity, maxNumber = Infinity} = this.props;
    const number = this.read(value);
    if (number === undefined) return t('business:form_fields.number.validation.number_required');
    if (number < minNumber) return t('business:form_fields.number.validation.min_error', {min: minNumber});
    if (number > maxNumber) return t('business:form_fields.number.validation.max_error', {max: maxNumber});
    return undefined;
  }

  /** Rounds at once, so that whatever a form computes from the number fits what is sent. */
  override readTyped(text: string | undefined) {
    const typed = text && readTypedNumber(text);
    const number = this.read(typed);
    return number === undefined || number === leadingNumber(typed) ? typed : this.toText(number);
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    return {[this.fieldName]: this.toText(this.read(record?.[this.fieldName]))};
  }

  override transformFormValueToSubmitValue(values: FormRecord) {
    const number = this.read(values[this.fieldName]);
    return {[this.fieldName]: this.props.submitValueType === 'number' ? number : this.toText(number)};
  }

  /** The record may have more decimals than the row shows. */
  override isWhole(value: string | undefined, record: FormRecord) {
    return super.isWhole(value, record) && Number(value) === Number(record[this.fieldName]);
  }

  private read(text: unknown) {
    return readNumber(text, this.props.fractionDigits);
  }

  private toText(number: number | undefined) {
    return number === undefined ? undefined : NumberUtils.toString(number, this.props.fractionDigits);
  }
}
