import {Form} from '../Form';
import {FormFieldTextInput} from './FormFieldTextInput';

/** One text, typed by hand where the picker has no such value. */
export class EditForm extends Form<{name: string}> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(private readonly title: string) {
    super();
  }

  override getFields() {
    return [new FormFieldTextInput({title: this.title, fieldName: 'name', required: true, autoFocus: true})];
  }
}
