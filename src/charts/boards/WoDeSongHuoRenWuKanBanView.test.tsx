import {screen} from '@testing-library/react-native';
import {useState} from 'react';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {registerCharts} from '../register';

registerCharts();
const company = sampleCompany();

function Host({module}: {module: HomeChartModule}) {
  const [params, setParams] = useState(() => module.getInitialParams());
  return <module.View module={module} canLoadData params={params} onChangeParams={setParams} />;
}

test('a driver without deliveries sees what was signed today, and of tomorrow that there is nothing', async () => {
  const path = ServerEndpoints.woDeSongHuoRenWuKanBan;
  company().addFault({path, status: 200, envelope: {code: 200, data: {tasks: null, todaySignCount: 4}}});
  await logIn(company(), 'delivery');
  renderScreen(<Host module={TLModuleService.getModule('WDSHRW') as HomeChartModule} />);
  expect(await screen.findByRole('button', {name: 'Today Signed 4'})).toBeVisible();
  await press('radio', 'Tomorrow');
  expect(await screen.findByText(/No Data/)).toBeVisible();
  expect(screen.queryByRole('button', {name: /Signed/})).toBeNull();
});

test('a board that could not be loaded claims no zeros', async () => {
  company().addFault({
    path: ServerEndpoints.woDeSongHuoRenWuKanBan,
    status: 200,
    envelope: {code: 500, msg: 'Try again'},
  });
  await logIn(company(), 'delivery');
  renderScreen(<Host module={TLModuleService.getModule('WDSHRW') as HomeChartModule} />);
  expect(await screen.findByRole('alert')).toHaveTextContent(/Try again/);
  expect(screen.getByRole('button', {name: 'Today Unsigned --'})).toBeVisible();
});
