import {Platform} from 'react-native';
import {PermissionService, type PermissionKind, type PermissionStatus} from '@/core/files/PermissionService';
import {t} from '@/i18n/translate';

/** Ends once the app may use the camera or the album, and fails with the reason why it may not. */
export async function getPermission(source: PermissionKind, explain: () => Promise<void>) {
  const status = await PermissionService.check(source);
  if (isAllowed(status)) return;
  const permission = PermissionService.getName(source);
  if (status !== 'denied') throw new Error(t('components:image_picker_modal.no_permission', {permission}));
  if (Platform.OS !== 'ios') await explain(); // on iOS the system's own question tells the purpose
  if (isAllowed(await PermissionService.request(source))) return;
  throw new Error(t('components:image_picker_modal.request_permission_fail', {permission}));
}

const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited';
