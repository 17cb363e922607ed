import type {loginTextsEnUS} from '../../en-US/components/login';
import type {Translation} from '../../TextKey';

/** The login form, the server it talks to, and the agreement to the privacy policy. */
export const loginTextsZhCN: Translation<typeof loginTextsEnUS> = {
  'form_view.login_checkboxes.remember_account': '记住帐号和密码',
  'form_view.login_checkboxes.agree': '同意',
  'form_view.login_checkboxes.privacy_policy': '《隐私政策》',
  'form_view.paste_server_info.placeholder':
    '服务器地址可以从电脑端浏览器地址栏复制过来，粘贴到这里。例如：http://192.168.1.100:8080或者https://erp.example.com:8443',
  'form_view.paste_server_info.paste_and_parse': '粘贴并识别服务器地址',
  'form_view.paste_server_info.clear': '清空',
  'form_view.paste_server_info.parse': '识别',
  'form_view.show_password': '显示密码',

  'form_view_header_login.server_settings': '服务器设置',
  'form_view_header_login.privacy_policy.error_title': '请勾选同意《隐私政策》！',
  'form_view_header_login.privacy_policy.error_message': '您需要勾选同意《隐私政策》，才能设置服务器',

  'form_view_footer_login.forgot_password': '忘记密码？',
  'form_view_footer_login.forgot_password_modal_title': '忘记密码',
  'form_view_footer_login.forgot_password_modal_content':
    '请联系公司管理员，按以下步骤设置新密码：\n1、点击菜单【系统管理】，找到【用户权限】\n2、找到需要修改密码的账号\n3、点击"编辑"，输入新密码',
  'form_view_footer_login.privacy_policy_required': '请勾选同意《隐私政策》！',
  'form_view_footer_login.privacy_policy_required_desc': '您需要勾选同意《隐私政策》，才能联系客服',

  'form_view_footer.history': '历史记录',
  'form_view_footer.delete': '删除',
  'form_view_footer.deleting': '正在删除...',
  'form_view_footer.delete_failed': '删除失败！',
  'form_view_footer.delete_confirm_title': '删除该记录？',
  'form_view_footer.delete_confirm_message': '您将删除服务器{{host}}:{{port}}',

  'privacy_agreement_modal.title': '隐私政策',
  'privacy_agreement_modal.read_full_policy': '请阅读完整的',
  'privacy_agreement_modal.policy_link': '《隐私政策》',
  'privacy_agreement_modal.understand_details': '了解详细内容。',
  'privacy_agreement_modal.disagree': '不同意',
  'privacy_agreement_modal.agree_and_continue': '同意并继续',
};
