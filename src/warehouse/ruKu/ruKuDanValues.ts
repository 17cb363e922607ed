import {numbersOf, sumOf, textsOf} from '@/core/util/recordValues';
import type {ProductItemsValue, ProductItemValues} from '../lines/ProductItemValues';
import {
  productItemFormValuesToSaveModel,
  ruKuDanItemModelToProductItemFormValuesModel,
} from '../lines/productItemConverters';
import {toRequirerValue, type RequirerValue} from '../lines/RequirerValue';
import type {StockInBill} from './StockInBill';

/** What the form of a stock-in holds beside the fields of the bill. */
export type StockInFormValues = Partial<StockInBill> & {
  operType?: 'NEW' | 'EDIT';
  offererValue?: RequirerValue;
  itemsValue?: ProductItemsValue;
};

/** The form reads the fields that it has rows for from the document itself. */
export function ruKuDanModelToFormValuesModel(bill: StockInBill): StockInFormValues {
  return {
    ...bill,
    operType: 'EDIT',
    offererValue: toRequirerValue(bill.offererType, bill.offererId, bill.offererName),
    itemsValue: {
      initialStorehouseId: bill.storehouseId,
      items: (bill.items ?? []).map(ruKuDanItemModelToProductItemFormValuesModel),
    },
  };
}

/** What the server saves. Every save sends all lines: one that is missing is deleted. */
export function ruKuDanFormValuesToSaveOrUpdateModel(values: StockInFormValues) {
  const items = (values.itemsValue?.items ?? []).map(productItemFormValuesToRuKuDanItemSaveOrUpdateModel);
  return {
    id: values.id,
    billCode: values.billCode,
    operType: values.operType ?? 'EDIT',
    ...numbersOf(values, 'inTypeId', 'storehouseId', 'managerId', 'tallySetId'),
    ...textsOf(values, 'inDate', 'managerName', 'remark'),
    offererType: values.offererValue?.type ?? '',
    offererId: values.offererValue?.id ?? 0,
    items,
    cost: sumOf(items, 'cost'),
  };
}

const productItemFormValuesToRuKuDanItemSaveOrUpdateModel = (line: ProductItemValues) => ({
  id: line.id,
  ...productItemFormValuesToSaveModel(line),
});
