/** What the workbench opens to deal with one document, task or customer. */
export const workbenchTextsEnUS = {
  'workbench.songhuoqianshou.title': 'Delivery Note Sign',

  'workbench.production_progress': 'Production Progress',
  'workbench.select_work_center': 'Select Work Center',

  'workbench.take_photo_complete.title': 'Complete with Photo',
  'workbench.take_photo_complete.upload_photos': 'Completion Images',
  'workbench.take_photo_complete.completing_work': 'Completing...',
  'workbench.take_photo_complete.completion_success': 'Completed',
  'workbench.take_photo_complete.completion_failed': 'Completion Failed',
  'workbench.take_photo_complete.complete': 'Complete',

  'workbench.an_zhuang_wan_gong.title': 'Installation Order {{operation}}',

  'workbench.examine_payment.title': 'Examine Payment Order',
  'workbench.examine_payment.examine.button': 'Examine',
  'workbench.examine_payment.examine.examining': 'Examining',
  'workbench.examine_payment.examine.success': 'Examination Successful',
  'workbench.examine_payment.examine.failed': 'Examination Failed',
  'workbench.examine_payment.form.bill_code': 'Payment Order No.',
  'workbench.examine_payment.form.pay_date': 'Payment Date',
  'workbench.examine_payment.form.payee': 'Payee',
  'workbench.examine_payment.form.cost': 'Amount',
  'workbench.examine_payment.form.bank_account': 'Bank Account',
  'workbench.examine_payment.form.voucher': 'Payment Voucher',

  'workbench.examine_fei_yong_dan.expense_bill_number': 'Expense Bill No.',
  'workbench.examine_fei_yong_dan.expense_date': 'Expense Date',
  'workbench.examine_fei_yong_dan.payee': 'Payee',
  'workbench.examine_fei_yong_dan.amount': 'Amount',
  'workbench.examine_fei_yong_dan.payment_account': 'Payment Account',
  'workbench.examine_fei_yong_dan.expense_voucher': 'Expense Voucher',
  'workbench.examine_fei_yong_dan.examine_expense_bill': 'Examine Expense Bill',
  'workbench.examine_fei_yong_dan.examine': 'Examine',
  'workbench.examine_fei_yong_dan.examining': 'Examining',
  'workbench.examine_fei_yong_dan.examine_success': 'Examination Successful',
  'workbench.examine_fei_yong_dan.examine_failed': 'Examination Failed',

  'workbench.cancel_task.title': 'End Task',
  'workbench.cancel_task.reason_title': 'Reason',
  'workbench.cancel_task.reason_placeholder':
    'Please enter cancellation reason, within {{maxLength}} characters',
  'workbench.cancel_task.cancelling': 'Ending task...',
  'workbench.cancel_task.cancel_success': 'Task ended',
  'workbench.cancel_task.cancel_failed': 'Cancellation Failed',
  'workbench.cancel_task.cancel_button': 'End',

  'workbench.transfer_customer.title': 'Transfer Customer',
  'workbench.transfer_customer.transferring_to': 'Transferring to {{name}}',
  'workbench.transfer_customer.transfer_success': 'Successfully transferred to {{name}}',
  'workbench.transfer_customer.transfer_failed': 'Transfer failed',

  'workbench.quote_loss.title': 'Quote Loss',
  'workbench.quote_loss.submitting': 'Submitting',
  'workbench.quote_loss.submit_success': 'Submit successful',
  'workbench.quote_loss.submit_failed': 'Submit failed',
} as const;
