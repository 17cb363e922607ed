import {act, screen, waitFor} from '@testing-library/react-native';
import {useEffect, useState} from 'react';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {registerFigureDetails} from '@/modules/figureDetails';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {TLModuleService} from '@/modules/TLModuleService';
import {ToastService} from '@/ui/toasts/ToastService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {registerCharts} from '../register';

registerCharts();
const company = sampleCompany();
const openTasks = jest.fn();
registerFigureDetails({TaskManage: openTasks});

const path = ServerEndpoints.shengChanRenWuKanBan;
const counted = (producingCount: number) => ({path, envelope: {code: 200, data: {producingCount}}});
const answer = (producingCount: number) => company().addFault(counted(producingCount));
const departments = () =>
  company()
    .requests(path)
    .map(({body}) => (body as Params).departmentId);
const tile = (name: string) => screen.findByRole('button', {name});

/** Around the board, a host such as the home screen. */
let host: {setParams: (params: Params) => void; setCanLoadData: (can: boolean) => void};
function Host({module, canLoadData: canAtFirst}: {module: HomeChartModule; canLoadData: boolean}) {
  const [params, setParams] = useState(() => module.getInitialParams());
  const [canLoadData, setCanLoadData] = useState(canAtFirst);
  useEffect(() => {
    host = {setParams, setCanLoadData};
  }, []);
  return <module.View module={module} canLoadData={canLoadData} params={params} onChangeParams={setParams} />;
}

async function show(code: string, canLoadData = true) {
  await logIn(company(), 'partner');
  const module = TLModuleService.getModule(code) as HomeChartModule;
  renderScreen(<Host module={module} canLoadData={canLoadData} />);
  return module;
}

test('loads when it may, and anew with each new record of parameters', async () => {
  const module = await show('SCRWKB', false);
  const params = module.getInitialParams();
  act(() => host.setParams({...params, departmentId: 6}));
  expect(await tile('Producing 0')).toBeVisible();
  expect(departments()).toEqual([]);

  answer(12);
  act(() => host.setCanLoadData(true));
  expect(await tile('Producing 12')).toBeVisible();
  expect(await tile('Paused 0')).toBeVisible(); // the answer leaves it out
  company().clearFaults();
  answer(13);
  act(() => host.setParams({...params, departmentId: 6})); // a pull to refresh
  expect(await tile('Producing 13')).toBeVisible();
  expect(departments()).toEqual([6, 6]);
});

test('counts that are only brought up to date stay in sight meanwhile', async () => {
  answer(12);
  await show('SCRWKB');
  expect(await tile('Producing 12')).toBeVisible();
  company().clearFaults();
  const answerAtLast = company().hold(counted(13));
  act(() => host.setCanLoadData(false));
  act(() => host.setCanLoadData(true));
  await waitFor(() => expect(departments()).toHaveLength(2));
  expect(screen.getByRole('button', {name: 'Producing 12'})).toBeVisible();
  answerAtLast();
  expect(await tile('Producing 13')).toBeVisible();
});

test('a late answer to earlier parameters changes nothing, and a failure leaves no old figures', async () => {
  const module = await show('SCRWKB', false);
  const answerLate = company().hold(counted(7));
  act(() => host.setCanLoadData(true));
  await waitFor(() => expect(departments()).toHaveLength(1));
  company().clearFaults();
  answer(8);
  act(() => host.setParams({...module.getInitialParams(), departmentId: 7}));
  expect(await tile('Producing 8')).toBeVisible();
  answerLate();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(await tile('Producing 8')).toBeVisible();

  company().clearFaults();
  company().addFault({path, status: 200, envelope: {code: 500, msg: 'No such department'}});
  act(() => host.setParams({...module.getInitialParams(), departmentId: 8}));
  expect(await screen.findByRole('alert')).toHaveTextContent(/No such department/);
  expect(await tile('Producing --')).toBeVisible();
});

test('a tile opens what it has counted, or says that this version doesn’t have it', async () => {
  const notice = jest.spyOn(ToastService, 'show').mockImplementation();
  await show('SCRWKB');
  await press('button', 'Urgent \\d');
  const figure = {roleCode: 'LB', title: 'Urgent', tag: 0, initialParams: {urge: 'Y', originType: 'HOME'}};
  expect(openTasks.mock.calls).toMatchObject([[{}, figure]]);
  // Given without a value, it takes away the list's own choice.
  expect(openTasks.mock.calls[0][1].initialParams).toHaveProperty('taskStatus', undefined);
  screen.unmount();

  await show('AZRWKB');
  await press('button', 'Tomorrow \\d');
  expect(JSON.stringify(notice.mock.calls)).toContain('Tomorrow');
});
