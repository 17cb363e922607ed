import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {DocumentDetail} from '../details/DocumentDetail';
import {registerDocumentDetails} from '../details/documentDetails';
import {ExaminedOperation} from './ExaminedOperation';

const {saveOrUpdateRuKuDan: SAVE, ChuKuDanDetail: DETAIL} = ServerEndpoints;
const company = sampleCompany();

test.each<[string, string[] | 'all', object, string[]]>([
  ['an administrator examines', 'all', {examined: 'N', enabled: 'Y'}, ['Examine']],
  ['and takes it back', 'all', {examined: 'Y'}, ['Unexamine']],
  ['a voided document stays', 'all', {examined: 'N', enabled: 'N'}, []],
  ['so does one that is never examined', 'all', {}, []],
  ['the right to examine', ['OUT_EXAM'], {examined: 'N'}, ['Examine']],
  ['does not take it back', ['OUT_EXAM'], {examined: 'Y'}, []],
  ['that is a right of its own', ['OUT_UN_EXAM'], {examined: 'Y'}, ['Unexamine']],
])('%s', (_, rights, document, offered) => {
  const privileges = rights === 'all' ? [] : rights.map((code) => ({id: 1, pid: 0, code, name: ''}));
  OperationService.load(privileges, rights === 'all');
  const operations = [new ExaminedOperation('CKGL', 'EXAM'), new ExaminedOperation('CKGL', 'UNEXAM')];
  const isOffered = (one: ExaminedOperation) => one.isHavePermission && one.isValid(document);
  expect(operations.filter(isOffered).map(({name}) => name)).toEqual(offered);
});

test('the server examines a document and takes it back, and the row says who did it', async () => {
  await logIn(company());
  const {id} = await createHTTPTask<{id: number}>(SAVE, {items: []}).promise;
  const row = {id, documentKey: 'key', examined: 'N' as const, remark: 'kept'};
  const examined = await new ExaminedOperation('RKGL', 'EXAM').sendRequest(row);
  const examineTime = expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d$/);
  expect(examined).toEqual({...row, examined: 'Y', examinerName: '陈建国', examineTime});
  expect(await new ExaminedOperation('RKGL', 'UNEXAM').sendRequest(examined)).toEqual(row);
});

class StockOutDetail extends DocumentDetail {
  protected override readonly endPoint = DETAIL;
  protected override getSections() {
    return [];
  }
}
registerDocumentDetails({OUT_BILL: () => StockOutDetail});

test.each([
  ['is read again', {envelope: {code: 200, data: {id: 7, examined: 'Y', cost: 5}}}, {cost: 5}],
  ['is examined even if it cannot be read', {drop: true}, {examinerName: '陈建国'}],
])('a stock-out %s', async (_, fault, expected) => {
  await logIn(company());
  company().addFault({path: '/v1/api/out/bill/to/examine', envelope: {code: 200}});
  company().addFault({path: `${DETAIL}/7`, ...fault});
  const row = {id: 7, documentKey: 'key', examined: 'N' as const};
  const updated = await new ExaminedOperation('CKGL', 'EXAM').sendRequest(row);
  expect(updated).toMatchObject({id: 7, documentKey: 'key', examined: 'Y', ...expected});
});

test('an examination that never arrived does not count, also where the server has null for what nobody has examined yet', async () => {
  await logIn(company());
  company().addFault({path: '/v1/api/out/bill/to/examine', drop: true});
  company().addFault({path: `${DETAIL}/7`, envelope: {code: 200, data: {id: 7, examined: null}}});
  const row = {id: 7, documentKey: 'key', examined: 'N' as const};
  const examined = new ExaminedOperation('CKGL', 'EXAM').sendRequest(row, new StockOutDetail());
  await expect(examined).rejects.toThrow(/no change so far/);
});

test('a payment is unexamined like other bills, by a post; it is examined only on its own screen', () => {
  const {method, params} = new ExaminedOperation('FKGL', 'UNEXAM').getRequestParams({id: 7});
  expect([method, params]).toEqual(['post', {loginType: 'OLD_BILL_EXAMINE', billId: 7, eventType: 'UNEXAM'}]);
  // @ts-expect-error That screen asks for the account too.
  expect(new ExaminedOperation('FKGL', 'EXAM')).toBeDefined();
});
