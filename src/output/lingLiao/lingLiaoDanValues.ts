import {numbersOf, textsOf} from '@/core/util/recordValues';
import {getBusinessBillWithYeWuList} from '@/orders/select/getBusinessBillWithYeWuList';
import {YeWuListXZLLD} from '@/orders/select/YeWuListXZLLD';
import type {BusinessOrderRef} from '@/orders/yeWu/BusinessOrder';
import {lingLiaoDanItemModelToProductItemFormValuesModel} from '@/warehouse/lines/productItemConverters';
import type {ProductItemsValue, ProductItemValues} from '@/warehouse/lines/ProductItemValues';
import type {LingLiaoDanModel} from './LingLiaoDanModel';

/** What the form of a requisition holds beside the fields of the bill. */
export type LingLiaoDanFormValuesModel = Partial<LingLiaoDanModel> & {
  operType?: 'ADD' | 'EDIT';
  /** The sales order that the materials are for. */
  businessBill?: BusinessOrderRef;
  itemsValue?: ProductItemsValue;
};

/** The form reads the fields that it has rows for from the document itself. */
export function lingLiaoDanModelToFormValuesModel(bill: LingLiaoDanModel): LingLiaoDanFormValuesModel {
  const {businessBillId, businessBillCode, storehouseId, items} = bill;
  return {
    ...bill,
    operType: 'EDIT',
    businessBill: getBusinessBillWithYeWuList(new YeWuListXZLLD(), businessBillId, businessBillCode),
    itemsValue: {
      initialStorehouseId: storehouseId,
      items: (items ?? []).map(lingLiaoDanItemModelToProductItemFormValuesModel),
    },
  };
}

/** What the server saves. Every save sends all lines, without ids: the server makes them anew. */
export function lingLiaoDanFormValuesToSaveOrUpdateModel(values: LingLiaoDanFormValuesModel) {
  const {id, billCode, businessBill, itemsValue} = values;
  return {
    id,
    billCode,
    businessBillCode: businessBill?.billCode ?? '',
    businessBillId: businessBill?.id ?? 0,
    items: (itemsValue?.items ?? []).map(productItemFormValuesToLingLiaoDanItemSaveOrUpdateModel),
    ...numbersOf(values, 'managerId', 'storehouseId', 'tallySetId'),
    ...textsOf(values, 'getStuffDate', 'managerName', 'remark', 'operType'),
  };
}

export const productItemFormValuesToLingLiaoDanItemSaveOrUpdateModel = (line: ProductItemValues) => ({
  ...numbersOf(line, 'amount', 'productId'),
  amountOut: 0, // required, but the server keeps its own count
  mark: line.mark ?? '',
});
