import {textsBelow} from '@/i18n/textsBelow';
import {choice, person} from '@/forms/fields/commonFields';
import {FormFieldExamined} from '@/forms/fields/FormFieldExamined';
import {FormFieldTallySet} from '@/forms/fields/FormFieldTallySet';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/FormFieldTimeIntervalLimited';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/StorehouseAuthorizedPicker';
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
      new FormFieldTextInput({title: text('remark'), fieldName: 'remark'}),
      new FormFieldTallySet(),
    ];
  }
}
