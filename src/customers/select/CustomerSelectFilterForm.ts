import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTallySet} from '@/forms/fields/FormFieldTallySet';
import {Form} from '@/forms/Form';
import {AreaPicker} from '@/forms/pickers/values/AreaPicker';
import {CustomerLevelPicker} from '@/forms/pickers/values/CustomerLevelPicker';
import {CustomerTypePicker} from '@/forms/pickers/values/CustomerTypePicker';
import type {CustomerType} from '../Customer';

/** Whether the company keeps the customers of each kind by tally set. */
const hasTallySets = {
  CLIENT: () => SystemConfigService.hasClientTallySet(),
  PROVIDER: () => SystemConfigService.data?.provTs === 'Y',
  COOPERATOR: () => SystemConfigService.data?.coopTs === 'Y',
};

export class CustomerSelectFilterForm extends Form {
  constructor(private readonly customerType?: CustomerType) {
    super();
  }

  override getFields() {
    return [
      new FormFieldPicker({
        title: t('business:form.customer_type'),
        picker: new CustomerTypePicker(),
        labelFieldName: 'estTypeName',
        valueFieldName: 'estTypeId',
      }),
      new FormFieldPicker({
        title: t('business:form.customer_level'),
        picker: new CustomerLevelPicker(),
        labelFieldName: 'estLevelName',
        valueFieldName: 'estLevelId',
      }),
      new FormFieldPicker({
        title: t('business:form.area'),
        picker: new AreaPicker(),
        labelFieldName: 'areaName',
        valueFieldName: 'areaId',
      }),
      ...(this.customerType && hasTallySets[this.customerType]() ? [new FormFieldTallySet()] : []),
    ];
  }
}
