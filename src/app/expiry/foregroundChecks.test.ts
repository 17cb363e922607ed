import {renderHook, waitFor} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {sampleCompany} from '../../../tests/company';
import {LoginUtils} from '../login/LoginUtils';
import {useCheckAndUpdatePermission, useCheckAndUpdateSystemConfig} from './foregroundChecks';

const company = sampleCompany();

test('coming back to the front, also from a system dialog, asks for changed rights and settings', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return {remove: () => listeners.splice(listeners.indexOf(listener), 1)};
  });
  const goTo = (...states: AppStateStatus[]) =>
    states.forEach((state) => [...listeners].forEach((listener) => listener(state)));
  const asked = (path: string) => company().requests(path).length;
  await LoginUtils.login('127.0.0.1', `${company().webPort}`, 'boss', '123456');
  TLLoginStatusService.status = 'login';
  const versionPath = `${ServerEndpoints.queryPrivilegeVersion}/${LoginDataServiceUtils.getUserId()}`;
  const configsBefore = asked(ServerEndpoints.querySystemConfig);

  const home = renderHook(() => {
    useCheckAndUpdatePermission();
    useCheckAndUpdateSystemConfig();
  });
  await waitFor(() => expect(asked(versionPath)).toBe(1));
  expect(asked(ServerEndpoints.querySystemConfig)).toBe(configsBefore);

  company().changeAccount({userName: 'boss', roles: ['LB', 'CW']});
  goTo('active', 'inactive', 'active', 'background', 'inactive', 'active');
  await waitFor(() => expect(TLLoginDataService.loginData?.permission.roles).toHaveLength(2));
  await waitFor(() => expect(asked(versionPath)).toBe(3));
  expect(asked(`${ServerEndpoints.queryPermission}/boss`)).toBe(1);
  expect(asked(ServerEndpoints.querySystemConfig)).toBe(configsBefore + 2);

  home.unmount();
  expect(listeners).toHaveLength(0);
});
