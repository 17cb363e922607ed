import {act, screen, waitFor} from '@testing-library/react-native';
import {State, type PanGesture} from 'react-native-gesture-handler';
import {fireGestureHandler, getByGestureTestId} from 'react-native-gesture-handler/jest-utils';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {stored} from '@/core/state/stored';
import {TLRoleService} from '@/core/state/TLRoleService';
import {TLButton} from '@/ui/buttons/TLButton';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {EditHomeScreen} from './EditHomeScreen';
import {settingRoutes} from './routes';

const company = sampleCompany();

function Opener() {
  const navigation = useAppNavigation();
  const open = () => navigation.navigate('SetFavoriteModule', {type: 'WorkBenchFastApp'});
  return <TLButton title="Open" onPress={open} />;
}

/** The names at the left (not chosen) or at the right. */
const modules = (checked: boolean) =>
  screen
    .queryAllByRole('checkbox', {checked})
    .map((row) => row.findByProps({numberOfLines: 3}).props.children);

/** A long press on one row of the right side, carried on over others. */
const drag = (from: number, rows: number) => {
  const rowHeight = 96; // the test's phone shows texts at twice their size
  const finger = {y: (from + 0.5) * rowHeight, translationY: 0};
  act(() =>
    fireGestureHandler<PanGesture>(getByGestureTestId('drag'), [
      {state: State.BEGAN, ...finger},
      {state: State.ACTIVE, ...finger},
      {state: State.ACTIVE, ...finger, translationY: rows * rowHeight},
      {state: State.END, ...finger, translationY: rows * rowHeight},
    ]),
  );
};

test('modules of the workbench are added, dropped into their own group again and put in order', async () => {
  await logIn(company(), 'production');
  renderScreen(<Opener />, settingRoutes);
  await press('button', 'Open');
  for (const name of ['Auto Task Assignment', 'My Tasks', 'My Expense Vouchers'])
    await press('checkbox', name);
  await press('checkbox', 'Auto Task Assignment');
  expect(modules(false).slice(3, 7)).toEqual([
    'My Material Requisition',
    'Workshop Material Review', // the last of its group until now
    'Auto Task Assignment',
    'Workshop Material Request',
  ]);
  await press('checkbox', 'Auto Task Assignment');

  expect(modules(true)).toEqual(['My Tasks', 'My Expense Vouchers', 'Auto Task Assignment']);
  drag(2, -2);
  expect(modules(true)).toEqual(['Auto Task Assignment', 'My Tasks', 'My Expense Vouchers']);
  drag(0, 1);
  await press('button', 'Save');
  await waitFor(async () =>
    expect(await stored.workbenchFavoriteModule.get(LoginDataServiceUtils.getUserUniqueId())).toEqual([
      'WDRW',
      'RWGL',
      'WDFYD',
    ]),
  );
});

test('a row of the home screen may be empty, also after a restart', async () => {
  await logIn(company(), 'warehouse');
  renderScreen(<EditHomeScreen />, settingRoutes);
  await press('button', 'Followed Lists');
  expect(screen.getByText('No apps to choose from')).toBeOnTheScreen();
  for (const name of modules(true)) await press('checkbox', name);
  await press('button', 'Save');
  await waitFor(() =>
    expect(screen.getByRole('button', {name: /^Followed Lists/})).toHaveTextContent(/Not Set$/),
  );
  const roleCode = TLRoleService.activeRole?.code ?? '';
  expect(await stored.homeInterestModule.get(LoginDataServiceUtils.getUserUniqueId(), roleCode)).toEqual([]);
});
