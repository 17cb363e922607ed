import {textsBelow} from '@/i18n/textsBelow';
import {
  choice,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {InTypePicker} from './InTypePicker';

const text = textsBelow('business:ru_ku_list.filter');

export class RuKuFilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('date')}),
      new FormFieldExamined(),
      choice(text('in_type'), 'inTypeId', new InTypePicker()),
      choice(text('storehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      person(text('manager'), 'managerId'),
      typed(text('remark'), 'remark'),
      new FormFieldTallySet(),
    ];
  }
}
