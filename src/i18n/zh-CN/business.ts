import type {BusinessDictionaryEnUS} from '../en-US/business';
import type {Translation} from '../TextKey';

export const BusinessDictionaryZhCN: Translation<typeof BusinessDictionaryEnUS> = {
  'http_service.request_timeout': '请求超时，请重试。',
  'token_service.token_not_exist': '没有保存的登录信息。',
  'errors.unknown_error': '未知错误！',
  'errors.login_data_not_initialized': '尚未登录。',
  'units.billion': '亿',
  'units.ten_thousand': '万',
  'units.thousand': '千',
  'units.yuan': '元',
  'http_service.no_connection': '无法连接服务器，请检查网络。',
  'http_service.login_changed': '当前登录已结束。',
  'custom_data.errors.storage_key_not_initialized': '用户数据尚未初始化！',
  'login_data.user_id_required': '登录信息缺少用户ID！',
  'login_data.server_info_required': '登录信息缺少服务器信息！',
  'login_data.permission_required': '登录信息缺少权限！',
  'login_data.modules_required': '当前帐号没有功能模块！',
  'login_data.roles_required': '当前帐号没有角色！',
  'login_data.tally_sets_required': '当前帐号没有账套！',
  'role_service.empty_roles_error': '当前帐号没有角色！',
  'registered_output.normal_mode': '常规模式',
  'registered_output.normal_mode_desc': '扫码后逐步登记产量',
  'registered_output.quick_mode': '快捷模式',
  'registered_output.quick_mode_desc': '扫码后一次登记全部产量',
  'registered_output.multi_select_mode': '混合模式',
  'registered_output.multi_select_mode_desc': '选择多项后一起登记',
};
