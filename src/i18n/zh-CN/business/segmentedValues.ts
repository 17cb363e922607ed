import type {segmentedValueTextsEnUS} from '../../en-US/business/segmentedValues';
import type {Translation} from '../../TextKey';

/**
 * The choices of filter and form fields that offer a few fixed values side by side: keep them short.
 *
 * A choice that filters nothing reads like `form_field.segmented_values.unlimited`: it is recognised by its text.
 */
export const segmentedValueTextsZhCN: Translation<typeof segmentedValueTextsEnUS> = {
  'segmented_values.yes_or_no.unlimited': '不限',
  'segmented_values.yes_or_no.yes': '是',
  'segmented_values.yes_or_no.no': '否',

  'segmented_values.customer_status.unlimited': '不限',
  'segmented_values.customer_status.normal': '正常',
  'segmented_values.customer_status.disabled': '停用',

  'segmented_values.examined.unlimited': '不限',
  'segmented_values.examined.examined': '已审核',
  'segmented_values.examined.unexamined': '未审核',

  'segmented_values.completed.unlimited': '不限',
  'segmented_values.completed.completed': '已完工',
  'segmented_values.completed.uncompleted': '未完工',

  'segmented_values.delivered.unlimited': '不限',
  'segmented_values.delivered.delivered': '已送货',
  'segmented_values.delivered.undelivered': '未送货',
  'segmented_values.delivered.partially': '部分送货',
  'segmented_values.delivered.none': '无需送货',

  'segmented_values.setup.unlimited': '不限',
  'segmented_values.setup.setup': '已安装',
  'segmented_values.setup.unsetup': '未安装',
  'segmented_values.setup.partially': '部分安装',
  'segmented_values.setup.none': '无需安装',

  'segmented_values.collected.unlimited': '不限',
  'segmented_values.collected.collected': '已收款',
  'segmented_values.collected.uncollected': '未收款',

  'segmented_values.received.all': '不限',
  'segmented_values.received.received': '已收款',
  'segmented_values.received.unreceived': '未收款',

  'segmented_values.invoiced.unlimited': '不限',
  'segmented_values.invoiced.invoiced': '已开票',
  'segmented_values.invoiced.uninvoiced': '未开票',
  'segmented_values.invoiced.partially': '部分开票',
  'segmented_values.invoiced.none': '无需开票',

  'segmented_values.adjusted.unlimited': '不限',
  'segmented_values.adjusted.adjusted': '已调账',
  'segmented_values.adjusted.unadjusted': '未调账',

  'segmented_values.closed.unlimited': '不限',
  'segmented_values.closed.closed': '已锁定',
  'segmented_values.closed.unclosed': '未锁定',

  'segmented_values.faved.unlimited': '不限',
  'segmented_values.faved.faved': '有优惠',
  'segmented_values.faved.unfaved': '无优惠',

  'segmented_values.contracted.unlimited': '不限',
  'segmented_values.contracted.contracted': '有合同',
  'segmented_values.contracted.uncontracted': '无合同',

  'segmented_values.bill_type.unlimited': '不限',
  'segmented_values.bill_type.normal': '正常',
  'segmented_values.bill_type.rework': '返工',
  'segmented_values.bill_type.sample': '打样',

  'segmented_values.signed.unlimited': '不限',
  'segmented_values.signed.signed': '已签收',
  'segmented_values.signed.unsigned': '未签收',

  'segmented_values.delivery_status.unlimited': '不限',
  'segmented_values.delivery_status.on_time': '准时',
  'segmented_values.delivery_status.overdue': '超期',

  'segmented_values.gathered.unlimited': '不限',
  'segmented_values.gathered.gathered': '已收货',
  'segmented_values.gathered.partially': '部分收货',
  'segmented_values.gathered.ungathered': '未收货',

  'segmented_values.paid.unlimited': '不限',
  'segmented_values.paid.paid': '已付款',
  'segmented_values.paid.unpaid': '未付款',

  'segmented_values.checked.unlimited': '不限',
  'segmented_values.checked.checked': '已验收',
  'segmented_values.checked.unchecked': '未验收',

  'segmented_values.credited.unlimited': '不限',
  'segmented_values.credited.exceeded': '已超额',
  'segmented_values.credited.not_exceeded': '未超额',

  'segmented_values.delivery_time.unset': '未设置',
  'segmented_values.delivery_time.morning': '上午',
  'segmented_values.delivery_time.noon': '中午',
  'segmented_values.delivery_time.afternoon': '下午',
  'segmented_values.delivery_time.evening': '晚上',

  'segmented_values.delivery_time_filter.unlimited': '不限',
  'segmented_values.delivery_time_filter.morning': '上午',
  'segmented_values.delivery_time_filter.noon': '中午',
  'segmented_values.delivery_time_filter.afternoon': '下午',
  'segmented_values.delivery_time_filter.evening': '晚上',

  'segmented_values.pick.unlimited': '不限',
  'segmented_values.pick.picked': '已拣货',
  'segmented_values.pick.unpicked': '未拣货',

  'segmented_values.outed.unlimited': '不限',
  'segmented_values.outed.outed': '已出库',
  'segmented_values.outed.partially': '部分出库',
  'segmented_values.outed.unouted': '未出库',
};
