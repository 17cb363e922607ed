import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, sumOf, textsOf} from '@/core/util/recordValues';
import type {Customer} from '@/customers/Customer';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {InvoiceBill, InvoiceItem} from './InvoiceBill';
import {kaiPiaoDanItemModelToFormValuesModel} from './kaiPiaoDanItemConverters';

/** What the form of an invoice holds. */
export type InvoiceFormValues = Partial<Omit<InvoiceBill, 'items' | 'accessories'>> & {
  billTypeName?: string;
  ntName?: string;
  items?: InvoiceItem[];
  accessories?: TLImageData[];
};

/** Names every field that comes from a customer, also the empty ones: another customer replaces them all. */
export const customerModelToKaiPiaoDanFormValuesModel = (customer: Customer): InvoiceFormValues => ({
  customerId: customer.id,
  customerName: customer.customerName,
  compName: customer.customerName,
  compCode: customer.invoCode,
  bankCode: customer.invoBankCode,
  bankName: customer.invoBankName,
});

export const kaiPiaoDanModelToFormValuesModel = (invoice: InvoiceBill): InvoiceFormValues => ({
  ...invoice,
  billTypeName: DocumentContentUtils.getKaiPiaoBillTypeName(invoice.billType),
  ntName: invoice.invoName,
  items: invoice.items?.map(kaiPiaoDanItemModelToFormValuesModel),
  accessories: accessoriesToImageDatas(invoice.accessories),
});

/** What the server saves. Every save sends all lines and all files. */
export function kaiPiaoDanFormValuesToSaveOrUpdateModel(values: InvoiceFormValues) {
  const {id, billCode, billType, items = [], accessories} = values;
  return {
    id,
    billCode,
    billType: billType ?? '',
    ...numbersOf(values, 'managerId', 'departmentId', 'customerId', 'ntId', 'tallySetId'),
    ...textsOf(values, 'invoDate', 'managerName', 'invoCode', 'invoNo', 'description', 'remark'),
    ...textsOf(values, 'compName', 'compCode', 'compAddr', 'bankName', 'bankCode'),
    cost: billType === 'BUSI' ? sumOf(items, 'thisCost') : numbersOf(values, 'cost').cost,
    items,
    accessories: imageDatasToUploadSuccessResults(accessories),
  };
}
