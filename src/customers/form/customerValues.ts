import {numbersOf, textsOf, toText} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {AddressValue} from '@/forms/fields/FormFieldAddress';
import type {CustomerBankValue} from '../contacts/FormFieldCustomerBank';
import type {Customer} from '../Customer';

const {bankNameWithAccountName, getLadiTypeName} = DocumentContentUtils;

/** What the form holds beside the fields of the record. */
export type CustomerFormValues = Partial<Customer> & {
  addressValue?: AddressValue;
  bankAndAccountName?: string;
  ladiTypeName?: string;
  bank1?: CustomerBankValue;
  bank2?: CustomerBankValue;
};

/** A name without an id chooses nothing: servers write 0 there. */
const nameOf = (id?: number, name?: string) => (id ? name : undefined);

export function customerModelToFormValues(customer: Customer): CustomerFormValues {
  const {id, estType, contacts, address, lat, lng, bankId, bankName, accountName, ladiType} = customer;
  return {
    ...customer,
    estTypeName: nameOf(customer.estTypeId, customer.estTypeName),
    estLevelName: nameOf(customer.estLevelId, customer.estLevelName),
    areaName: nameOf(customer.areaId, customer.areaName),
    noteTypeName: nameOf(customer.ntId, customer.noteTypeName),
    payModeName: nameOf(customer.payModeId, customer.payModeName),
    managerName: nameOf(customer.managerId, customer.managerName),
    tallySetName: nameOf(customer.tallySetId, customer.tallySetName),
    bankAndAccountName: nameOf(bankId, bankNameWithAccountName(bankName, accountName)),
    ladiTypeName: getLadiTypeName(ladiType),
    contacts: contacts?.map((contact) => ({...contact, estId: id})),
    // Only customers have saved addresses to choose from.
    addressValue: {estId: estType === 'CLIENT' ? id : undefined, address, lat, lng},
    bank1: {
      bankName: customer.bankName1,
      bankAccCode: customer.bankAccCode1,
      bankAccName: customer.bankAccName1,
    },
    bank2: {
      bankName: customer.bankName2,
      bankAccCode: customer.bankAccCode2,
      bankAccName: customer.bankAccName2,
    },
  };
}

/** What the server saves. Every save sends all contacts: one that is missing is deleted. */
export function customerFormValuesToSaveOrUpdateModel(values: CustomerFormValues) {
  const {addressValue, bank1, bank2} = values;
  return {
    id: values.id,
    customerCode: values.customerCode,
    estType: values.estType,
    ...numbersOf(values, 'tallySetId', 'areaId', 'estLevelId', 'estTypeId', 'managerId', 'ntId'),
    ...numbersOf(values, 'payModeId', 'deliAreaId'),
    ...textsOf(values, 'customerName', 'areaName', 'designType', 'email', 'ladiType', 'managerName'),
    ...textsOf(values, 'invoAddr', 'invoBankCode', 'invoBankName', 'invoCode', 'invoName'),
    ...textsOf(values, 'phone', 'remark', 'webSite'),
    address: toText(addressValue?.address),
    lat: addressValue?.lat || '',
    lng: addressValue?.lng || '',
    contacts: values.contacts ?? [],
    bankAccountId: values.bankId || 0,
    bankName1: toText(bank1?.bankName),
    bankAccCode1: toText(bank1?.bankAccCode),
    bankAccName1: toText(bank1?.bankAccName),
    bankName2: toText(bank2?.bankName),
    bankAccCode2: toText(bank2?.bankAccCode),
    bankAccName2: toText(bank2?.bankAccName),
  };
}
