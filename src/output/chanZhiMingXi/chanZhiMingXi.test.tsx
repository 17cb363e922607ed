import {screen, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {outputRoutes} from '../routes';
import {ShengChanChanZhiMingXiList} from './ShengChanChanZhiMingXiList';
import {SongHuoChanZhiMingXiList} from './SongHuoChanZhiMingXiList';
import {XiaoShouChanZhiMingXiList} from './XiaoShouChanZhiMingXiList';

const company = sampleCompany();

const {startDate: today} = DateUtils.dateFlagToTimeInterval('today');
const {startDate: firstOfMonth} = DateUtils.dateFlagToTimeInterval('this_month');

/** What the user has set, maybe under another tab. */
const set = {makerId: 5, departmentId: 7, content: 'sign', wcIds: '1'};
const concerned = [...Object.keys(set), 'eventType', 'startDate', 'pageNum', 'offset'];
const {makerId, departmentId, content, wcIds} = set;
const firstRows = {pageNum: 0, offset: 0};

test.each<[string, () => DocumentList, string, object]>([
  [
    'production staff see their own work',
    () => new ShengChanChanZhiMingXiList('SCY', 'COUNT_PIECE'),
    ServerEndpoints.chanZhiMingXiList,
    {eventType: 'COUNT_PIECE', startDate: today, content, wcIds, ...firstRows},
  ],
  [
    'work credited by hand has no content and no work centre',
    () => new ShengChanChanZhiMingXiList('SCFZR', 'MANUAL_ASSIGN'),
    ServerEndpoints.chanZhiMingXiList,
    {eventType: 'MANUAL_ASSIGN', startDate: today, makerId, departmentId, ...firstRows},
  ],
  [
    'delivery staff see their own work',
    () => new SongHuoChanZhiMingXiList('SHY'),
    ServerEndpoints.songHuoChanZhiMingXiList,
    {eventType: 'MANUAL_ASSIGN', startDate: today, content, wcIds, ...firstRows},
  ],
  [
    'sales begin with the month, and count pages',
    () => new XiaoShouChanZhiMingXiList('AMOUNT_RATIO', 'XSY'),
    ServerEndpoints.xiaoShouChanZhiMingXiList,
    {eventType: 'AMOUNT_RATIO', startDate: firstOfMonth, ...set, pageNum: 1},
  ],
])('%s', async (_, createList, path, expected) => {
  await logIn(company());
  const list = createList();
  await list.getListData({...list.getListDefaultParams(), ...set}).promise;
  const sent = Object.entries(company().requests(path)[0]?.body ?? {});
  expect(Object.fromEntries(sent.filter(([name]) => concerned.includes(name)))).toEqual(expected);
});

/** Opens a screen of output details as the home screen does. */
async function open(name: string, roleCode: string, account: string, initialParams: Params) {
  await logIn(company(), account);
  const route = outputRoutes.find((one) => one.name === name);
  const Screen = route?.getComponent() as (props: {route: object}) => ReactNode;
  renderScreen(<Screen route={{params: {roleCode, initialParams}}} />, documentRoutes);
}

const kindsSent = (path: string) =>
  company()
    .requests(path)
    .map(({body}) => (body as Params).eventType);

test('the kind that the user prefers shows at once and from then on; the days stay', async () => {
  const path = ServerEndpoints.chanZhiMingXiList;
  const days = DateUtils.dateFlagToTimeInterval('this_year');
  await open('ChanZhiMingXi', 'SCFZR', 'production', days);
  expect(await screen.findAllByText(/^Output Value: /)).not.toEqual([]);
  await press('button', 'Default Output Details');
  await press('checkbox', 'Manual Assignment');
  expect(await screen.findAllByText(/^Output Project：/)).not.toEqual([]);
  expect(screen.getByRole('radio', {name: 'Manual Assignment'})).toBeChecked();
  expect(kindsSent(path)).toEqual(['AMOUNT_RATIO', 'MANUAL_ASSIGN']);
  expect(company().requests(path).at(-1)?.body).toMatchObject(days);
  screen.unmount();

  expect(TLCustomDataService.customData).toMatchObject({
    defaultChanZhiMingXiEventType: 'MANUAL_ASSIGN',
    defaultAnZhuangChanZhiMingXiEventType: 'AMOUNT_RATIO',
  });
  await open('ChanZhiMingXi', 'SCFZR', 'production', days);
  expect(await screen.findAllByText(/^Output Project：/)).not.toEqual([]);
  expect(kindsSent(path)).toEqual(['AMOUNT_RATIO', 'MANUAL_ASSIGN', 'MANUAL_ASSIGN']);
});

test('a reset takes a filter away, also one that was set under another tab', async () => {
  await open('ChanZhiMingXi', 'SCFZR', 'production', DateUtils.dateFlagToTimeInterval('this_year'));
  const departments = () =>
    company()
      .requests(ServerEndpoints.chanZhiMingXiList)
      .map(({body}) => (body as Params).departmentId);
  await press('button', 'Filter');
  await press('button', 'Clear Department');
  await press('button', 'OK');
  await waitFor(() => expect(departments()).toEqual([6, undefined]));
  await press('radio', 'Quantity Piece');
  expect(screen.getByRole('button', {name: 'Filter'})).toBeSelected();
  await press('button', 'Filter');
  await press('button', 'Reset');
  await waitFor(() => expect(departments()).toEqual([6, undefined, undefined, 6]));
});

test('installations are asked for by the tab, whatever kind a ranking had', async () => {
  const days = DateUtils.dateFlagToTimeInterval('this_year');
  await open('AnZhuangChanZhiMingXi', 'AZFZR', 'partner', {...days, eventType: 'COUNT_PIECE'});
  expect(await screen.findAllByText(/^Installation Staff：/)).not.toEqual([]);
  await press('radio', 'Manual Assignment');
  expect(await screen.findAllByText(/^Output Project：/)).not.toEqual([]);
  expect(kindsSent(ServerEndpoints.anZhuangChanZhiMingXiList)).toEqual(['AMOUNT_RATIO', 'MANUAL_ASSIGN']);
});
