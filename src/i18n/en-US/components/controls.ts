/** Dialogs, sheets, the camera, and what a list or chart shows while it has no data. */
export const controlTextsEnUS = {
  'modal.confirm': 'Confirm',
  'modal.cancel': 'Cancel',

  'action_sheet_modal.confirm': 'Confirm',
  'action_sheet_modal.cancel': 'Cancel',

  'loading_modal.cancel': 'Cancel',
  'loading_modal.confirm': 'OK',
  'loading_modal.still_at_work': 'Still busy with what you sent before. Later changes are not included.',

  'date_picker_modal.title': 'Choose a date',
  'date_picker_modal.cancel': 'Cancel',
  'date_picker_modal.confirm': 'Confirm',

  'section_header_date.please_input': 'Please Input',

  'section_header_time_interval.please_input': 'Please Input',
  'section_header_time_interval.confirm': 'Confirm',
  'section_header_time_interval.separator': '~',

  no_data: 'No Data',

  'error_message.unknown_error': 'Unknown error!',

  'infinite_list.tap_to_load_more': 'Tap to load more',

  'refresh_control.refresh_success': 'Refresh Successful',

  'pie_chart.no_data': 'No Data',
  'pie_chart.loading': 'Loading...',
  'pie_chart.other': 'Other',
  'pie_chart.display_mode.show_more': 'Show More Information',
  'pie_chart.display_mode.show_less': 'Show Less Information',

  'action_sheet_modal_open_map_app.title': 'Choose a map',
  'action_sheet_modal_open_map_app.always_use_this_map': 'Always use this map',
  'action_sheet_modal_open_map_app.baidu_map': 'Baidu Map',
  'action_sheet_modal_open_map_app.amap': 'AMap',
  'action_sheet_modal_open_map_app.tencent_map': 'Tencent Map',

  'scan_qr_code.error.no_permission': 'No Camera Permission',
  'scan_qr_code.error.refused': 'Tap to Allow It',
  'scan_qr_code.error.blocked': 'Allow the camera in the settings, then come back',
  'scan_qr_code.error.no_camera': 'No Available Camera',
  'scan_qr_code.error.request_permission': 'Need to get your {{permission}} permission',
  'scan_qr_code.error.request_permission_purpose': 'For {{purpose}}',
  'scan_qr_code.torch.turn_on': 'Tap to Turn on Flashlight',
  'scan_qr_code.torch.turn_off': 'Tap to Turn off Flashlight',
  'scan_qr_code.read_before':
    'This code has just been read. To read it again, take it out of the picture for a moment.',
  'scan_qr_code.manual_input': 'Cannot Identify? Tap to Input Manually',

  'image_picker_modal.take_photo': 'Take Photo',
  'image_picker_modal.choose_from_gallery': 'Choose from Gallery',
  'image_picker_modal.permission_required': 'Need to get your {{permission}} permission',
  'image_picker_modal.permission_purpose': 'For {{purpose}}',
  'image_picker_modal.confirm': 'Confirm',
  'image_picker_modal.cancel': 'Cancel',
  'image_picker_modal.no_permission': 'No {{permission}} permission',
  'image_picker_modal.request_permission_fail': 'Request {{permission}} permission failed',

  'log_modal.title': 'System Log',

  'draggable_list.move_up': 'Move Up',
  'draggable_list.move_down': 'Move Down',
} as const;
