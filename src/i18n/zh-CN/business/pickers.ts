import type {pickerTextsEnUS} from '../../en-US/business/pickers';
import type {Translation} from '../../TextKey';

/**
 * What pickers and date fields offer, and how they name and search it.
 *
 * A picker remembers its choices under its name, so the names must differ from each other.
 */
export const pickerTextsZhCN: Translation<typeof pickerTextsEnUS> = {
  'picker.fee_type.placeholder': '费用类型',
  'picker.make_type_placeholder': '项目类型',
  'picker.price_handbook.name': '价格手册',
  'picker.price_handbook.search_placeholder': '价格手册名称',
  'picker.work_center.no_auth_error': '你没有被授权查看任何一个工作中心！请联系管理员授权',
  'picker.work_center.placeholder': '工作中心名称',

  'price_type.amount': '成品',
  'price_type.area': '面积',
  'price_type.finished_product': '成品',
  'price_type.length_circumference': '周长',
  'price_type.length_height': '长度(高)',
  'price_type.length_long': '长度(长边)',
  'price_type.length_main': '长度(长边)',
  'price_type.length_width': '长度(宽)',
  'price_type.perimeter': '周长',

  'requirer_type.client': '客户',
  'requirer_type.cooperator': '外协商',
  'requirer_type.department': '部门',
  'requirer_type.provider': '供应商',
  'requirer_type.storehouse': '仓库',
  'requirer_type.work_center': '工作中心',

  'work_center.name_placeholder': '工作中心名称',
  'work_center.select': '选择工作中心',
  'work_center.title': '工作中心',

  'unit_picker.placeholder': '计量单位名称',
  'unit_picker.title': '计量单位',

  'storehouse_authorized_picker.placeholder': '仓库名',
  'storehouse_authorized_picker.title': '授权仓库选择器',

  'ladi_type_picker.title': '物流类型选择器',
  'ladi_type_picker.types.delivery': '送货',
  'ladi_type_picker.types.express': '快递',
  'ladi_type_picker.types.installation': '安装',
  'ladi_type_picker.types.jd': '京东',
  'ladi_type_picker.types.jtexpress': '极兔',
  'ladi_type_picker.types.logistics': '物流',
  'ladi_type_picker.types.self_pickup': '自提',

  'delivery_area.placeholder': '区域名称',

  'product_picker.search_placeholder': '材料名称',

  'warehouse.name_placeholder': '仓库名',

  'date_flags.last_180_days': '近180天',
  'date_flags.last_30_days': '近30天',
  'date_flags.last_360_days': '近360天',
  'date_flags.last_60_days': '近60天',
  'date_flags.last_90_days': '近90天',
  'date_flags.last_9999_days': '近9999天',
  'date_flags.last_half_year': '近半年',
  'date_flags.last_month': '上月',
  'date_flags.last_year': '去年',
  'date_flags.next_3_days': '未来3天',
  'date_flags.next_7_days': '未来7天',
  'date_flags.next_month': '下月',
  'date_flags.past_month': '近一个月',
  'date_flags.past_year': '近一年',
  'date_flags.since_30_days': '近30天及以后',
  'date_flags.since_90_days': '近90天及以后',
  'date_flags.this_month': '本月',
  'date_flags.this_week': '本周',
  'date_flags.this_year': '今年',
  'date_flags.today': '今天',
  'date_flags.tomorrow': '明天',
  'date_flags.unlimited': '不限',
  'date_flags.yesterday': '昨天',

  'date_range.since': '{{day}}起',
};
