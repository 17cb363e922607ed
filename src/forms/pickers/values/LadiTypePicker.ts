import {getLadiTypes, type LadiTypeRow} from '@/core/state/referenceLists';
import {t} from '@/i18n/translate';
import {ListPicker} from '../ListPicker';

/** How goods reach the customer. */
export class LadiTypePicker extends ListPicker<LadiTypeRow> {
  readonly name = t('business:ladi_type_picker.title');

  protected getAll() {
    return getLadiTypes();
  }
}
