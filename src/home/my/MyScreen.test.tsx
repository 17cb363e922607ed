import {act, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {logoutHasFinished} from '@/core/state/logout';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {MyScreen} from './MyScreen';

const company = sampleCompany();

/** Shows what the screen of one setting is opened with. */
const setting = {
  name: 'TarselSetting',
  getComponent:
    () =>
    ({route: {params}}: {route: {params: {initialValue?: {label?: string}}}}) => (
      <Text>{`Now: ${params.initialValue?.label}`}</Text>
    ),
};

async function open(user: string) {
  await logIn(company(), user);
  renderScreen(<MyScreen />, [setting]);
  // All rows know their value once the server has answered.
  await waitFor(() => expect(company().requests(ServerEndpoints.TarselSettingListPage)).toHaveLength(4));
}

const row = (title: string) => screen.queryByRole('button', {name: new RegExp(`^${title}`)});

test('users see the defaults that they may set', async () => {
  await open('worker');
  expect(row('Scan Warehouse')).toHaveTextContent(/Not Set/);
  expect(row('Receiving Account')).toBeNull();
  expect(row('Output Person')).toBeNull();
});

test('a default that the server keeps shows; without one the user gets the output', async () => {
  await logIn(company());
  await createHTTPTask(ServerEndpoints.TarselSettingSave, {eventType: 'SCAN_CODE_WAREHOUSE', poId: 1})
    .promise;
  await open('boss');
  await waitFor(() => expect(row('Scan Warehouse')).not.toHaveTextContent(/Not Set/));
  expect(row('Receiving Account')).toHaveTextContent(/Not Set/);
  await waitFor(() => expect(row('Output Person')).toHaveTextContent(/陈建国/));
  await press('button', 'Output Person');
  expect(await screen.findByText('Now: 陈建国')).toBeOnTheScreen();
});

test('logs out once the user has confirmed it', async () => {
  await open('boss');
  TLLoginStatusService.status = 'login';
  await press('button', 'Log Out');
  expect(TLLoginStatusService.status).toBe('login');
  await press('button', 'Confirm');
  await waitFor(() => expect(TLLoginStatusService.status).toBe('logout'));
  await act(logoutHasFinished);
  expect(TLLoginDataService.loginData).toBeUndefined();
});
