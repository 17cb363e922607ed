import {FormFieldCustomerLabel} from '@/customers/labels/FormFieldCustomerLabel';
import {FormFieldCustomer, FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {Form} from '@/forms/Form';
import {FormTrial} from '../FormTrial';

class CustomersForm extends Form {
  override getFields() {
    return [
      new FormFieldCustomer({
        title: 'Customer',
        required: true,
        labelFieldName: 'estName',
        valueFieldName: 'estId',
      }),
      new FormFieldFilterCustomer({
        title: 'Supplier',
        customerType: 'PROVIDER',
        labelFieldName: 'providerName',
        valueFieldName: 'providerId',
      }),
      new FormFieldCustomerLabel({
        title: 'Labels',
        labelsFieldName: 'labelItemNames',
        idsFieldName: 'labelItemIds',
      }),
    ];
  }
}

/** Fields that choose customers, suppliers and customers' labels. */
export function CustomersSection() {
  return <FormTrial createForm={() => new CustomersForm({})} />;
}
