import {Appearance, AppState} from 'react-native';
import {plainStore} from '@/core/state/plainStore';
import {StorageKeys} from '@/core/state/StorageKeys';
import {darkColors, lightColors} from './themeColors';
import {ThemeManager} from './TLThemeManager';

type Scheme = 'light' | 'dark' | 'unspecified';

/** A freshly started manager on a phone with this appearance, and how often it has announced a change since. */
async function start(system: Scheme, stored: {follow?: string; custom?: string} = {}) {
  let announceSystemChange = () => {};
  let announceAppState = (_state: string) => {};
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => system);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    announceSystemChange = () => listener({colorScheme: system});
    return {remove: () => {}} as ReturnType<typeof Appearance.addChangeListener>;
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    announceAppState = listener as typeof announceAppState;
    return {remove: () => {}} as ReturnType<typeof AppState.addEventListener>;
  });
  await plainStore.set(StorageKeys.isFollowSystemColorScheme, stored.follow ?? '');
  await plainStore.set(StorageKeys.customColorScheme, stored.custom ?? '');
  const manager = new ThemeManager();
  await new Promise(setImmediate);
  const changed = jest.fn();
  manager.addListener('changed', changed);
  return {
    manager,
    changed,
    setSystem: (next: Scheme) => {
      system = next;
      announceSystemChange();
    },
    setAppState: (state: 'active' | 'background') => {
      AppState.currentState = state;
      announceAppState(state);
    },
  };
}

test.each([
  ['follows a dark phone when nothing is stored', 'dark', {}, 'dark'],
  ['is light when the phone has no preference', 'unspecified', {custom: 'dark'}, undefined],
  ['keeps to the dark scheme that the user fixed', 'light', {follow: 'false', custom: 'dark'}, 'dark'],
  ['keeps to the light scheme that the user fixed', 'dark', {follow: 'false', custom: 'light'}, 'light'],
  ['follows the phone when the stored text is damaged', 'light', {follow: 'FALSE', custom: 'dark'}, 'light'],
] as const)('%s', async (_, system, stored, expected) => {
  const {manager} = await start(system, stored);
  expect(manager.currentColorScheme).toBe(expected);
  expect(manager.colors).toBe(expected === 'dark' ? darkColors : lightColors);
});

test('a change of the phone in the background counts at the return', async () => {
  const {manager, changed, setSystem, setAppState} = await start('light');
  setAppState('background');
  setSystem('dark');
  expect(manager.colors).toBe(lightColors);
  setAppState('active');
  expect(manager.theme).toMatchObject({colors: darkColors, colorScheme: 'dark'});
  setSystem('light');
  expect(manager.colors).toBe(lightColors);
  expect(changed).toHaveBeenCalledTimes(2);
});

test("choosing what already shows announces nothing; a choice that can't be stored changes nothing", async () => {
  const {manager, changed} = await start('dark');
  await manager.setCustomColorScheme('dark');
  await manager.setIsFollowSystemColorScheme(false);
  expect(changed).not.toHaveBeenCalled();
  jest.spyOn(plainStore, 'set').mockRejectedValueOnce(new Error('full'));
  await expect(manager.setCustomColorScheme('light')).rejects.toThrow('full');
  expect(manager.customColorScheme).toBe('dark');
  expect(manager.colors).toBe(darkColors);
});
