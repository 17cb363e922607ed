import {toText} from '@/core/util/recordValues';
import {tidyText} from '@/core/util/tidyText';
import {t} from '@/i18n/translate';
import {FormField, type FormContext, type FormRecord} from '../FormField';

export type FormFieldTextProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  placeholder?: string;
  /** Keeps the blanks at both ends. */
  avoidTrim?: boolean;
  /** 200 without it; 0 allows any length. */
  maxLength?: number;
  autoFocus?: boolean;
};

/** What the one-line and the many-line text field have in common. An empty text is sent as nothing. */
export abstract class FormFieldText<
  Props extends FormFieldTextProps = FormFieldTextProps,
> extends FormField<string> {
  constructor(readonly props: Props) {
    super(props.fieldName);
  }

  override validate(value: string | undefined, context?: FormContext) {
    const {title = '', required, maxLength = 200} = this.props;
    const text = this.textToSend(value);
    if (required && !text) return t('business:form_validation.field_required', {field: title});
    const stored = toText(context?.initialValues[this.fieldName]); // computers may write more: nobody has to cut it
    if (maxLength > 0 && text.length > Math.max(maxLength, stored.length)) {
      return t('business:form_validation.max_length_exceeded', {maxLength});
    }
    return undefined;
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    return {[this.fieldName]: this.textToSend(values[this.fieldName]) || undefined};
  }

  private textToSend(value: unknown) {
    return this.props.avoidTrim ? toText(value) : tidyText(toText(value));
  }
}
