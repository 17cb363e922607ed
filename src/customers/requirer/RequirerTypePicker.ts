import {ListPicker} from '@/forms/pickers/ListPicker';
import {getRequirerTypes} from '@/warehouse/lines/RequirerType';

/** The kinds of parties that materials come from or go to. */
export class RequirerTypePicker extends ListPicker {
  readonly name = 'RequirerTypePicker';

  protected getAll() {
    return getRequirerTypes();
  }
}
