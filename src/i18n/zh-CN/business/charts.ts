import type {chartTextsEnUS} from '../../en-US/business/charts';
import type {Translation} from '../../TextKey';

/** Charts and boards of the home screen, and the rankings and lists that they open. */
export const chartTextsZhCN: Translation<typeof chartTextsEnUS> = {
  'sales_indicators.date': '日期',
  'sales_indicators.deal_count': '成交单数',
  'sales_indicators.debt_amount': '欠款金额',
  'sales_indicators.new_customer_count': '新增客户数',
  'sales_indicators.order_customer_count': '下单客户数',
  'sales_indicators.quotation_count': '报价单数',
  'sales_indicators.quotation_success_rate': '报价成功率',
  'sales_indicators.repayment_amount': '回款金额',
  'sales_indicators.role': '角色',
  'sales_indicators.sales_achievement_rate': '销售达成率',
  'sales_indicators.sales_amount': '销售金额',
  'sales_indicators.sales_mom_growth': '销售环比增长',
  'sales_indicators.sales_yoy_growth': '销售同比增长',
  'sales_indicators.unit.customer': '{{descValue}}个',
  'sales_indicators.unit.deal': '{{descValue}}单',
  'sales_indicators.compare.equal': '持平',
  'sales_indicators.compare.none': '无法对比',
  // The title runs into the result: "vs. last: 12.5%".
  'sales_indicators.compare.title': '较上期：',

  // A line of the trend is found by its name: the three must differ.
  'sales_trend.actual': '实际',
  'sales_trend.date': '日期',
  'sales_trend.same_period': '去年同期',
  'sales_trend.target': '目标',

  'home_stat.delivery_task.delivery_date': '送货日期',
  'home_stat.fee_cost_chart.date': '日期',
  'home_stat.kehu_leibie_xiaoshou.date': '日期',
  'home_stat.project_sales_chart.date': '日期',
  'home_stat.ying_shou_ying_fu_chart.cai_gou_qian_kuan': '采购欠款',
  'home_stat.ying_shou_ying_fu_chart.wai_xie_qian_kuan': '外协欠款',
  'home_stat.ying_shou_ying_fu_chart.ying_shou_yu_e': '应收余额',

  'xian_jin_shou_zhi_chart.date': '日期',

  'xian_jin_shou_zhi.date': '日期',
  'xian_jin_shou_zhi.title': '现金收支',
  'xian_jin_shou_zhi.account_type.all': '不限',
  'xian_jin_shou_zhi.account_type.cash': '现金账户',
  'xian_jin_shou_zhi.account_type.non_cash': '非现金账户',
  'xian_jin_shou_zhi.account_type.title': '账户类型',

  'data_statistics.not_real_time_notice': '由于数据量大，本报表采用非实时统计，数据统计截止到今天凌晨2点',

  'chart_form.date': '日期',
  'chart_form.department': '部门',
  'filter.date': '日期',
  'date.label': '日期',
  'amount.total': '总金额',
  'home.department': '部门',
  'wo_de_song_huo_ren_wu_kan_ban.date': '送货日期',

  'chan_zhi_pai_hang_list.date': '日期',
  'chan_zhi_pai_hang_list.help_info_desc': '生产人员按所选日期、部门和账套内的产值排行。',
  'chan_zhi_pai_hang_list.help_info_title': '排行说明',

  'kehu_xiaoshou_paihang.summary.customer_count': '客户总数',
  'kehu_xiaoshou_paihang.summary.total_amount': '总金额',

  'document_list.customer_xszb.name': '新增客户',
  'document_list.customer_xszb.search.placeholder': '客户编号/名称',
  'document_list.customer_xszb.summary.total_customers': '客户总数',
  'document_list.customer_xszb.filter.address': '地址',
  'document_list.customer_xszb.filter.customer_label': '客户标签',
  'document_list.customer_xszb.filter.customer_owner': '客户归属人',
  'document_list.customer_xszb.filter.first_transaction': '首次交易',
  'document_list.customer_xszb.filter.status': '状态',
  'document_list.customer_xszb.sort.default': '默认',
};
