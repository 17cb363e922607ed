/** Charts and boards of the home screen, and the rankings and lists that they open. */
export const chartTextsEnUS = {
  'sales_indicators.date': 'Date',
  'sales_indicators.deal_count': 'Deals',
  'sales_indicators.debt_amount': 'Debt Amount',
  'sales_indicators.new_customer_count': 'New Customers',
  'sales_indicators.order_customer_count': 'Buyers',
  'sales_indicators.quotation_count': 'Quotations',
  'sales_indicators.quotation_success_rate': 'Quotes Won',
  'sales_indicators.repayment_amount': 'Payments',
  'sales_indicators.role': 'Role',
  'sales_indicators.sales_achievement_rate': 'Target Reached',
  'sales_indicators.sales_amount': 'Sales Amount',
  'sales_indicators.sales_mom_growth': 'Sales MoM',
  'sales_indicators.sales_yoy_growth': 'Sales YoY',
  'sales_indicators.unit.customer': '{{descValue}}',
  'sales_indicators.unit.deal': '{{descValue}}',
  'sales_indicators.compare.equal': 'Unchanged',
  'sales_indicators.compare.none': 'N/A',
  // The title runs into the result: "vs. last: 12.5%".
  'sales_indicators.compare.title': 'vs. last: ',

  // A line of the trend is found by its name: the three must differ.
  'sales_trend.actual': 'Actual',
  'sales_trend.date': 'Date',
  'sales_trend.same_period': 'Last Year',
  'sales_trend.target': 'Target',

  'home_stat.delivery_task.delivery_date': 'Delivery Date',
  'home_stat.fee_cost_chart.date': 'Date',
  'home_stat.kehu_leibie_xiaoshou.date': 'Date',
  'home_stat.project_sales_chart.date': 'Date',
  'home_stat.ying_shou_ying_fu_chart.cai_gou_qian_kuan': 'Purchase Debt',
  'home_stat.ying_shou_ying_fu_chart.wai_xie_qian_kuan': 'Outsourcing Debt',
  'home_stat.ying_shou_ying_fu_chart.ying_shou_yu_e': 'Receivable Balance',

  'xian_jin_shou_zhi_chart.date': 'Date',

  'xian_jin_shou_zhi.date': 'Date',
  'xian_jin_shou_zhi.title': 'Cash Flow',
  'xian_jin_shou_zhi.account_type.all': 'Unlimited',
  'xian_jin_shou_zhi.account_type.cash': 'Cash Account',
  'xian_jin_shou_zhi.account_type.non_cash': 'Non-Cash Account',
  'xian_jin_shou_zhi.account_type.title': 'Account Type',

  'data_statistics.not_real_time_notice':
    'Because of the large amount of data, this report is not real-time. It covers data up to 2 a.m. today.',

  'chart_form.date': 'Date',
  'chart_form.department': 'Department',
  'filter.date': 'Date',
  'date.label': 'Date',
  'amount.total': 'Total Amount',
  'home.department': 'Department',
  'wo_de_song_huo_ren_wu_kan_ban.date': 'Delivery Date',

  'chan_zhi_pai_hang_list.date': 'Date',
  'chan_zhi_pai_hang_list.help_info_desc':
    'Production staff are ranked by their output value in the chosen period, department and account sets.',
  'chan_zhi_pai_hang_list.help_info_title': 'About This Ranking',

  'kehu_xiaoshou_paihang.summary.customer_count': 'Total Customers',
  'kehu_xiaoshou_paihang.summary.total_amount': 'Total Amount',

  'document_list.customer_xszb.name': 'New Customers',
  'document_list.customer_xszb.search.placeholder': 'Customer Code/Name',
  'document_list.customer_xszb.summary.total_customers': 'Total Customers',
  'document_list.customer_xszb.filter.address': 'Address',
  'document_list.customer_xszb.filter.customer_label': 'Customer Label',
  'document_list.customer_xszb.filter.customer_owner': 'Customer Owner',
  'document_list.customer_xszb.filter.first_transaction': 'First Transaction',
  'document_list.customer_xszb.filter.status': 'Status',
  'document_list.customer_xszb.sort.default': 'Default',
} as const;
