import type {generalTextsEnUS} from '../../en-US/business/general';
import type {Translation} from '../../TextKey';

/** Texts that no one kind of document owns. */
export const generalTextsZhCN: Translation<typeof generalTextsEnUS> = {
  'examined_status.all': '不限审核',
  'examined_status.examined': '已审核',
  'examined_status.title': '审核状态',
  'examined_status.unexamined': '未审核',

  'quick_sort.title': '排序',

  'dropdown_menu.please_select': '请选择',

  'sort.adjustment_date': '调账日期',
  'sort.adjustment_unit': '往来单位',
  'sort.amount': '金额',
  'sort.bill_code': '单号',
  'sort.date': '日期',
  'sort.default': '默认',

  'common.all': '全部',
  'common.audit_time': '审核时间',
  'common.billing_tally_set': '开单账套',
  'common.create_time': '开单时间',
  'common.customer_name': '客户',
  'common.delete': '删除',
  'common.department': '部门',
  'common.manager': '经办人',
  'common.operations.cancel': '作废',
  'common.remark': '备注',
  'common.remarks': '备注',
  'common.sort.bill_code': '单号',
  'common.sort.customer': '客户',
  'common.sort.default': '默认',

  'language.english': 'English',
  'language.simplified_chinese': '简体中文',

  'units.billion': '亿',
  'units.million': '百万',
  'units.ten_thousand': '万',
  'units.thousand': '千',
  'units.yuan': '元',

  'date_utils.take_time': '{{hours}}小时',

  'map_utils.baidu_map': '百度地图',
  'map_utils.amap': '高德地图',
  'map_utils.tencent_map': '腾讯地图',
  'map_utils.coordinate': '位置',

  'registered_output.normal_mode': '常规模式',
  'registered_output.normal_mode_desc': '扫码后逐步登记产量',
  'registered_output.quick_mode': '快捷模式',
  'registered_output.quick_mode_desc': '扫码后点一下工序，即登记该工序的全部产量',
  'registered_output.multi_select_mode': '混合模式',
  'registered_output.multi_select_mode_desc': '选择多项后一起登记',

  'set_favorite_module.interest_module': '我的关注',
  'set_favorite_module.fast_app': '快捷应用',
  'set_favorite_module.dashboard': '数据看板',
  'set_favorite_module.common_app': '常用应用',

  'feedback_form.question_type': '问题类型',
  'feedback_form.interface': '界面',
  'feedback_form.function': '功能',
  'feedback_form.other': '其他',
  'feedback_form.contact_phone': '联系电话',
  'feedback_form.feedback_content': '反馈内容',
  'feedback_form.content_limit': '请输入反馈内容，不超过{{maxLength}}个字符',
  'feedback_form.image_attachments': '图片附件',

  'server_version.kalo': 'kalo ',
  'server_version.pemb': 'pemb ',
  'server_version.quornext': 'quornext ',
  'server_version.vey': 'vey ',
};
