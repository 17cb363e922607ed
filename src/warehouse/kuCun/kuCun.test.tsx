import {screen, userEvent} from '@testing-library/react-native';
import {OperationService} from '@/core/state/OperationService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {documentRoutes} from '@/documents/routes';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {warehouseRoutes} from '../routes';
import {lowerStock} from './CreateChuKuDanKCCX';
import {KuCunChaXunList} from './KuCunChaXunList';
import {getLimitBadge} from './KuCunChaXunListItem';
import {KuCunChaXunListDYAQKC} from './limitLists';
import type {StockRow} from './StockRow';

const company = sampleCompany();
const PAGE = '/v1/api/stock/list/page';
const row: StockRow = {id: '0-5', amount: 10, subAmount: 120, unitConv: 12, unitPrice: 2.5, cost: 25};

test.each<[string, Partial<StockRow>, number, object | undefined]>([
  ['lowers all that follows from the quantity', {}, 5, {amount: 7, subAmount: 84, cost: 17.5}],
  ['of the storehouse that it names lowers the row', {stoId: 3}, 5, {amount: 7}],
  ['of another storehouse leaves the row', {stoId: 4}, 5, undefined],
  ['of another material takes nothing', {}, 6, {amount: 10, subAmount: 120, cost: 25}],
  ['leaves a row without stock', {amount: 0}, 5, undefined],
])('a stock-out %s', (_, changes, productId, expected) => {
  const stockOut = {storehouseId: 3, itemsValue: {items: [{productId, amount: '3'}]}};
  const lowered = lowerStock({...row, ...changes}, stockOut);
  if (expected) expect(lowered).toMatchObject(expected);
  else expect(lowered).toBeUndefined();
});

test.each([
  ['as much as the least', {amount: 5, minLimit: 5}, 'Below Safety Stock'],
  ['too little before too much', {amount: 7, minLimit: 10, maxLimit: 5}, 'Below Safety Stock'],
  ['as much as the most', {amount: 9, maxLimit: 9}, 'Above Max Stock'],
  ['no limits', {amount: 0, minLimit: 0, maxLimit: 0}, undefined],
  ['an unknown quantity', {minLimit: 5}, undefined],
])('a badge warns of %s', (_, changes, expected) => {
  expect(getLimitBadge({id: '0-5', ...changes}).value).toBe(expected);
});

const show = (list: KuCunChaXunList | KuCunChaXunListDYAQKC) =>
  renderScreen(<DocumentListContainer documentList={list} />, [
    ...documentRoutes,
    ...formRoutes,
    ...warehouseRoutes,
  ]);

/** Issues 8 of the 438 sheets in the first row. A colleague takes some meanwhile. */
async function issue(taken = 0) {
  await logIn(company());
  show(new KuCunChaXunList('KCCX'));
  expect(await screen.findByText(/^Quantity：438sheet/)).toBeVisible();
  company().company.moveStock([{productId: 1, amount: taken}], 3, -1);
  await userEvent.press(screen.getAllByRole('button', {name: 'Stock Out'})[0]!);
  await userEvent.type(await screen.findByLabelText(/^Quantity/), '8');
  await press('button', 'Submit');
  await press('checkbox', 'Semi-Finished Goods');
  await press('button', 'Save');
}

test('after a refusal a row shows what there is by now', async () => {
  const envelope = {code: 500, msg: 'Not enough in stock'};
  company().addFault({path: '/v1/api/out/bill/to/examine', envelope});
  await issue(400);
  await press('button', 'OK');
  await press('button', 'Back');
  expect(await screen.findByText(/^Quantity：30sheet/)).toBeVisible();
});

test('a material is issued from its row, which then shows what is left', async () => {
  await issue();
  expect(await screen.findByText(/^Quantity：430sheet/)).toBeVisible();
  expect(company().requests('/v1/api/out/bill/saveOrUpdate')).toMatchObject([
    {body: {storehouseId: 3, items: [{productId: 1, amount: 8}]}},
  ]);
  expect(company().requests(PAGE)).toHaveLength(1);
  const settings = company().requests('/v1/api/setting/list/page');
  expect(settings).not.toContainEqual(
    expect.objectContaining({body: expect.objectContaining({eventType: 'SCAN_CODE_WAREHOUSE'})}),
  );
});

test('the choices of the stock query are kept; lists of low stock leave its merge switch alone', async () => {
  await logIn(company());
  await TLCustomDataService.setCustomData({showStockCost: 'N', mergeStockWarehouse: 'N'});
  const low = new KuCunChaXunListDYAQKC('DYAQKC');
  await low.getListData({...low.getListDefaultParams(), costType: 'Y'}).promise;
  expect(company().requests(PAGE).at(-1)?.body).toMatchObject({
    stockType: 'LOWER_MIN',
    mergeStockWarehouse: 'Y',
  });
  expect(TLCustomDataService.customData).toEqual({showStockCost: 'Y', mergeStockWarehouse: 'N'});
  const query = new KuCunChaXunList('KCCX');
  expect(query.getListDefaultParams()).toMatchObject({
    stockType: 'UPPER_ZERO',
    costType: 'Y',
    mergeStockWarehouse: 'N',
  });
  const params = {mergeStockWarehouse: 'Y', storehouseId: 3, storehouseName: 'Main'};
  const {data} = await query.getListData(params).promise;
  expect(data[0]).toMatchObject({stoId: 3, stoName: 'Main'});
});

test('what the stock is worth is for those who may know', async () => {
  await logIn(company(), 'worker');
  expect(OperationService.showStorageCost).toBe(false);
  show(new KuCunChaXunList('KCCX'));
  await screen.findAllByText(/^Quantity：/);
  expect(screen.queryByText(/¥|^Cost$/)).toBeNull();
  expect(company().requests(PAGE)[0]?.body).not.toHaveProperty('costType');
});
