import {t} from '@/i18n/translate';
import {ListPicker} from '@/forms/pickers/ListPicker';

/** The kinds of parties that materials come from or go to. */
export class RequirerTypePicker extends ListPicker {
  readonly name = 'RequirerTypePicker';

  protected getAll() {
    return [
      {label: t('business:requirer_type.work_center'), value: 'WORK_CENTER'},
      {label: t('business:requirer_type.department'), value: 'DEPARTMENT'},
      {label: t('business:requirer_type.client'), value: 'CLIENT'},
      {label: t('business:requirer_type.storehouse'), value: 'STOREHOUSE'},
      {label: t('business:requirer_type.provider'), value: 'PROVIDER'},
      {label: t('business:requirer_type.cooperator'), value: 'COOPERATOR'},
    ];
  }
}
