import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {press, renderScreen} from '../../tests/renderScreen';
import {HomeChart} from './HomeChart';
import {registerCharts} from './register';

registerCharts();
const company = sampleCompany();
const path = ServerEndpoints.KeHuXiaoShouPaiHangChart;

function Home({code = 'KHXSPH'}) {
  const [module] = useState(() => TLModuleService.getModule(code) as HomeChartModule);
  const [params, setParams] = useState(() => module.getInitialParams());
  return (
    <>
      <HomeChart module={module} canLoadData params={params} onChangeParams={setParams} />
      <Text onPress={() => setParams({...params})}>Refresh</Text>
    </>
  );
}

test.each([
  ['a record for a list', {}],
  ['a row that is missing', [null]],
  ['a record for a name', [{customerName: {}, rankNumber: 1}]],
])('%s costs a chart its figures, until it is asked for others', async (_, data) => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of each failure
  await logIn(company(), 'boss');
  company().addFault({path, status: 200, envelope: {code: 200, data}});
  renderScreen(<Home />);
  expect(await screen.findByRole('alert')).toHaveTextContent(/server's answer is not as expected/);
  expect(company().requests(path)).toHaveLength(1);

  company().clearFaults();
  await userEvent.press(screen.getByText('Refresh')); // with equal parameters
  await waitFor(() => expect(screen.getAllByText(/^¥/)).toHaveLength(3));
  expect(screen.queryByRole('alert')).toBeNull();
  await press('radio', 'Last Month');
  await waitFor(() => expect(screen.getAllByText(/^¥/)).toHaveLength(3));
});

test('figures that are on their way are not asked for once more', async () => {
  await logIn(company(), 'boss');
  renderScreen(<Home />);
  await waitFor(() => expect(screen.getAllByText(/^¥/)).toHaveLength(3));
  const answer = company().hold({path});
  await userEvent.press(screen.getByText('Refresh'));
  await userEvent.press(screen.getByText('Refresh'));
  await waitFor(() => expect(company().requests(path)).toHaveLength(2));
  answer();
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(company().requests(path)).toHaveLength(2);
});

test('who chooses another tally set sees its figures, also while those of the last ones are on their way', async () => {
  await logIn(company(), 'boss');
  const stock = '/v1/api/home/in/out/stock'; // its own parameters name no tally sets
  const answer = company().hold({path: stock});
  renderScreen(<Home code="CLKKB" />);
  await waitFor(() => expect(company().requests(stock)).toHaveLength(1));
  await TLTallySetService.setActiveTallySet('boss', TLTallySetService.allTallySet.slice(1, 2));
  await userEvent.press(screen.getByText('Refresh'));
  answer();
  await waitFor(() => expect(company().requests(stock).at(-1)?.body).toMatchObject({tallySetIds: '2'}));
});
