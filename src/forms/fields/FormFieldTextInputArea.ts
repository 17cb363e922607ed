import {FormFieldText} from './FormFieldText';
import {FormViewItemTextInputArea} from './FormViewItemTextInputArea';

/** Several lines of text. */
export class FormFieldTextInputArea extends FormFieldText {
  override getFormViewItem() {
    return FormViewItemTextInputArea;
  }
}
