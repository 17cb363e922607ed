import {OperationService} from '@/core/state/OperationService';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {getYeWuProjectWithYeWuProjectPickerList, YeWuItemsList} from './YeWuItemsList';
import {getBusinessBillWithYeWuListSimple, YeWuListSimple} from './YeWuListSimple';
import {getBusinessBillWithYeWuListWorkCenter, YeWuListWorkCenter} from './YeWuListWorkCenter';
import {YeWuListXZLLD} from './YeWuListXZLLD';

const company = sampleCompany();
beforeEach(() => logIn(company()));

async function firstOf<Row extends object>(list: DocumentList<Row>) {
  const {data} = await list.getListData(list.getListDefaultParams()).promise;
  const [first] = data;
  if (!first) throw new Error('The list is empty');
  return first;
}

test('what a document refers to is known again in the list that it was chosen from', async () => {
  const order = await firstOf(new YeWuListSimple());
  expect(getBusinessBillWithYeWuListSimple(order.id, order.billCode)?.documentKey).toBe(order.documentKey);
  const item = await firstOf(new YeWuItemsList());
  expect(getYeWuProjectWithYeWuProjectPickerList(item.id, item.billCode)?.documentKey).toBe(item.documentKey);
  expect(getBusinessBillWithYeWuListWorkCenter(12, 'YW12')?.documentKey).toBe('12_0_YWD_WORKCENTER');
  expect(getBusinessBillWithYeWuListWorkCenter(12, '')).toBeUndefined();
});

test('whoever chooses an order by its work centre gets the order, with its customer', async () => {
  const tallySets = [{id: 2, name: 'Suzhou'}];
  const {id, billCode, customerName} = await firstOf(new YeWuListWorkCenter(undefined, tallySets));
  const [request] = company().requests('/v1/api/business/bill/select/list/page');
  expect(request?.body).toMatchObject({tallySetIds: '2', tallySet: 'Suzhou'});
  const orders = new YeWuListSimple(undefined, {searchKey: billCode, startDate: undefined});
  expect(await firstOf(orders)).toMatchObject({id, billCode, customerName});
});

test('orders of one work centre are told apart, so the next pages show all of theirs', async () => {
  const list = new YeWuListWorkCenter();
  const first = await list.getListData(list.getListDefaultParams()).promise;
  const next = await list.getListData(list.getListDefaultParams(), {lastPage: first, allPages: [first]})
    .promise;
  expect(new Set([...first.data, ...next.data].map(({documentKey}) => documentKey)).size).toBe(20);
});

test('materials are asked for examined orders only, whose customers some may not know', async () => {
  const list = new YeWuListXZLLD(undefined, {examined: 'N'});
  expect((await firstOf(list)).customerName).toBeTruthy();
  const [request] = company().requests('/v1/api/business/bill/list/page');
  expect(request?.body).toMatchObject({examined: 'Y', closed: 'N', originType: 'SELECT'});
  OperationService.load([{id: 1, pid: 0, code: 'NO_CLIE_NAME', name: ''}], false);
  expect((await firstOf(list)).customerName).toBeUndefined();
});
