import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useEffect} from 'react';
import {AppState} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {announceDocument} from '@/core/notifications/announceDocument';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLMyDepartmentService} from '@/core/state/TLMyDepartmentService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {HomeChartModule, type HomeChartViewProps} from '@/modules/HomeChartModule';
import {registerModules} from '@/modules/registerModules';
import {RoleServiceUtils} from '@/modules/RoleServiceUtils';
import {TLHomeChartModuleService} from '@/modules/TLHomeChartModuleService';
import {TLModuleService} from '@/modules/TLModuleService';
import {ToastService} from '@/ui/toasts/ToastService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {CoveringScreen, press, renderScreen} from '../../../tests/renderScreen';
import {AppHomeScreen} from './AppHomeScreen';

const company = sampleCompany();

/** What the charts have asked the server for, since the last look. */
let loads: string[] = [];
const lastParams: Record<string, Params> = {};
const changes: Record<string, (params: Params) => void> = {};
const newLoads = () => loads.splice(0);

function ChartView({module: {code}, params, canLoadData, onChangeParams}: HomeChartViewProps) {
  useEffect(() => {
    changes[code] = onChangeParams;
  }, [code, onChangeParams]);
  useEffect(() => {
    if (!canLoadData) return;
    loads.push(code);
    lastParams[code] = params;
  }, [code, params, canLoadData]);
  return null;
}
class Chart extends HomeChartModule {
  readonly View = ChartView;
  readonly endPoint = '';
  getInitialParams = (): Params => ({...initialParams[this.code]});
  getFilterForm = () => undefined;
}
const initialParams: Record<string, Params> = {
  XSZB: {tallySetIds: '1,2,3', departmentId: 0},
  XSQS: {departmentId: 1},
  YSYFYE: {tallySetIds: '1'},
};
registerModules({
  XSZB: () => Chart,
  XJSZ: () => Chart,
  XSQS: () => Chart,
  YSYFYE: () => Chart,
  FYZCGC: () => Chart,
});

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 250)));

const scrolledTo = (contentOffset: {x: number; y: number}) => {
  const [layoutMeasurement, contentSize] = [
    {width: 750, height: 1000},
    {width: 750, height: 3000},
  ];
  return {nativeEvent: {contentOffset, layoutMeasurement, contentSize}};
};

async function openHome(account?: string) {
  await logIn(company(), account);
  renderScreen(<AppHomeScreen />, [{name: 'SetFavoriteModule', getComponent: () => CoveringScreen}]);
  // A list draws its further rows once it knows its size.
  const nameAndRole = screen.getByRole('button', {name: /^[一-龥]+\(.+\)$/});
  fireEvent(nameAndRole, 'contentSizeChange', 750, 3000);
  fireEvent.scroll(nameAndRole, scrolledTo({x: 0, y: 0}));
  await pause();
}

test('charts load when the list has come to rest over them, and follow what the user looks at', async () => {
  await openHome();
  expect(newLoads()).toEqual(['XSZB', 'XJSZ', 'XSQS']);

  const [, , , fourth] = TLHomeChartModuleService.activeModules;
  const list = screen.getByRole('button', {name: /Boss/});
  fireEvent(list, 'viewableItemsChanged', {viewableItems: [{item: {module: fourth}}]});
  fireEvent.scroll(list, scrolledTo({x: 0, y: 900})); // a slow drag: no momentum event follows
  expect(newLoads()).toEqual([]);
  await pause();
  expect(newLoads()).toEqual(['YSYFYE']);

  fireEvent(list, 'viewableItemsChanged', {viewableItems: []});
  await act(() => TLMyDepartmentService.setDepartment('user', {label: '大客户组', value: 3}));
  expect(newLoads()).toEqual(['XSQS']); // the one that is asked for a department
  await act(() => TLTallySetService.setActiveTallySet('user', [{id: 2, name: 'B'}]));
  expect(newLoads()).toEqual(['XSZB', 'XJSZ', 'XSQS']); // the fourth is out of sight
  fireEvent(list, 'viewableItemsChanged', {viewableItems: [{item: {module: fourth}}]});
  await pause();
  expect(newLoads()).toEqual(['YSYFYE']);
  expect(lastParams.YSYFYE).toEqual({tallySetIds: '2', tallySet: 'B'});

  // Changed rights make the modules anew.
  TLModuleService.load(LoginDataServiceUtils.getAllModules(), LoginDataServiceUtils.getAllOperations());
  await act(() => RoleServiceUtils.loadHomeModules());
  await pause();
  expect(newLoads()).toEqual(['XSZB', 'XJSZ', 'XSQS', 'YSYFYE']);
});

test('a screen with room for the first charts shows the others too, though it can’t be scrolled', async () => {
  await openHome();
  const [, , , fourth, fifth] = TLHomeChartModuleService.activeModules;
  expect(changes).not.toHaveProperty(fifth!.code);
  const list = screen.getByRole('button', {name: /Boss/});
  fireEvent(list, 'viewableItemsChanged', {viewableItems: [{item: {module: fourth}, index: 3}]});
  await pause();
  expect(changes).toHaveProperty(fifth!.code);
});

test('in the morning charts show the new day; days that were picked one by one stay', async () => {
  const clock = jest.spyOn(DateUtils, 'getNowDate').mockReturnValue('2026-03-30');
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openHome();
  act(() => changes.XJSZ?.(DateUtils.dateFlagToTimeInterval('this_month', '2026-03-30')));
  act(() => changes.XSQS?.({startDate: '2026-03-04', endDate: '2026-03-05'}));
  newLoads();

  clock.mockReturnValue('2026-03-31');
  act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  expect(newLoads()).toEqual(['XSZB', 'XJSZ', 'XSQS']);
  expect(lastParams.XJSZ).toEqual(DateUtils.dateFlagToTimeInterval('this_month', '2026-03-31'));
  expect(lastParams.XSQS).toEqual({startDate: '2026-03-04', endDate: '2026-03-05'});
  jest.restoreAllMocks();
});

const counters = ServerEndpoints.InterestModuleStatus;
const countersAsked = () =>
  company()
    .requests(counters)
    .map(({body}) => {
      const {roleType, eventType} = body as Record<string, string>;
      return `${roleType} ${eventType}`;
    });

test('only the counters in sight are asked; an answer for the role before is dropped', async () => {
  await logIn(company(), 'partner');
  const data = {pendingApprovalCount: 777};
  const answer = company().hold({path: counters, envelope: {code: 200, data}, times: 1});
  renderScreen(<AppHomeScreen />);
  await waitFor(() => expect(countersAsked()).toHaveLength(1));
  const head = TLRoleService.allRoles.find(({code}) => code === 'SHFZR');
  if (head) await act(() => RoleServiceUtils.switchRole(head));
  answer();
  await pause();
  expect(screen.queryByText('777')).toBeNull();
  const follower = TLRoleService.allRoles.find(({code}) => code === 'GDY');
  if (follower) await act(() => RoleServiceUtils.switchRole(follower));
  const cell = await screen.findByRole('button', {name: /^Pending Review/});
  await pause();
  fireEvent.scroll(cell, scrolledTo({x: 800, y: 0}));
  await pause();
  await waitFor(() =>
    expect(countersAsked()).toEqual([
      'LB DSH,CQWWG,LSYJ,GJTX',
      'SHFZR JTCH,MTCH,CQWSH',
      'GDY DSH,SCJJCQ,CQWWG,JTCH',
      'GDY MTCH,CQWSH,AZJJCQ,AZYCQ',
    ]),
  );
});

async function changeDocuments() {
  const document = {id: 7, documentKey: '7_YWGL'};
  await act(async () => [1, 2].forEach(() => announceDocument('update', document)));
}

test('who is back from changing documents sees the old figures until the new ones are there', async () => {
  const counted = (pendingApprovalCount: number) => ({
    path: counters,
    envelope: {code: 200, data: {pendingApprovalCount}},
    times: 1,
  });
  const pending = () => screen.getByRole('button', {name: /^Pending Review/});
  company().addFault(counted(12));
  await openHome();
  const [first] = TLHomeChartModuleService.activeModules;
  const list = screen.getByRole('button', {name: /Boss/});
  fireEvent(list, 'viewableItemsChanged', {viewableItems: [{item: {module: first}}]});
  await pause();
  newLoads();

  await press('button', 'Customize Home');
  await press('button', 'Back');
  await pause();
  expect([countersAsked().length, newLoads()]).toEqual([1, []]);

  await press('button', 'Customize Home');
  await changeDocuments();
  await pause();
  expect([countersAsked().length, newLoads()]).toEqual([1, []]);
  const answer = company().hold(counted(11));
  await press('button', 'Back');
  await pause();
  expect(pending()).toHaveTextContent(/12$/);
  answer();
  await waitFor(() => expect(pending()).toHaveTextContent(/11$/));
  expect([countersAsked().length, newLoads()]).toEqual([2, ['XSZB']]);
});

test('figures that were asked for before a change are not waited for', async () => {
  const data = {pendingApprovalCount: 777};
  const answer = company().hold({path: counters, envelope: {code: 200, data}, times: 1});
  await openHome();
  await press('button', 'Customize Home');
  await changeDocuments();
  await press('button', 'Back');
  await waitFor(() => expect(countersAsked()).toHaveLength(2));
  answer();
  await pause();
  expect(screen.queryByText('777')).toBeNull();
});

test('leaving the search is no search', async () => {
  await openHome();
  const box = screen.getByPlaceholderText('Search Customer/Business Bill');
  fireEvent(box, 'focus');
  fireEvent.changeText(box, '酒');
  await press('button', 'Cancel');
  fireEvent(box, 'blur'); // the phone reports it when the keyboard has gone
  expect(screen.queryByText('Search History')).toBeNull();
  expect(box.props.value).toBe('');
  expect(company().requests(ServerEndpoints.Search)).toEqual([]);

  fireEvent(box, 'focus');
  fireEvent.changeText(box, '酒');
  fireEvent(box, 'blur');
  await waitFor(() =>
    expect(company().requests(ServerEndpoints.Search)).toMatchObject([
      {body: {searchKey: '酒', roleType: 'LB'}},
    ]),
  );
});

test('a worker starts to take tasks; a refusal leaves all as it was', async () => {
  await openHome('worker');
  await press('button', 'Start Receiving');
  expect(await screen.findByText('Current Status: Receiving Orders...')).toBeVisible();
  const path = ServerEndpoints.procstatOrExecutestatMutation;
  company().addFault({path, status: 200, envelope: {code: 500, msg: 'Not now'}});
  const notice = jest.spyOn(ToastService, 'show').mockImplementation();
  await press('button', 'Stop Receiving');
  await waitFor(() => expect(notice).toHaveBeenCalledWith(expect.objectContaining({message: 'Not now'})));
  expect(screen.getByText('Current Status: Receiving Orders...')).toBeVisible();
  expect(company().requests(ServerEndpoints.queryReceivingOrderStatus)).toHaveLength(1);
});
