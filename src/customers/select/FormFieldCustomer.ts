import type {DocumentRecord} from '@/documents/DocumentRecord';
import {
  FormFieldDocumentPicker,
  type FormFieldDocumentPickerProps,
} from '@/forms/fields/FormFieldDocumentPicker';
import type {FormRecord} from '@/forms/FormField';
import type {CustomerRef, CustomerType} from '../Customer';
import {CustomerListSelect, getCustomerWithCustomerListSelect} from './CustomerListSelect';

type ListOptions = 'documentList' | 'documentLabelFieldName';

/** The record's keys for the name and the id: "estName" and "estId", "providerName" and "providerId". */
type Names = {labelFieldName: string; valueFieldName: string};

export type FormFieldCustomerProps = Omit<FormFieldDocumentPickerProps, ListOptions> &
  Partial<Pick<FormFieldDocumentPickerProps, ListOptions>> &
  Names;

/** A customer, kept in the record as a name and an id. */
export class FormFieldCustomer extends FormFieldDocumentPicker {
  private readonly names: Names;

  constructor(props: FormFieldCustomerProps, customerType: CustomerType = 'CLIENT') {
    super({
      documentList: new CustomerListSelect(customerType),
      documentLabelFieldName: 'customerName',
      ...props,
    });
    this.names = props;
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const {labelFieldName, valueFieldName} = this.names;
    const id = record?.[valueFieldName] as number | undefined;
    const customer = getCustomerWithCustomerListSelect('CLIENT', id, record?.[labelFieldName] as string);
    return customer && {[this.fieldName]: customer};
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const customer = values[this.fieldName] as DocumentRecord<Partial<CustomerRef>> | undefined;
    return {
      [this.names.labelFieldName]: customer?.customerName,
      [this.names.valueFieldName]: customer?.id,
    };
  }
}

type FilterProps = Omit<FormFieldCustomerProps, ListOptions | keyof Names> &
  Partial<Names> & {customerType: CustomerType};

/** What the keys of each kind begin with. */
const names = {CLIENT: 'est', PROVIDER: 'provider', COOPERATOR: 'cooperator'};

/** The same in filters, which also ask for suppliers and outsourcing suppliers. */
export class FormFieldFilterCustomer extends FormFieldCustomer {
  constructor({customerType, ...props}: FilterProps) {
    const name = names[customerType];
    super({labelFieldName: `${name}Name`, valueFieldName: `${name}Id`, ...props}, customerType);
  }
}
