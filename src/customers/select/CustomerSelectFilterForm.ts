import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import {choice, FormFieldTallySet} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {AreaPicker, CustomerLevelPicker, CustomerTypePicker} from '@/forms/pickers/values/customerPickers';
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
