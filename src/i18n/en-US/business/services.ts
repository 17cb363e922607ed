/** What the app says when login, start-up, uploads or requests go wrong, and why it asks for permissions. */
export const serviceTextsEnUS = {
  'permission.name.camera': 'camera',
  'permission.name.storage': 'storage',
  'permission.purpose.camera': 'taking photos and scanning codes',
  'permission.purpose.storage': 'saving photos',

  'http_service.no_connection': 'No connection to the server. Please check the network.',
  'http_service.answer_lost': 'The connection broke off before the whole answer was there.',
  'http_service.login_changed': 'This login has ended.',
  'http_service.request_timeout': 'The server took too long to answer.',

  'token_service.token_not_exist': 'No login is stored.',

  'role_service.empty_roles_error': 'This account has no roles.',

  'custom_data.errors.service_not_initialized': 'The user settings are not loaded yet.',
  'custom_data.errors.storage_key_not_initialized': 'The user settings are not loaded yet.',

  'errors.cancelled': 'Cancelled.',
  'errors.login_data_not_initialized': 'There is no login yet.',
  'errors.photo_missing': 'A photo could not be taken or read.',
  'errors.platform_not_supported': 'Only Android and iOS are supported!',
  'errors.unknown_error': 'Unknown error!',

  'login_data.modules_required': 'This account has no function modules.',
  'login_data.permission_required': 'The login answer holds no permissions.',
  'login_data.roles_required': 'This account has no roles.',
  'login_data.server_info_required': 'The login answer names no server.',
  'login_data.tally_sets_required': 'This account has no account sets.',
  'login_data.user_id_required': 'The login answer names no user.',

  'login.errors.app_version_need_upgrade': 'The server needs a newer app: version {{version}}.',
  'login.errors.app_version_too_high': 'This app ({{version}}) is newer than the server supports.',
  'login.errors.no_permission': 'This account has no permissions. Please contact your administrator.',
  'login.errors.no_roles': 'This account has no roles. Please contact your administrator.',
  'login.errors.no_tally_sets': 'This account has no account sets. Please contact your administrator.',
  'login.errors.update_permission_fail': 'Permissions could not be updated: there is no login.',
  'login.errors.version_incompatible':
    'App version {{appVersion}} does not match server version {{serverVersion}}.',

  'app_startup.login_data_not_initialized': 'The app could not start: there is no login data.',

  'upload.app2_eval_url_missing': 'The server offers no address for uploads.',
  'upload.failed': 'The photo could not be uploaded (HTTP {{status}}).',
  'upload.server_info_missing': 'Please log in again before you upload.',

  'image_uploader.uploading_photo': 'Uploading photo ({{current}}/{{total}})...',
} as const;
