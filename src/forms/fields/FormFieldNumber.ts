import {NumberUtils} from '@/core/util/NumberUtils';
import {t} from '@/i18n/translate';
import type {FormRecord} from '../FormField';
import {FormFieldTextInput, type FormFieldTextInputProps} from './FormFieldTextInput';
import {readNumber, readTypedNumber} from './readNumber';

export type FormFieldNumberProps = FormFieldTextInputProps & {
  fractionDigits?: number;
  minNumber?: number;
  maxNumber?: number;
  /** The server wants most numbers as texts. */
  submitValueType?: 'string' | 'number';
};

/** A number, typed as text and rounded when it is sent. */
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

  override readTyped(text: string | undefined) {
    return text && readTypedNumber(text);
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    return {[this.fieldName]: this.toText(this.read(record?.[this.fieldName]))};
  }

  override transformFormValueToSubmitValue(values: FormRecord) {
    const number = this.read(values[this.fieldName]);
    return {[this.fieldName]: this.props.submitValueType === 'number' ? number : this.toText(number)};
  }

  private read(text: unknown) {
    return readNumber(text, this.props.fractionDigits);
  }

  private toText(number: number | undefined) {
    return number === undefined ? undefined : NumberUtils.toString(number, this.props.fractionDigits);
  }
}
