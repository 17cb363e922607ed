import type {KeyboardTypeOptions} from 'react-native';
import {FormFieldText, type FormFieldTextProps} from './FormFieldText';
import {FormViewItemTextInput} from './FormViewItemTextInput';

export type FormFieldTextInputProps = FormFieldTextProps & {
  keyboardType?: KeyboardTypeOptions;
  editable?: boolean;
  showValueWhenNotEditable?: boolean;
  /** Lets the user scan the text from a code. */
  scanner?: boolean;
  scannerTitle?: string;
};

/** One line of text. */
export class FormFieldTextInput<
  Props extends FormFieldTextInputProps = FormFieldTextInputProps,
> extends FormFieldText<Props> {
  /** The value that a typed or scanned text gives. */
  readTyped(text: string | undefined) {
    return text;
  }

  override getFormViewItem() {
    return FormViewItemTextInput;
  }
}
