import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {YaoZhiZuoDeYeWuDanListJJ, YaoZhiZuoDeYeWuDanListWKG} from './interestLists';
import type {MakeList} from './MakeList';
import {YaoZhiZuoDeYeWuDanJiaJiOperation, YaoZhiZuoDeYeWuDanWanGongOperation} from './makeOperations';
import {YaoZhiZuoDeYeWuDanList} from './YaoZhiZuoDeYeWuDanList';
import type {YaoZhiZuoDeYeWuDanModel} from './YaoZhiZuoDeYeWuDanModel';
import {YaoZhiZuoDeYeWuDetail} from './YaoZhiZuoDeYeWuDetail';

const company = sampleCompany();

const order: YaoZhiZuoDeYeWuDanModel = {
  id: 7,
  billCode: 'YW7',
  wcId: 3,
  flowAuto: 'N',
  stop: 'N',
  progress: 20,
};

const rowsOf = async (list: MakeList) => (await list.getListData(list.getListDefaultParams()).promise).data;

test.each<[string, Partial<YaoZhiZuoDeYeWuDanModel>, string]>([
  [
    'handed out by hand',
    {urgentFlag: 'N', maked: 'N', wcComp: 'N'},
    'Material Requisition,Mark Urgent,Start,Complete,Register Output,Progress',
  ],
  ['paused', {stop: 'Y', urgentFlag: 'N', maked: 'N'}, 'Progress'],
  ['handed out automatically', {flowAuto: 'Y', urgentFlag: 'Y'}, 'Material Requisition,End Urgent,Progress'],
])('what a workshop can do to an order that is %s', (_, fields, expected) => {
  const operations = new YaoZhiZuoDeYeWuDanList('YZZDYWD').getOperations();
  const valid = operations.filter((operation) => operation.isValid({...order, ...fields}));
  expect(valid.map(({name}) => name).join()).toBe(expected);
});

test('some companies complete only what was started', () => {
  const complete = new YaoZhiZuoDeYeWuDanWanGongOperation('COMP');
  SystemConfigService.data = {busiComp: 'MAKED'};
  expect([complete.isValid({...order, maked: 'N'}), complete.isValid({...order, maked: 'Y'})]).toEqual([
    false,
    true,
  ]);
});

test('administrators, too, need the rights of the workshop', () => {
  OperationService.load([], true);
  expect(new YaoZhiZuoDeYeWuDanJiaJiOperation('Y').isHavePermission).toBe(false);
});

test('what no longer fits a list of the home screen leaves it', () => {
  const types = (list: MakeList) => list.getOperations().map(({name, type}) => [name, type]);
  expect(types(new YaoZhiZuoDeYeWuDanListJJ('JJ'))).toContainEqual(['End Urgent', 'delete']);
  expect(types(new YaoZhiZuoDeYeWuDanListWKG('WKG'))).toContainEqual(['Start', 'delete']);
  expect(types(new YaoZhiZuoDeYeWuDanListWKG('WKG'))).toContainEqual(['End Urgent', 'update']);
});

test('an order is urgent and complete at one work centre, not at the others that make it', async () => {
  await logIn(company());
  const rows = await rowsOf(new YaoZhiZuoDeYeWuDanList('YZZDYWD'));
  const one = rows.find(({id, flowAuto, stop}) => {
    return flowAuto !== 'Y' && stop !== 'Y' && rows.filter((row) => row.id === id).length > 1;
  })!;
  expect(one.documentKey).toBe(`${one.id}_${one.wcId}_YZZDYWD`);
  const urgent = await new YaoZhiZuoDeYeWuDanJiaJiOperation('Y').sendRequest(one);
  expect(urgent).toEqual({...one, urgentFlag: 'Y'});
  expect(company().requests(ServerEndpoints.yaoZhiZuoDeYeWuDanJiaJi)[0]?.body).toMatchObject({
    billIds: `${one.id}`,
    wcIds: `${one.wcId}`,
    flag: 'Y',
  });

  await new YaoZhiZuoDeYeWuDanWanGongOperation('COMP').sendRequest(one);
  const left = await rowsOf(new YaoZhiZuoDeYeWuDanList('YZZDYWD'));
  expect(left.some(({documentKey}) => documentKey === one.documentKey)).toBe(false);
  expect(left.some(({id}) => id === one.id)).toBe(true);
});

test('an order that a colleague pauses meanwhile is not taken for complete after a lost answer', async () => {
  await logIn(company());
  const complete = new YaoZhiZuoDeYeWuDanWanGongOperation('COMP');
  const rows = await rowsOf(new YaoZhiZuoDeYeWuDanList('YZZDYWD'));
  const one = rows.find((row) => complete.isValid(row))!;
  company().addFault({path: ServerEndpoints.yaoZhiZuoDeYeWuDanWanGong, drop: true});
  await createHTTPTask(`${ServerEndpoints.yeWuZanTingShengChan}/${one.id}?flag=Y`, undefined, 'put').promise;
  const completed = complete.sendRequest(one, new YaoZhiZuoDeYeWuDetail());
  await expect(completed).rejects.toThrow(/no change so far/);
});

test('an order without a work centre is asked for without one', async () => {
  await logIn(company());
  const [row] = await rowsOf(new YaoZhiZuoDeYeWuDanList('YZZDYWD'));
  await new YaoZhiZuoDeYeWuDetail().getDocumentDetail({...row!, wcId: undefined});
  const [request] = company().requests(`${ServerEndpoints.yaoZhiZuoDeYeWuDanDetail}/${row!.id}`);
  expect(request?.query).toEqual({});
});

test('a prepayment shows with its account, and the items are summed up, for those who may know', () => {
  const texts = (record: Partial<YaoZhiZuoDeYeWuDanModel>) =>
    JSON.stringify(
      new YaoZhiZuoDeYeWuDetail().documentToGenericDetail({...order, ...record, documentKey: ''}).sections,
    );
  const items = [{id: 1, cost: 10.5}, {id: 2}, {id: 3, cost: 2}];
  OperationService.load([], true);
  SystemConfigService.data = {showOpCost: 'Y'};
  expect(texts({items})).toContain('Subtotal: ¥12.5');
  expect(texts({imprest: 0, bankName: 'HSBC'})).not.toContain('HSBC');
  expect(texts({imprest: 5, bankName: 'HSBC'})).toContain('HSBC');
  SystemConfigService.data = {showOpCost: 'N'};
  expect(texts({items})).not.toContain('Subtotal');
  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: ''}], false);
  expect(texts({imprest: 5, bankName: 'HSBC'})).not.toMatch(/HSBC|¥5/);
});
