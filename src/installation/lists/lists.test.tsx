import {screen, waitFor} from '@testing-library/react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {AnZhuangIdentityQuickFilter} from './AnZhuangIdentityQuickFilter';
import {AnZhuangListAZRWGH} from './AnZhuangListAZRWGH';
import {AnZhuangListAZRWKB} from './AnZhuangListAZRWKB';
import {AnZhuangListWDAZRW} from './myInstallationLists';
import {AnZhuangListYWG} from './AnZhuangListYWG';
import {AnZhuangRenYuanList} from './AnZhuangRenYuanList';
import {AnZhuangListAZJJCQ, AnZhuangListAZYCQ} from './overdueInstallationLists';

const company = sampleCompany();
beforeEach(() => logIn(company()));

test.each<[string, () => DocumentList, Params]>([
  ['what starts today', () => new AnZhuangListAZRWKB('today'), {eventType: 'TODAY', completed: 'N'}],
  [
    'what nobody installs yet, of the last 90 days',
    () => new AnZhuangListAZRWKB('setup_task_blue'),
    {eventType: 'SETUP_TASK_BLUE', completed: undefined, startDate: expect.any(String)},
  ],
  ['what is completed, of all days', () => new AnZhuangListYWG(), {completed: 'Y', realStartDate: undefined}],
  [
    'the own tasks as an installer',
    () => new AnZhuangListWDAZRW('doing'),
    {eventType: 'DOING', roleType: 'AZY'},
  ],
  ['what is due soon for a role', () => new AnZhuangListAZJJCQ('AZFZR'), {roleType: 'AZFZR', examined: 'Y'}],
  ['what is overdue', () => new AnZhuangListAZYCQ('AZYCQ'), {examined: 'Y', startDate: expect.any(String)}],
])('a list asks for %s', async (_, getList, expected) => {
  const list = getList();
  await list.getListData(list.getListDefaultParams()).promise;
  const {endPoint = ''} = list.getListRequestParams() ?? {};
  const body = company().requests(endPoint)[0]?.body as Params;
  const asked = Object.keys(expected).map((key) => [key, body[key]]);
  expect(Object.fromEntries(asked)).toEqual(expected);
});

test('the choice of one role takes the other away', () => {
  const {stafferId} = LoginDataServiceUtils.getStaffer()!;
  const values = new AnZhuangIdentityQuickFilter().data.map(({value}) => value);
  expect(values).toMatchObject([
    {managerId: undefined, setupId: undefined},
    {managerId: stafferId, setupId: undefined},
    {managerId: undefined, setupId: stafferId},
  ]);
  expect(values.map((value) => Object.keys(value).length)).toEqual([4, 4, 4]);
});

test('an installer opens with the work of the day that was asked for', async () => {
  const list = new AnZhuangRenYuanList('Staff Today');
  const {data} = await list.getListData({eventType: 'TODAY'}).promise;
  const target = {...data[0]!, id: 121, stafferName: 'Wang'};
  const push = jest.fn();
  const navigation = {push} as unknown as AppNavigation;
  list.clickHandler.handleClick({target, listRequestParams: {}, navigation});
  expect(push).toHaveBeenCalledWith('DocumentList', {
    documentList: expect.objectContaining({documentListName: "Wang's Installation Tasks Today"}),
    initialParams: {setupId: 121, setupName: 'Wang', eventType: 'TODAY'},
  });
});

test('a claimed order leaves the pool without another question', async () => {
  renderScreen(<DocumentListContainer documentList={new AnZhuangListAZRWGH('AZRWGH')} />, documentRoutes);
  const cards = await screen.findAllByRole('button', {name: /^AZ/});
  const name = cards.at(-1)?.props.accessibilityLabel as string;
  await press('button', 'Claim');
  await waitFor(() => expect(screen.queryByRole('button', {name})).not.toBeOnTheScreen());
  expect(company().requests(ServerEndpoints.AnZhuangDanList)).toHaveLength(1);
});
