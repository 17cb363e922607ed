import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import type {NewDocumentForm} from '@/documents/creation/DocumentForm';
import type {CustomerType} from '../Customer';
import {getNameWithCustomerType} from '../customerNames';
import {customerOperations} from '../operations/customerOperations';
import type {CustomerFormValues} from './customerValues';
import {customerForm} from './EditCustomer';

/** New customers, suppliers and outsourcing suppliers: the user's own, in their tally set. */
export class CreateCustomer extends CreateNumberedDocument<CustomerFormValues> {
  override documentName: string;
  protected override codeRuleKey: CustomerType;
  protected override numberName = '编号';
  protected override form: NewDocumentForm<CustomerFormValues>;
  protected override operations = () => customerOperations(this.codeRuleKey);

  constructor(customerType: CustomerType) {
    super();
    this.documentName = getNameWithCustomerType(customerType);
    this.codeRuleKey = customerType;
    this.form = customerForm(customerType);
  }

  protected override async getDefaultValues(): Promise<CustomerFormValues> {
    return {
      estType: this.codeRuleKey,
      designType: 'CLIENT',
      ...(await RequestParamsUtils.getBillTallyParams()),
      ...RequestParamsUtils.getDefaultManagerParams(),
    };
  }
}
