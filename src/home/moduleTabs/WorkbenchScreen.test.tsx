import {act, screen, userEvent} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';
import type {ModuleRecord} from '@/core/state/LoginData';
import {Localization} from '@/i18n/Localization';
import {TLModuleService} from '@/modules/TLModuleService';
import {TLWorkBenchFavoriteModuleService} from '@/modules/TLWorkBenchFavoriteModuleService';
import {TLWorkBenchModuleService} from '@/modules/TLWorkBenchModuleService';
import {renderScreen} from '../../../tests/renderScreen';
import {WorkbenchScreen} from './WorkbenchScreen';

const record = (code: string, id: number, pid: number, groupId = 2) =>
  ({id, pid, code, groupId, roleCode: 'LB'}) as ModuleRecord;

TLModuleService.load(
  [
    record('KHYW', 1, -1),
    record('WDKH', 2, 1),
    record('WDYWD', 3, 1),
    record('QTGL', 4, -1),
    record('WDRW', 5, 4),
    record('SMWG', 6, 0, 5), // of another tab
  ],
  [],
);
const {modules} = TLModuleService;
TLWorkBenchModuleService.load(modules);

const names = (role: 'heading' | 'button') =>
  screen.queryAllByRole(role).map((found) => found.props.accessibilityLabel ?? text(found));
/** What a screen reader says: it passes over the icons. */
const text = ({props, children}: ReactTestInstance): string =>
  props['aria-hidden']
    ? ''
    : children.map((child) => (typeof child === 'string' ? child : text(child))).join('');

test('shows the favourites before all groups, and follows a new choice', async () => {
  renderScreen(<WorkbenchScreen />);
  expect(names('heading')).toEqual(['Favorites', 'Customer Business', 'Others']);
  expect(names('button')).toEqual(['Choose Favorites', 'My Customers', 'My Business Orders', 'My Tasks']);
  const favorites = modules.filter(({code}) => code === 'WDRW' || code === 'SMWG');
  await act(() => TLWorkBenchFavoriteModuleService.setFavoriteModules('user', favorites));
  expect(names('button').slice(0, 3)).toEqual(['My Tasks', 'Scan Completion', 'Choose Favorites']);
});

test('searches the names as they show, in the groups alone', async () => {
  renderScreen(<WorkbenchScreen />);
  const search = async (searched: string) => {
    const box = screen.getByPlaceholderText(/Search apps|搜索应用/);
    await userEvent.clear(box);
    await userEvent.type(box, searched);
    return names('button').filter((name) => !/Clear|清/.test(name));
  };
  expect(await search(' My Tasks ')).toEqual(['My Tasks']);
  expect(names('heading')).toEqual(['Others']);
  expect(await search('tasks')).toEqual([]);
  expect(await search('  ')).toContain('Choose Favorites');
  act(() => void (Localization.language = 'zh-CN'));
  expect(await search('业务单')).toEqual(['我的业务单']);
  act(() => void (Localization.language = 'en-US'));
});
