import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {DeliverAreaDropDownMenuConfig} from './deliveryDropDowns';
import type {DeliveryList} from './DeliveryList';
import {SongHuoListWDSHD, SongHuoListWDSHRWQS, SongHuoListWDSHRWWQS} from './myDeliveryLists';
import {SongHuoList} from './SongHuoList';
import {SongHuoListSHRW} from './SongHuoListSHRW';
import {SongHuoListSHRWKB} from './SongHuoListSHRWKB';

const company = sampleCompany();
const {SongHuoDanList: ALL, woDeSongHuoDanList: MINE} = ServerEndpoints;

const {startDate, endDate} = DateUtils.dateFlagToTimeInterval('last_30_days');
const days = {startDate, endDate};
const anyDay = {startDate: undefined, endDate: undefined};

test.each<[string, () => DeliveryList, string, object]>([
  ['all', () => new SongHuoList(), ALL, {...days, examined: undefined}],
  [
    'of a tile',
    () => new SongHuoListSHRWKB('A', 'TODAY'),
    ALL,
    {...anyDay, examined: 'Y', eventType: 'TODAY'},
  ],
  ['of an area', () => new SongHuoListSHRW(), ALL, {...days, examined: 'Y'}],
  ['my own', () => new SongHuoListWDSHD(), MINE, {...days, examined: undefined}],
  ['signed ones', () => new SongHuoListWDSHRWQS(), MINE, {...anyDay, signed: 'Y', eventType: undefined}],
  ['unsigned ones', () => new SongHuoListWDSHRWWQS(), MINE, {...anyDay, signed: 'N', eventType: 'NOT_SIGN'}],
])('deliveries, %s: what the list begins with', async (_, create, path, expected) => {
  await logIn(company());
  const list = create();
  await list.getListData(list.getListDefaultParams()).promise;
  const body = company().requests(path)[0]?.body as Record<string, unknown>;
  const begun = Object.keys(expected).map((key) => [key, body[key]]);
  expect(Object.fromEntries(begun)).toEqual(expected);
});

test('deliveries without an area can be asked for: 0 is an area, too', async () => {
  await logIn(company());
  const [all, none, given] = new DeliverAreaDropDownMenuConfig({id: 12, areaName: 'East'}).data;
  expect([all, none, given].map((item) => item?.value.deliverAreaId)).toEqual([undefined, 0, 12]);
  await new SongHuoListSHRW().getListData({...none?.value}).promise;
  expect(company().requests(ALL)[0]?.body).toMatchObject({deliverAreaId: 0});
});

test.each([
  ['who may', ['DELI_BILL'], true, 'XZSWD'],
  ['no administrator without the right', [], true, undefined],
  ['nobody from a list that only shows', ['DELI_BILL'], false, undefined],
])('%s can create a delivery', (_, codes, hasCreater, expected) => {
  OperationService.load(
    codes.map((code, id) => ({id, pid: 0, code, name: ''})),
    true,
  );
  expect(new SongHuoList('WHGL', hasCreater).getCreateModuleCode()).toBe(expected);
});
