import {createRef} from 'react';
import type {TextInput} from 'react-native';
import {EventEmitter} from '@/core/util/EventEmitter';
import {tidyText} from '@/core/util/tidyText';
import {t} from '@/i18n/translate';
import {FormField, type FormRecord} from '@/forms/FormField';
import {FormViewItemAccountPassword} from './FormViewItemAccountPassword';
import {isIPAddressOrDomain, isPort} from './serverAddress';

/** Hears the text of a field when its editing ends. */
export class AccountPasswordEventEmitter extends EventEmitter<{data: string}> {}

export type AccountPasswordProps = {
  fieldName: string;
  /** Sets the keyboard, the auto-fill, the icons and the check of the content. */
  contentType: 'account' | 'password' | 'ip' | 'port';
  title?: string;
  required?: boolean;
  placeholder?: string;
  minLength?: number;
  maxLength?: number;
  eventEmitter?: AccountPasswordEventEmitter;
  /** Keeps the blanks at both ends. */
  avoidTrim?: boolean;
  /** Where the keyboard's return key leads. After the last field it submits the form. */
  nextField?: FormFieldAccountPassword;
};

/** One line for an account, a password, or a server's host or port. Blanks at the ends are checked, not sent. */
export class FormFieldAccountPassword extends FormField<string> {
  readonly box = createRef<TextInput>();

  constructor(readonly props: AccountPasswordProps) {
    super(props.fieldName);
  }

  override validate(value = '') {
    const {contentType, title: field = '', required, minLength = 0, maxLength = 0} = this.props;
    if (required && !value) return t('business:form.field_required', {field});
    if (minLength > 0 && value.length < minLength) {
      return t('business:form.min_length_error', {field, length: minLength});
    }
    if (maxLength > 0 && value.length > maxLength) {
      return t('business:form.max_length_error', {field, length: maxLength});
    }
    if (contentType === 'ip' && value && !isIPAddressOrDomain(value)) {
      return t('business:form.invalid_ip_domain', {field: field || t('business:form.ip_domain')});
    }
    if (contentType === 'port' && value && !isPort(value)) {
      return t('business:form.invalid_port', {field: field || t('business:form.port')});
    }
    return undefined;
  }

  override transformFormValueToSubmitValue(values: FormRecord) {
    const text = values[this.fieldName] as string | undefined;
    return {[this.fieldName]: (this.props.avoidTrim ? text : text && tidyText(text)) || undefined};
  }

  override getFormViewItem() {
    return FormViewItemAccountPassword;
  }
}
