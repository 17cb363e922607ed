import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import type {Customer, CustomerType} from '../Customer';
import {CustomerDetail} from '../CustomerDetail';
import {getNameWithCustomerType} from '../customerNames';
import {CustomerForm} from './CustomerForm';
import {
  customerFormValuesToSaveOrUpdateModel,
  customerModelToFormValues,
  type CustomerFormValues,
} from './customerValues';

/** The form of customers, of suppliers or of outsourcing suppliers. */
export const customerForm = (customerType: CustomerType): DocumentForm<Customer, CustomerFormValues> => ({
  endPoint: ServerEndpoints.saveOrUpdateCustomer,
  getDetail: () => new CustomerDetail(),
  getForm: (values) => new CustomerForm(customerType, values),
  toValues: customerModelToFormValues,
  toSaveBody: customerFormValuesToSaveOrUpdateModel,
});

export class EditCustomer extends EditBill<Customer, CustomerFormValues> {
  override documentName: string;
  protected override form: DocumentForm<Customer, CustomerFormValues>;

  constructor(customerType: CustomerType) {
    super();
    this.documentName = getNameWithCustomerType(customerType);
    this.form = customerForm(customerType);
  }

  /** A save replaces all fields: those that this form has no row for go back as they came. */
  override getDocumentDataToSave(values: CustomerFormValues, customer: DocumentRecord<Customer>) {
    return customerFormValuesToSaveOrUpdateModel({...customerModelToFormValues(customer), ...values});
  }
}

export class EditCustomerOperation extends DocumentOperationEditDocument<Customer> {
  constructor(private readonly customerType: CustomerType) {
    super();
  }

  override getEditor() {
    return new EditCustomer(this.customerType);
  }
}
