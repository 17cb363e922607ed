import type {ComponentsDictionaryEnUS} from '../en-US/components';
import type {Translation} from '../TextKey';
import {roleSummaryTextsZhCN} from './components/roleSummaries';
import {homeBoardTextsZhCN} from './components/homeBoards';
import {listCardTextsZhCN} from './components/listCards';
import {scanResultTextsZhCN} from './components/scanResults';
import {outputRegistrationModeTextsZhCN} from './components/outputRegistrationModes';
import {deliveryRouteTextsZhCN} from './components/deliveryRoutes';
import {productionCardTextsZhCN} from './components/productionCards';
import {orderAndCustomerCardTextsZhCN} from './components/orderAndCustomerCards';
import {deliveryAndInstallationCardTextsZhCN} from './components/deliveryAndInstallationCards';
import {stockAndPurchaseCardTextsZhCN} from './components/stockAndPurchaseCards';
import {financeCardTextsZhCN} from './components/financeCards';
import {formItemTextsZhCN} from './components/formItems';

export const ComponentsDictionaryZhCN: Translation<typeof ComponentsDictionaryEnUS> = {
  'form_view.login_checkboxes.remember_account': '记住帐号和密码',
  'form_view.login_checkboxes.agree': '同意',
  'form_view.login_checkboxes.privacy_policy': '《隐私政策》',
  'form_view.show_password': '显示密码',
  'form_view.paste_server_info.placeholder':
    '服务器地址可以从电脑端浏览器地址栏复制过来，粘贴到这里。例如：http://192.168.1.100:8080或者https://erp.example.com:8443',
  'form_view.paste_server_info.paste_and_parse': '粘贴并识别服务器地址',
  'form_view.paste_server_info.clear': '清空',
  'form_view.paste_server_info.parse': '识别',
  'form_view.item_specification.width': '宽',
  'form_view.item_specification.height': '高',
  'form_view.base.heading_switch.none': '无',
  'form_view.text_input_area.placeholder': '请输入',
  'form_view.image_add_button.camera': '拍照',
  'form_view.image_add_button.album': '相册',
  'form_view.customer_label.please_select': '请选择',
  'form_view.customer_bank.please_edit': '请编辑',
  'form_view.contact_picker.please_input': '请输入',
  'form_view.item_staffer.placeholder': '请选择',
  'form_view.requirer.please_select': '请选择',
  'form_view.date_item.please_select': '请选择',
  'form_view.date_item.none': '无',
  'form_view.date_item.completion_time': '完成时间：',
  'form_view.number_range.min_amount': '最小值',
  'form_view.number_range.max_amount': '最大值',
  'form_view.inner_busi.none': '无',
  'form_view.please_input': '请输入',
  'form_view.not_editable': '不允许编辑',
  'form_view.scan_qr_code': '识别二维码内容',
  'form_view.no_heading': '无标题',
  'form_item.choose': '选择',
  'form_item.clear': '清除',
  'form_item.edit': '编辑',
  'form_item.scan': '扫描',
  'form_item.required': '必填',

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

  'form_view_submit_button.submit': '提交',

  'form_view_submit_button_filter.reset': '重置',
  'form_view_submit_button_filter.submit': '确定',

  'form_item_list_item_heading.none': '无',

  'form.empty_value': '无',

  'form_picker.please_select': '请选择',
  'form_picker.not_editable': '不允许编辑',
  'form_picker.manual_input': '手工输入',
  'form_picker.material': '材质',

  'form_view_item_address.placeholder': '请输入',
  'form_view_item_address.address_picker_title': '地址',

  'form_view_item_staffer_and_ratio.please_select': '请选择',

  'form_view_item_images.no_images': '没有图片',

  'form_item_list_item_images.no_images': '无',

  'time_interval.start_time': '开始时间',
  'time_interval.end_time': '结束时间',

  'action_sheet_modal.confirm': '确定',
  'action_sheet_modal.cancel': '取消',

  'loading_modal.cancel': '取消',
  'loading_modal.confirm': '确定',

  'modal.confirm': '确定',
  'modal.cancel': '取消',

  'date_picker_modal.title': '选择日期',
  'date_picker_modal.cancel': '取消',
  'date_picker_modal.confirm': '确定',

  'section_header_date.please_input': '请输入',

  'section_header_time_interval.please_input': '请输入',
  'section_header_time_interval.confirm': '确定',
  'section_header_time_interval.separator': '~',

  'bottom_toolbar.selected': '已选择：',
  'bottom_toolbar.confirm': '确定',
  'bottom_toolbar.skip': '跳过',

  'text_input.clear': '清除',
  'text_input.search': '搜索',

  'navigation_bar.back': '返回',
  'navigation_bar.close': '关闭',

  'error_message.unknown_error': '未知错误！',

  'infinite_list.tap_to_load_more': '点击加载更多',

  'refresh_control.refresh_success': '刷新成功',

  no_data: '没有数据',
  loading: '加载中',

  'page_control.page': '第{{page}}页，共{{count}}页',

  'screen_loading_view.retry': '重试',

  'action_sheet_modal_open_map_app.title': '选择地图',
  'action_sheet_modal_open_map_app.always_use_this_map': '总是使用该地图',
  'action_sheet_modal_open_map_app.baidu_map': '百度地图',
  'action_sheet_modal_open_map_app.amap': '高德地图',
  'action_sheet_modal_open_map_app.tencent_map': '腾讯地图',

  'image_picker_modal.take_photo': '拍照',
  'image_picker_modal.choose_from_gallery': '从手机相册选择',
  'image_picker_modal.permission_required': '需要获取您的{{permission}}权限',
  'image_picker_modal.permission_purpose': '用于{{purpose}}',
  'image_picker_modal.confirm': '确定',
  'image_picker_modal.cancel': '取消',
  'image_picker_modal.no_permission': '没有{{permission}}权限',
  'image_picker_modal.request_permission_fail': '请求{{permission}}权限失败',

  'privacy_agreement_modal.title': '隐私政策',
  'privacy_agreement_modal.read_full_policy': '请阅读完整的',
  'privacy_agreement_modal.policy_link': '《隐私政策》',
  'privacy_agreement_modal.understand_details': '了解详细内容。',
  'privacy_agreement_modal.disagree': '不同意',
  'privacy_agreement_modal.agree_and_continue': '同意并继续',

  'my_screen_header.edit_user': '编辑用户信息',

  ...roleSummaryTextsZhCN,
  ...homeBoardTextsZhCN,
  ...listCardTextsZhCN,
  ...scanResultTextsZhCN,
  ...outputRegistrationModeTextsZhCN,
  ...deliveryRouteTextsZhCN,
  ...productionCardTextsZhCN,
  ...orderAndCustomerCardTextsZhCN,
  ...deliveryAndInstallationCardTextsZhCN,
  ...stockAndPurchaseCardTextsZhCN,
  ...financeCardTextsZhCN,
  ...formItemTextsZhCN,
};
