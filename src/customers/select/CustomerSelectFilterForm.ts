import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import {choice} from '@/forms/fields/commonFields';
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
      choice(t('business:form.customer_type'), 'estTypeId', new CustomerTypePicker()),
      choice(t('business:form.customer_level'), 'estLevelId', new CustomerLevelPicker()),
      choice(t('business:form.area'), 'areaId', new AreaPicker()),
      ...(this.customerType && hasTallySets[this.customerType]() ? [new FormFieldTallySet()] : []),
    ];
  }
}
