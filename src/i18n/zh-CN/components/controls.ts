import type {controlTextsEnUS} from '../../en-US/components/controls';
import type {Translation} from '../../TextKey';

/** Dialogs, sheets, the camera, and what a list or chart shows while it has no data. */
export const controlTextsZhCN: Translation<typeof controlTextsEnUS> = {
  'modal.confirm': '确定',
  'modal.cancel': '取消',

  'action_sheet_modal.confirm': '确定',
  'action_sheet_modal.cancel': '取消',

  'loading_modal.cancel': '取消',
  'loading_modal.confirm': '确定',
  'loading_modal.still_at_work': '之前提交的内容仍在处理中，不包含之后的修改。',

  'date_picker_modal.title': '选择日期',
  'date_picker_modal.cancel': '取消',
  'date_picker_modal.confirm': '确定',

  'section_header_date.please_input': '请输入',

  'section_header_time_interval.please_input': '请输入',
  'section_header_time_interval.confirm': '确定',
  'section_header_time_interval.separator': '~',

  no_data: '没有数据',

  'error_message.unknown_error': '未知错误！',

  'infinite_list.tap_to_load_more': '点击加载更多',

  'refresh_control.refresh_success': '刷新成功',

  'pie_chart.no_data': '没有数据',
  'pie_chart.loading': '正在加载...',
  'pie_chart.other': '其他',
  'pie_chart.display_mode.show_more': '显示更多信息',
  'pie_chart.display_mode.show_less': '显示更少信息',

  'action_sheet_modal_open_map_app.title': '选择地图',
  'action_sheet_modal_open_map_app.always_use_this_map': '总是使用该地图',
  'action_sheet_modal_open_map_app.baidu_map': '百度地图',
  'action_sheet_modal_open_map_app.amap': '高德地图',
  'action_sheet_modal_open_map_app.tencent_map': '腾讯地图',

  'scan_qr_code.error.no_permission': '没有相机权限',
  'scan_qr_code.error.refused': '轻触允许使用相机',
  'scan_qr_code.error.blocked': '请在设置中允许使用相机，然后返回',
  'scan_qr_code.error.no_camera': '没有可用的相机',
  'scan_qr_code.error.request_permission': '需要获取您的{{permission}}权限',
  'scan_qr_code.error.request_permission_purpose': '用于{{purpose}}',
  'scan_qr_code.torch.turn_on': '轻触打开闪关灯',
  'scan_qr_code.torch.turn_off': '轻触关闭闪关灯',
  'scan_qr_code.read_before': '这个码刚刚扫过。要再扫一次，请先把它移出画面片刻。',
  'scan_qr_code.manual_input': '无法识别？手工输入点这里',

  'image_picker_modal.take_photo': '拍照',
  'image_picker_modal.choose_from_gallery': '从手机相册选择',
  'image_picker_modal.permission_required': '需要获取您的{{permission}}权限',
  'image_picker_modal.permission_purpose': '用于{{purpose}}',
  'image_picker_modal.confirm': '确定',
  'image_picker_modal.cancel': '取消',
  'image_picker_modal.no_permission': '没有{{permission}}权限',
  'image_picker_modal.request_permission_fail': '请求{{permission}}权限失败',

  'log_modal.title': '系统日志',

  'draggable_list.move_up': '上移',
  'draggable_list.move_down': '下移',
};
