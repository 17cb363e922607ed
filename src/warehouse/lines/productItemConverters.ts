import {costOf, numbersOf, toText} from '@/core/util/recordValues';
import type {LingLiaoDanItemModel} from '@/output/lingLiao/LingLiaoDanModel';
import type {ProductRow} from '@/forms/pickers/values/ProductPicker';
import type {StockRow} from '../kuCun/StockRow';
import type {ProductItemValues} from './ProductItemValues';
import type {StockBillItem} from './StockBillItem';

/** Make the lines of a form from what the server stores, and what it saves of them. */

export const ruKuDanItemModelToProductItemFormValuesModel = (line: StockBillItem): ProductItemValues => ({
  id: line.id,
  productId: line.productId,
  productCode: line.productCode,
  productName: line.productName,
  unit: line.unit,
  amount: toText(line.amount),
  unitPrice: toText(line.unitPrice),
  mark: line.remark,
});

export const diaoBoDanItemModelToProductItemFormValuesModel = ruKuDanItemModelToProductItemFormValuesModel;

export const chuKuDanItemModelToProductItemFormValuesModel = (line: StockBillItem): ProductItemValues => ({
  ...ruKuDanItemModelToProductItemFormValuesModel(line),
  extId: line.gsItemId,
});

/** Purchases get new lines with every save. */
export const caiGouTuiHuoDanItemModelToProductItemFormValuesModel = (
  line: StockBillItem,
): ProductItemValues => ({
  ...ruKuDanItemModelToProductItemFormValuesModel(line),
  id: undefined,
});

export const lingLiaoDanItemModelToProductItemFormValuesModel = (
  line: LingLiaoDanItemModel,
): ProductItemValues => ({
  productId: line.productId,
  productCode: line.materialCode,
  productName: line.materialName,
  unit: line.unit,
  amount: toText(line.amount),
  mark: line.mark,
});

export const kuCunDanModelToProductItemFormValuesModel = (row: StockRow): ProductItemValues => {
  const [, productId] = /^[^-]*-(\d+)$/.exec(row.id) ?? [];
  return {
    productId: productId === undefined ? undefined : Number(productId),
    productCode: row.materialCode,
    productName: row.materialName,
    unit: row.unit,
    unitPrice: toText(row.unitPrice),
  };
};

export const productModelToProductItemFormValuesModel = (product: ProductRow): ProductItemValues => ({
  productId: product.id,
  productCode: product.productCode,
  productName: product.productName,
  unit: product.unit,
  unitPrice: toText(product.inPric),
});

/** What all stock documents save of a line. */
export function productItemFormValuesToSaveModel(line: ProductItemValues) {
  const {amount, unitPrice} = numbersOf(line, 'amount', 'unitPrice');
  return {
    productId: line.productId ?? 0,
    amount,
    unitPrice,
    cost: costOf(amount, unitPrice),
    remark: line.mark ?? '',
  };
}
