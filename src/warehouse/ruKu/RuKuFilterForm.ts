import {t} from '@/i18n/translate';
import {FormFieldExamined} from '@/forms/fields/FormFieldExamined';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTallySet} from '@/forms/fields/FormFieldTallySet';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/FormFieldTimeIntervalLimited';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/StorehouseAuthorizedPicker';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';
import {InTypePicker} from './InTypePicker';

export class RuKuFilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: t('business:ru_ku_list.filter.date')}),
      new FormFieldExamined(),
      new FormFieldPicker({
        title: t('business:ru_ku_list.filter.in_type'),
        picker: new InTypePicker(),
        valueFieldName: 'inTypeId',
        labelFieldName: 'inTypeName',
      }),
      new FormFieldPicker({
        title: t('business:ru_ku_list.filter.storehouse'),
        picker: new StorehouseAuthorizedPicker(),
        valueFieldName: 'storehouseId',
        labelFieldName: 'storehouseName',
      }),
      new FormFieldStaffer({
        title: t('business:ru_ku_list.filter.manager'),
        valueFieldName: 'managerId',
        labelFieldName: 'managerName',
      }),
      new FormFieldTextInput({fieldName: 'remark', title: t('business:ru_ku_list.filter.remark')}),
      new FormFieldTallySet(),
    ];
  }
}
