import type {serviceTextsEnUS} from '../../en-US/business/services';
import type {Translation} from '../../TextKey';

/** What the app says when login, start-up, uploads or requests go wrong, and why it asks for permissions. */
export const serviceTextsZhCN: Translation<typeof serviceTextsEnUS> = {
  'permission.name.camera': '相机',
  'permission.name.storage': '存储',
  'permission.purpose.camera': '拍照和扫码',
  'permission.purpose.storage': '保存照片',

  'http_service.no_connection': '无法连接服务器，请检查网络。',
  'http_service.answer_lost': '连接中断，服务器的答复不完整。',
  'http_service.login_changed': '当前登录已结束。',
  'http_service.request_timeout': '服务器响应超时。',

  'token_service.token_not_exist': '没有保存的登录信息。',

  'role_service.empty_roles_error': '当前帐号没有角色！',

  'custom_data.errors.service_not_initialized': '用户数据尚未初始化！',
  'custom_data.errors.storage_key_not_initialized': '用户数据尚未初始化！',

  'errors.cancelled': '已取消。',
  'errors.login_data_not_initialized': 'loginDataService未初始化！',
  'errors.photo_missing': '有照片无法拍摄或读取。',
  'errors.platform_not_supported': '只支持安卓和iOS！',
  'errors.unknown_error': '未知错误！',

  'login_data.modules_required': '当前帐号没有功能模块！',
  'login_data.permission_required': '登录信息缺少权限！',
  'login_data.roles_required': '当前帐号没有角色！',
  'login_data.server_info_required': '登录信息缺少服务器信息！',
  'login_data.tally_sets_required': '当前帐号没有账套！',
  'login_data.user_id_required': '登录信息缺少用户ID！',

  'login.errors.app_version_need_upgrade': '当前app版本过低，服务器需要{{version}}版本的app。',
  'login.errors.app_version_too_high': '当前app版本（{{version}}）高于服务器支持的版本。',
  'login.errors.no_permission': '当前帐号没有权限，请联系管理员！',
  'login.errors.no_roles': '当前帐号没有角色，请联系管理员！',
  'login.errors.no_tally_sets': '当前帐号没有账套，请联系管理员！',
  'login.errors.update_permission_fail': '更新权限失败：尚未登录！',
  'login.errors.version_incompatible': 'app版本（{{appVersion}}）与服务器版本（{{serverVersion}}）不兼容。',

  'app_startup.login_data_not_initialized': 'loadCoreServices():loginDataService未初始化！',

  'upload.app2_eval_url_missing': '服务器没有提供上传地址！',
  'upload.failed': '照片上传失败（HTTP {{status}}）。',
  'upload.server_info_missing': '缺少服务器信息，请重新登录后再上传！',

  'image_uploader.uploading_photo': '正在上传照片({{current}}/{{total}})...',
};
