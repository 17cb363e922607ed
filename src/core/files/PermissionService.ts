import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
} from 'expo-image-picker';
import {PermissionsAndroid, Platform, type Permission} from 'react-native';
import {t} from '@/i18n/translate';

/** "storage" is for saving to the album. What users choose from it needs no permission. */
export type PermissionKind = 'camera' | 'storage';

/** "denied" may still be asked for, "blocked" only the phone's settings can change. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

type Action = 'check' | 'request';

const androidPermissions: Record<PermissionKind, () => Permission[]> = {
  camera: () => ['android.permission.CAMERA'],
  // From Android 11 on an app may save to the album without one.
  storage: () =>
    Number(Platform.Version) < 30
      ? ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.WRITE_EXTERNAL_STORAGE']
      : [],
};

const pickerPermissions: Record<
  PermissionKind,
  Record<Action, () => Promise<MediaLibraryPermissionResponse>>
> = {
  camera: {check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync},
  storage: {
    check: () => getMediaLibraryPermissionsAsync(),
    request: () => requestMediaLibraryPermissionsAsync(),
  },
};

/** Asks the phone what the app may do. Screens take "granted" and "limited" as a yes. */
export class PermissionService {
  static check = (kind: PermissionKind) => ask(kind, 'check');
  static request = (kind: PermissionKind) => ask(kind, 'request');

  static getName = (kind: PermissionKind) => t(`business:permission.name.${kind}`);
  static getPurpose = (kind: PermissionKind) => t(`business:permission.purpose.${kind}`);
}

async function ask(kind: PermissionKind, action: Action): Promise<PermissionStatus> {
  if (Platform.OS === 'android') return askAndroid(androidPermissions[kind](), action);
  // A browser grants at once: it asks by itself when the user chooses a file.
  if (Platform.OS !== 'ios' && Platform.OS !== 'web') return 'unavailable';
  const {granted, canAskAgain, accessPrivileges} = await pickerPermissions[kind][action]();
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Of several permissions the first one that is missing speaks for all. */
async function askAndroid(permissions: Permission[], action: Action): Promise<PermissionStatus> {
  if (action === 'check') {
    const answers = await Promise.all(permissions.map((one) => PermissionsAndroid.check(one)));
    return answers.every(Boolean) ? 'granted' : 'denied';
  }
  const answers = await PermissionsAndroid.requestMultiple(permissions);
  const missing = permissions.map((one) => answers[one]).find((answer) => answer !== 'granted');
  if (!missing) return 'granted';
  return missing === 'never_ask_again' ? 'blocked' : 'denied';
}
