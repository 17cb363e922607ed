import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {stored} from '@/core/state/stored';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {changeLanguage} from '@/i18n/LocalizationSetup';
import {formRoutes} from '@/forms/routes';
import {MyScreen} from '@/home/my/MyScreen';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CommonSettingScreen} from './CommonSettingScreen';
import {DarkModeSettingScreen} from './DarkModeSettingScreen';
import {settingRoutes} from './routes';

const company = sampleCompany();
beforeEach(() => changeLanguage('en-US'));

const row = (name: RegExp) => screen.findByRole('button', {name});

const flip = () => fireEvent(screen.getByRole('switch'), 'valueChange');

/** What a restart of the app finds. */
const afterRestart = () => stored.customData.get(LoginDataServiceUtils.getUserUniqueId());

describe('on this phone', () => {
  const open = async () => {
    await logIn(company());
    renderScreen(<CommonSettingScreen />, [...formRoutes, ...settingRoutes]);
  };

  test('sounds and the map app are kept, each without touching the other', async () => {
    await open();
    const before = TLCustomDataService.customData;
    flip();
    expect(await screen.findByRole('switch', {checked: false})).toBeOnTheScreen();
    await press('button', 'Default Map');
    await press('checkbox', 'AMap');
    expect(await row(/^Default Map/)).toHaveTextContent(/AMap/);
    expect(await afterRestart()).toEqual({...before, playAudio: false, defaultMapType: 'AMap'});
  });

  test('a change that can’t be kept is told, and nothing changes', async () => {
    await open();
    const before = TLCustomDataService.customData;
    jest.spyOn(stored.customData, 'set').mockRejectedValueOnce(new Error('The phone is full'));
    flip();
    expect(await screen.findByText('The phone is full')).toBeOnTheScreen();
    expect(TLCustomDataService.customData).toBe(before);
  });

  test('another language shows at once; servers that know only one offer none', async () => {
    await open();
    await press('button', 'Language');
    await press('checkbox', '中文');
    expect(await row(/^语言/)).toHaveTextContent(/中文/);
    screen.unmount();
    company().changeServer({info: {beType: 'OLD'}});
    await open();
    expect(screen.getByRole('button', {name: '默认地图'})).toBeOnTheScreen();
    expect(screen.queryByRole('button', {name: /^(Language|语言)/})).toBeNull();
  });

  test('colours follow the system until the user chooses', async () => {
    renderScreen(<DarkModeSettingScreen />);
    expect(screen.queryByRole('checkbox')).toBeNull();
    flip();
    await press('checkbox', 'Dark Mode');
    expect(screen.getByRole('checkbox', {name: 'Dark Mode', checked: true})).toBeOnTheScreen();
    await waitFor(() => expect(TLThemeManager.theme.colorScheme).toBe('dark'));
    flip();
    await waitFor(() => expect(TLThemeManager.theme.colorScheme).not.toBe('dark'));
  });
});

describe('on the server', () => {
  const warehouse = () => row(/^Scan Warehouse/);

  test('a new default shows on the user’s page, also when the answer with the old one comes later', async () => {
    await logIn(company());
    const noDefaults = {envelope: {code: 200, data: []}, times: 4};
    const answer = company().hold({path: ServerEndpoints.TarselSettingListPage, ...noDefaults});
    renderScreen(<MyScreen />, settingRoutes);
    await press('button', 'Scan Warehouse');
    await press('checkbox', 'Suzhou Warehouse');
    await waitFor(async () => expect(await warehouse()).toHaveTextContent(/Suzhou Warehouse/));
    expect(company().requests(ServerEndpoints.TarselSettingSave)[0]?.body).toMatchObject({
      eventType: 'SCAN_CODE_WAREHOUSE',
      poId: 4,
    });
    answer();
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    expect(await warehouse()).toHaveTextContent(/Suzhou Warehouse/);

    await press('button', 'Scan Warehouse');
    await press('button', 'Clear Selection');
    await waitFor(async () => expect(await warehouse()).toHaveTextContent(/Not Set/));
  });

  test('a refused one keeps the tick where it was', async () => {
    await logIn(company());
    renderScreen(<MyScreen />, settingRoutes);
    await waitFor(async () => expect(await row(/^Output Person/)).toHaveTextContent(/陈建国/));
    await press('button', 'Output Person');
    company().addFault({path: ServerEndpoints.TarselSettingSave, envelope: {code: 500, msg: 'Not now'}});
    await press('button', 'Management');
    await press('checkbox', '林雪梅');
    expect(await screen.findByText('Not now')).toBeOnTheScreen();
    expect(screen.getByRole('checkbox', {name: '陈建国'})).toBeChecked();
    expect(screen.getByRole('checkbox', {name: '林雪梅'})).not.toBeChecked();
  });

  test('one that was set although the answer got lost shows on the user’s page', async () => {
    await logIn(company());
    renderScreen(<MyScreen />, settingRoutes);
    await press('button', 'Scan Warehouse');
    company().addFault({path: ServerEndpoints.TarselSettingSave, isCarriedOut: true, drop: true});
    await press('checkbox', 'Suzhou Warehouse');
    await press('button', 'OK');
    await press('button', 'Back');
    await waitFor(async () => expect(await warehouse()).toHaveTextContent(/Suzhou Warehouse/));
  });
});
