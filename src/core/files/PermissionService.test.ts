import {PermissionsAndroid, Platform, type PermissionStatus} from 'react-native';
import {PermissionService, type PermissionKind} from './PermissionService';

const [granted, denied, never] = ['granted', 'denied', 'never_ask_again'] as const;

test.each<[PermissionKind, number, string[], PermissionStatus[], string]>([
  ['camera', 34, ['CAMERA'], [granted], 'granted'],
  ['storage', 30, [], [], 'granted'],
  ['storage', 29, ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'], [granted, denied], 'denied'],
  ['storage', 29, ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'], [never, denied], 'blocked'],
])('Android asks %s at level %i for %j; %j means %s', async (kind, level, asked, answers, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  const names = asked.map((name) => `android.permission.${name}`);
  const answer = Object.fromEntries(names.map((name, index) => [name, answers[index]]));
  const request = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue(answer as never);
  jest
    .spyOn(PermissionsAndroid, 'check')
    .mockImplementation(async (permission) => answer[permission] === 'granted');
  expect(await PermissionService.request(kind)).toBe(expected);
  expect(request).toHaveBeenCalledWith(names);
  // Android tells of a permission that is missing, but not whether it may be asked for.
  expect(await PermissionService.check(kind)).toBe(expected === 'granted' ? 'granted' : 'denied');
  jest.restoreAllMocks();
});

test.each([
  ['ios', {granted: true, accessPrivileges: 'limited'}, 'limited'],
  ['ios', {granted: false, canAskAgain: true}, 'denied'],
  ['ios', {granted: false, canAskAgain: false}, 'blocked'],
  ['windows', {granted: true}, 'unavailable'],
] as const)('%s: %j means %s', async (system, answer, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  picker.getMediaLibraryPermissionsAsync.mockResolvedValue(answer);
  expect(await PermissionService.check('storage')).toBe(expected);
  jest.restoreAllMocks();
});

const picker = jest.requireMock<Record<string, jest.Mock>>('expo-image-picker') as {
  getMediaLibraryPermissionsAsync: jest.Mock;
};
jest.mock('expo-image-picker', () => ({getMediaLibraryPermissionsAsync: jest.fn()}));
