/**
 * Cards of payments, collections, invoices, transfers, loans and account movements.
 *
 * What a payment was for reads as in the filters of the same lists: `document_list.payment.payment_type` and
 * `document_list.sales_receipt.filter.payment_type_options` (business).
 */
export const financeCardTextsEnUS = {
  'fukuan_item.payment_date': 'Payment Date: ',
  'fukuan_item.payment_type': 'Payment Type: ',
  'fukuan_item.payment_type_suffix': 'Payment',
  'fukuan_item.bank_account': 'Payment Account: ',
  'fukuan_item.summary': 'Summary: ',
  'fukuan_item.amount': 'Amount: ',

  'payment_item.payment_order': 'Payment Order',
  'payment_item.purchase_order': 'Purchase Order',
  'payment_item.prepayment': ' Prepayment',
  'payment_item.settle_debt': ' Settle Debt',
  'payment_item.account': 'Account: ',
  'payment_item.date': 'Date: ',
  'payment_item.summary': 'Summary: ',

  'wai_xie_fu_kuan_item.payment_order': 'Payment Order',
  'wai_xie_fu_kuan_item.outsourcing_order': 'Outsourcing Order',
  'wai_xie_fu_kuan_item.prepayment': 'Prepayment',
  'wai_xie_fu_kuan_item.payment': 'Payment',
  'wai_xie_fu_kuan_item.account': 'Account',
  'wai_xie_fu_kuan_item.date': 'Date',
  'wai_xie_fu_kuan_item.summary': 'Summary',

  'xiao_shou_hui_kuan_item.bank_account': 'Receiving Account',
  'xiao_shou_hui_kuan_item.date': 'Date',
  'xiao_shou_hui_kuan_item.summary': 'Summary',
  'xiao_shou_hui_kuan_item.payment_type.prepayment': 'Prepayment',
  'xiao_shou_hui_kuan_item.payment_type.deduction': 'Deduction',
  'xiao_shou_hui_kuan_item.payment_type.payment': 'Payment',
  'xiao_shou_hui_kuan_item.business_bill': 'Business Bill',
  'xiao_shou_hui_kuan_item.receipt_bill': 'Receipt Bill',

  'kai_piao_item.invoice_date': 'Invoice Date: ',
  'kai_piao_item.invoice_type': 'Invoice Type: ',
  'kai_piao_item.summary': 'Summary: ',
  'kai_piao_item.amount': 'Amount: ',
  'kai_piao_item.debt': 'Debt: ',

  'transfer_withdrawal_item.date': 'Date: ',
  'transfer_withdrawal_item.withdraw_account': 'Withdrawal Account: ',
  'transfer_withdrawal_item.deposit_account': 'Deposit Account: ',
  'transfer_withdrawal_item.summary': 'Summary: ',
  'transfer_withdrawal_item.amount': 'Amount: ',

  'zijin_jieru_item.date': 'Date',
  'zijin_jieru_item.bank_account': 'Bank Account',
  'zijin_jieru_item.borrower': 'Borrower',
  'zijin_jieru_item.planned_repayment_date': 'Planned Repayment Date',
  'zijin_jieru_item.summary': 'Summary',
  'zijin_jieru_item.amount': 'Amount',

  'zijin_jiechu_item.date': 'Date',
  'zijin_jiechu_item.bank_account': 'Bank Account',
  'zijin_jiechu_item.borrower': 'Borrower',
  'zijin_jiechu_item.planned_repayment_date': 'Planned Repayment Date',
  'zijin_jiechu_item.summary': 'Summary',
  'zijin_jiechu_item.amount': 'Amount',

  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.no_permission': 'No permission to view {{documentName}}',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.income_amount': 'Income Amount: ',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.expense_amount': 'Expense Amount: ',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.bill_number': 'Order No.: ',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.type': 'Type: ',
  'tl_xian_jin_yin_hang_shou_zhi_ming_xi_item.summary': 'Summary: ',
} as const;
