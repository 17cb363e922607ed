import {EditChuKuDan} from '../chuKu/chuKuOperations';
import {EditDiaoBoDan} from '../diaoBo/diaoBoOperations';

test.each([
  ['stock-out', new EditChuKuDan()],
  ['transfer', new EditDiaoBoDan()],
])('a %s whose answer was lost counts as saved also once the server has priced it', (_, editor) => {
  const bill = {id: 7, billCode: 'B7', outDate: '2026-12-01', alloDate: '2026-12-01', documentKey: '7'};
  const withLine = (amount: number, timestamp: number) => ({
    ...bill,
    timestamp,
    items: [{id: timestamp, productId: 5, amount, unitPrice: 286, cost: 286 * amount}],
  });
  const before = withLine(2, 1);
  const itemsValue = {items: [{productId: 5, amount: '3'}]};
  const mine = {...editor.getFormInitialData(before), itemsValue};
  expect(editor.isSaved(mine, withLine(3, 2), before)).toBe(true);
  expect(editor.isSaved(mine, withLine(4, 2), before)).toBeUndefined();
});
