import type {financeCardTextsEnUS} from '../../en-US/components/financeCards';
import type {Translation} from '../../TextKey';

/**
 * Cards of payments, collections, invoices, transfers, loans and account movements.
 *
 * What a payment was for reads as in the filters of the same lists: `document_list.payment.payment_type` and
 * `document_list.sales_receipt.filter.payment_type_options` (business). These texts follow the amount on its line, hence
 * the blanks.
 */
export const financeCardTextsZhCN: Translation<typeof financeCardTextsEnUS> = {
  'fukuan_item.payment_date': '付款日期：',
  'fukuan_item.payment_type': '付款类型：',
  'fukuan_item.payment_type_suffix': '付款',
  'fukuan_item.bank_account': '付款账户：',
  'fukuan_item.summary': '摘要：',
  'fukuan_item.amount': '金额：',

  'payment_item.payment_order': '付款单',
  'payment_item.purchase_order': '采购单',
  'payment_item.prepayment': ' 预付款',
  'payment_item.settle_debt': ' 付欠款',
  'payment_item.account': '付款账户：',
  'payment_item.date': '日期：',
  'payment_item.summary': '摘要：',

  'wai_xie_fu_kuan_item.payment_order': '付款单',
  'wai_xie_fu_kuan_item.outsourcing_order': '外协单',
  'wai_xie_fu_kuan_item.prepayment': '预付款',
  'wai_xie_fu_kuan_item.payment': '付欠款',
  'wai_xie_fu_kuan_item.account': '付款账户',
  'wai_xie_fu_kuan_item.date': '日期',
  'wai_xie_fu_kuan_item.summary': '摘要',

  'xiao_shou_hui_kuan_item.bank_account': '收款账户',
  'xiao_shou_hui_kuan_item.date': '日期',
  'xiao_shou_hui_kuan_item.summary': '摘要',
  'xiao_shou_hui_kuan_item.payment_type.prepayment': ' 预收款',
  'xiao_shou_hui_kuan_item.payment_type.deduction': ' 抵扣',
  'xiao_shou_hui_kuan_item.payment_type.payment': ' 收欠款',
  'xiao_shou_hui_kuan_item.business_bill': '业务单',
  'xiao_shou_hui_kuan_item.receipt_bill': '收款单',

  'kai_piao_item.invoice_date': '开票日期：',
  'kai_piao_item.invoice_type': '发票类型：',
  'kai_piao_item.summary': '摘要：',
  'kai_piao_item.amount': '金额：',
  'kai_piao_item.debt': '欠款：',

  'transfer_withdrawal_item.date': '日期：',
  'transfer_withdrawal_item.withdraw_account': '取出账户：',
  'transfer_withdrawal_item.deposit_account': '存入账户：',
  'transfer_withdrawal_item.summary': '摘要：',
  'transfer_withdrawal_item.amount': '金额：',

  'zijin_jieru_item.date': '借款日期',
  'zijin_jieru_item.bank_account': '收款账户',
  'zijin_jieru_item.borrower': '出借人',
  'zijin_jieru_item.planned_repayment_date': '计划还款日期',
  'zijin_jieru_item.summary': '摘要',
  'zijin_jieru_item.amount': '金额',

  'zijin_jiechu_item.date': '借款日期',
  'zijin_jiechu_item.bank_account': '付款账户',
  'zijin_jiechu_item.borrower': '借款人',
  'zijin_jiechu_item.planned_repayment_date': '计划还款日期',
  'zijin_jiechu_item.summary': '摘要',
  'zijin_jiechu_item.amount': '金额',

  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.no_permission': '没有查看{{documentName}}的权限',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.income_amount': '收入金额：',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.expense_amount': '支出金额：',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.bill_number': '单号：',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.type': '类型：',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.summary': '摘要：',
};
