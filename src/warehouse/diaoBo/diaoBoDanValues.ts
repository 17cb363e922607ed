import {numbersOf, textsOf} from '@/core/util/recordValues';
import {
  diaoBoDanItemModelToProductItemFormValuesModel,
  productItemFormValuesToSaveModel,
} from '../lines/productItemConverters';
import type {ProductItemsValue, ProductItemValues} from '../lines/ProductItemValues';
import type {StockTransferBill} from './StockTransferBill';

/** What the form of a stock transfer holds beside the fields of the bill. */
export type StockTransferFormValues = Partial<StockTransferBill> & {
  operType?: 'NEW' | 'EDIT';
  itemsValue?: ProductItemsValue;
};

/** The form reads the fields that it has rows for from the document itself. */
export const diaoBoDanModelToFormValuesModel = (bill: StockTransferBill): StockTransferFormValues => ({
  ...bill,
  operType: 'EDIT',
  itemsValue: {
    initialStorehouseId: bill.fromStoId,
    items: (bill.items ?? []).map(diaoBoDanItemModelToProductItemFormValuesModel),
  },
});

/** What the server saves. Every save sends all lines, without ids: the server makes them anew. */
export const diaoBoDanFormValuesToSaveOrUpdateModel = (values: StockTransferFormValues) => ({
  id: values.id,
  billCode: values.billCode,
  operType: values.operType ?? 'EDIT',
  ...numbersOf(values, 'managerId', 'fromStoId', 'toStoId', 'tallySetId'),
  ...textsOf(values, 'alloDate', 'managerName', 'description', 'remark'),
  items: (values.itemsValue?.items ?? []).map(productItemFormValuesToDiaoBoDanItemSaveOrUpdateModel),
});

const productItemFormValuesToDiaoBoDanItemSaveOrUpdateModel = (line: ProductItemValues) => ({
  ...productItemFormValuesToSaveModel(line),
  productCode: line.productCode ?? '',
});
