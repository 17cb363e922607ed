import {chuKuForm} from '../chuKu/chuKuOperations';
import {diaoBoForm} from '../diaoBo/diaoBoOperations';
import {ruKuForm} from '../ruKu/ruKuOperations';
import {
  caiGouTuiHuoDanItemModelToProductItemFormValuesModel as fromPurchase,
  chuKuDanItemModelToProductItemFormValuesModel as fromStockOut,
  kuCunDanModelToProductItemFormValuesModel as fromStock,
} from './productItemConverters';

test.each([
  ['stock-in', () => ruKuForm.toValues],
  ['stock-out', () => chuKuForm.toValues],
  ['transfer', () => diaoBoForm.toValues],
])('a %s opens for an edit also where the server writes null for no lines', (_, getConverter) => {
  const {itemsValue} = getConverter()({id: 7, documentKey: '', items: null} as never);
  expect(itemsValue?.items).toEqual([]);
});

test('lines keep what ties them to stored ones', () => {
  const line = {id: 5, productId: 7, amount: 0.0000001, gsItemId: 9};
  expect(fromStockOut(line)).toMatchObject({id: 5, productId: 7, extId: 9, amount: '0.0000001'});
  const bought = fromPurchase(line);
  expect([bought.id, bought.extId, bought.productId]).toEqual([undefined, undefined, 7]);
});

test.each([
  ['12-345', 345],
  ['345', undefined],
  ['1-2-345', undefined],
])('the stock row %s is of the material %s', (id, productId) => {
  expect(fromStock({id}).productId).toBe(productId);
});
