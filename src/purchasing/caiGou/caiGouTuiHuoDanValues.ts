import type {TLImageData} from '@/core/files/TLImageData';
import {imageBigImageSmallToImageDataRemote} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, sumOf, textsOf} from '@/core/util/recordValues';
import type {CustomerRef} from '@/customers/Customer';
import {getCustomerWithCustomerListSelect} from '@/customers/select/CustomerListSelect';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {
  caiGouTuiHuoDanItemModelToProductItemFormValuesModel,
  productItemFormValuesToSaveModel,
} from '@/warehouse/lines/productItemConverters';
import type {ProductItemsValue} from '@/warehouse/lines/ProductItemValues';
import type {PurchaseBill, PurchaseBillType} from './PurchaseBill';

/** What the form of a purchase or a return holds beside the fields of the bill. */
export type PurchaseFormValues = Partial<PurchaseBill> & {
  operType?: 'NEW' | 'EDIT';
  /** The supplier. */
  customer?: CustomerRef;
  storehouseId?: number;
  storehouseName?: string;
  itemsValue?: ProductItemsValue;
  /** The photo of the voucher, if there is one. */
  images?: TLImageData[];
  bankAccountName?: string;
};

/** The form reads the fields that it has rows for from the document itself. */
export function caiGouTuiHuoDanModelToFormValuesModel(bill: PurchaseBill): PurchaseFormValues {
  const voucher = imageBigImageSmallToImageDataRemote(bill.attachFile);
  return {
    ...bill,
    operType: 'EDIT',
    customer: getCustomerWithCustomerListSelect('PROVIDER', bill.providerId, bill.provider),
    storehouseId: bill.stoId,
    storehouseName: bill.stoName,
    itemsValue: {items: (bill.items ?? []).map(caiGouTuiHuoDanItemModelToProductItemFormValuesModel)},
    images: voucher ? [voucher] : [],
    bankAccountName: DocumentContentUtils.bankNameWithAccountName(bill.bankName, bill.accountName),
  };
}

/** What the server saves. Every save sends all lines: one that is missing is deleted. */
export function caiGouTuiHuoDanFormValuesToSaveOrUpdateModel(
  values: PurchaseFormValues,
  billType: PurchaseBillType,
) {
  const {customer, itemsValue} = values;
  const items = (itemsValue?.items ?? []).map(productItemFormValuesToSaveModel);
  const [voucher] = imageDatasToUploadSuccessResults(values.images);
  return {
    id: values.id,
    billCode: values.billCode,
    operType: values.operType || 'EDIT',
    billType,
    provider: customer?.customerName ?? '',
    providerId: customer?.id ?? 0,
    ...numbersOf(values, 'managerId', 'storehouseId', 'bankAccountId', 'tallySetId'),
    ...textsOf(values, 'purchaseDate', 'managerName', 'contractCode', 'description', 'remark'),
    attachFile: voucher?.filePath ?? '',
    items,
    cost: sumOf(items, 'cost'),
  };
}
