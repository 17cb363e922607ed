import {numbersOf, textsOf} from '@/core/util/recordValues';
import {getBusinessBillWithYeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {BusinessOrderRef} from '@/orders/yeWu/BusinessOrder';
import {
  chuKuDanItemModelToProductItemFormValuesModel,
  productItemFormValuesToSaveModel,
} from '../lines/productItemConverters';
import type {ProductItemsValue, ProductItemValues} from '../lines/ProductItemValues';
import {toRequirerValue, type RequirerValue} from '../lines/RequirerValue';
import type {StockOutBill} from './StockOutBill';

/** What the form of a stock-out holds beside the fields of the bill. */
export type StockOutFormValues = Partial<StockOutBill> & {
  operType?: 'NEW' | 'EDIT';
  storehouseName?: string;
  requirerValue?: RequirerValue;
  businessBill?: BusinessOrderRef;
  itemsValue?: ProductItemsValue;
};

/** The form reads the fields that it has rows for from the document itself. */
export function chuKuDanModelToFormValuesModel(bill: StockOutBill): StockOutFormValues {
  return {
    ...bill,
    operType: 'EDIT',
    storehouseName: bill.stoName,
    requirerValue: toRequirerValue(bill.requirerType, bill.requirerId, bill.requirerName),
    businessBill: getBusinessBillWithYeWuListWorkCenter(bill.businessBillId, bill.businessBillCode),
    itemsValue: {
      initialStorehouseId: bill.storehouseId,
      items: (bill.items ?? []).map(chuKuDanItemModelToProductItemFormValuesModel),
    },
  };
}

/** What the server saves. It sums up the costs by itself. */
export function chuKuDanFormValuesToSaveOrUpdateModel(values: StockOutFormValues) {
  const {operType = 'EDIT', requirerValue, businessBill, itemsValue} = values;
  // The server keeps what isn't sent: an edit that has cleared the party says so. The form shows none without an id.
  const noRequirer = values.requirerId ? {requirerType: '', requirerId: 0} : {};
  return {
    billCode: values.billCode,
    operType,
    ...numbersOf(
      values,
      'id',
      'outTypeId',
      'storehouseId',
      'managerId',
      'departmentId',
      'tallySetId',
      'gsId',
    ),
    ...textsOf(values, 'outDate', 'managerName', 'remark', 'gsCode'),
    ...(requirerValue ? {requirerType: requirerValue.type, requirerId: requirerValue.id} : noRequirer),
    businessBillId: businessBill?.id ?? 0,
    businessBillCode: businessBill?.billCode ?? '',
    cost: 0,
    items: (itemsValue?.items ?? []).map(productItemFormValuesToChuKuDanItemSaveOrUpdateModel),
  };
}

/** The lines come new with every save; what ties one to its requisition stays. */
const productItemFormValuesToChuKuDanItemSaveOrUpdateModel = (line: ProductItemValues) => ({
  ...productItemFormValuesToSaveModel(line),
  gsItemId: line.extId ?? 0,
});
