import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {ProductRow} from '@/forms/pickers/values/ProductPicker';
import type {StockCountBill, StockCountItem} from './StockCountBill';

/** What the form of a stock count holds: of its lines only which materials they are. */
export type StockCountFormValues = Omit<Partial<StockCountBill>, 'items'> & {
  operType?: 'NEW' | 'EDIT';
  items?: ProductRow[];
};

/** The form reads the fields that it has rows for from the document itself. */
export const panDianDanModelToFormValuesModel = (bill: StockCountBill): StockCountFormValues => ({
  ...bill,
  operType: 'EDIT',
  items: (bill.items ?? []).map(panDianDanItemToProductModel),
});

const panDianDanItemToProductModel = (line: StockCountItem): ProductRow => ({
  id: line.productId,
  productCode: line.productCode,
  productName: line.productName ?? '',
  unit: line.unit,
});

/** What the server saves. The quantities are entered where the count is evaluated. */
export const panDianDanFormValuesToSaveOrUpdateModel = (values: StockCountFormValues) => ({
  id: values.id,
  billCode: values.billCode,
  operType: values.operType ?? 'EDIT',
  ...numbersOf(values, 'managerId', 'stoId', 'tallySetId'),
  ...textsOf(values, 'checkDate', 'managerName', 'stoName', 'remark'),
  items: (values.items ?? []).map(({id}) => ({productId: id})),
});
