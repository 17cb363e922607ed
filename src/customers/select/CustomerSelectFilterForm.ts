import {t} from '@/i18n/translate';
import {choice} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {AreaPicker, CustomerLevelPicker, CustomerTypePicker} from '@/forms/pickers/values/customerPickers';
import type {CustomerType} from '../Customer';
import {tallySetFilter} from '../tallySetFilter';

export class CustomerSelectFilterForm extends Form {
  constructor(private readonly customerType?: CustomerType) {
    super();
  }

  override getFields() {
    return [
      choice(t('business:form.customer_type'), 'estTypeId', new CustomerTypePicker()),
      choice(t('business:form.customer_level'), 'estLevelId', new CustomerLevelPicker()),
      choice(t('business:form.area'), 'areaId', new AreaPicker()),
      ...tallySetFilter(this.customerType),
    ];
  }
}
