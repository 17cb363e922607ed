/** Texts that no one kind of document owns. */
export const generalTextsEnUS = {
  'examined_status.all': 'Unlimited',
  'examined_status.examined': 'Examined',
  'examined_status.title': 'Examination Status',
  'examined_status.unexamined': 'Not Examined',

  'quick_sort.title': 'Sort',

  'dropdown_menu.please_select': 'Please select',

  'sort.adjustment_date': 'Adjustment Date',
  'sort.adjustment_unit': 'Adjustment Unit',
  'sort.amount': 'Amount',
  'sort.bill_code': 'Order No.',
  'sort.date': 'Date',
  'sort.default': 'Default',

  'common.all': 'All',
  'common.audit_time': 'Examination Time',
  'common.billing_tally_set': 'Billing Account Set',
  'common.create_time': 'Creation Time',
  'common.customer_name': 'Customer',
  'common.delete': 'Delete',
  'common.department': 'Department',
  'common.manager': 'Handler',
  'common.operations.cancel': 'Void',
  'common.remark': 'Remarks',
  'common.remarks': 'Remarks',
  'common.sort.bill_code': 'Order No.',
  'common.sort.customer': 'Customer',
  'common.sort.default': 'Default',

  'language.english': 'English',
  'language.simplified_chinese': '简体中文',

  'units.billion': 'B',
  'units.million': 'M',
  'units.ten_thousand': '×10K',
  'units.thousand': 'K',
  'units.yuan': '',

  'date_utils.take_time': '{{hours}} hours',

  'map_utils.baidu_map': 'Baidu Map',
  'map_utils.amap': 'AMap',
  'map_utils.tencent_map': 'Tencent Map',
  'map_utils.coordinate': 'Location',

  'registered_output.normal_mode': 'Normal mode',
  'registered_output.normal_mode_desc': 'Scan an order and register its output step by step',
  'registered_output.quick_mode': 'Quick mode',
  'registered_output.quick_mode_desc': 'Scan an order, then tap a process to register all of its output',
  'registered_output.multi_select_mode': 'Multi-select mode',
  'registered_output.multi_select_mode_desc': 'Choose several items and register them together',

  'set_favorite_module.interest_module': 'Followed Lists',
  'set_favorite_module.fast_app': 'Quick Apps',
  'set_favorite_module.dashboard': 'Dashboard',
  'set_favorite_module.common_app': 'Favorites',

  'feedback_form.question_type': 'Type',
  'feedback_form.interface': 'Interface',
  'feedback_form.function': 'Function',
  'feedback_form.other': 'Other',
  'feedback_form.contact_phone': 'Contact Phone',
  'feedback_form.feedback_content': 'Feedback',
  'feedback_form.content_limit': 'Up to {{maxLength}} characters',
  'feedback_form.image_attachments': 'Photos',

  'server_version.kalo': 'kalo ',
  'server_version.pemb': 'pemb ',
  'server_version.quornext': 'quornext ',
  'server_version.vey': 'vey ',
} as const;
