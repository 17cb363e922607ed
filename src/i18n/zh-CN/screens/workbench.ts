import type {workbenchTextsEnUS} from '../../en-US/screens/workbench';
import type {Translation} from '../../TextKey';

/** What the workbench opens to deal with one document, task or customer. */
export const workbenchTextsZhCN: Translation<typeof workbenchTextsEnUS> = {
  'workbench.songhuoqianshou.title': '送货单签收',

  'workbench.production_progress': '生产进度',
  'workbench.select_work_center': '选择工作中心',

  'workbench.take_photo_complete.title': '照片完成',
  'workbench.take_photo_complete.upload_photos': '完工图',
  'workbench.take_photo_complete.completing_work': '正在完工...',
  'workbench.take_photo_complete.completion_success': '完工成功',
  'workbench.take_photo_complete.completion_failed': '完工失败',
  'workbench.take_photo_complete.complete': '完工',

  'workbench.an_zhuang_wan_gong.title': '安装单{{operation}}',

  'workbench.examine_payment.title': '审核付款单',
  'workbench.examine_payment.examine.button': '审核',
  'workbench.examine_payment.examine.examining': '正在审核',
  'workbench.examine_payment.examine.success': '审核成功',
  'workbench.examine_payment.examine.failed': '审核失败',
  'workbench.examine_payment.form.bill_code': '付款单号',
  'workbench.examine_payment.form.pay_date': '付款日期',
  'workbench.examine_payment.form.payee': '收款单位',
  'workbench.examine_payment.form.cost': '金额',
  'workbench.examine_payment.form.bank_account': '付款账户',
  'workbench.examine_payment.form.voucher': '付款凭证',

  'workbench.examine_fei_yong_dan.expense_bill_number': '费用单号',
  'workbench.examine_fei_yong_dan.expense_date': '费用日期',
  'workbench.examine_fei_yong_dan.payee': '收款单位',
  'workbench.examine_fei_yong_dan.amount': '金额',
  'workbench.examine_fei_yong_dan.payment_account': '付款账户',
  'workbench.examine_fei_yong_dan.expense_voucher': '费用凭证',
  'workbench.examine_fei_yong_dan.examine_expense_bill': '审核费用单',
  'workbench.examine_fei_yong_dan.examine': '审核',
  'workbench.examine_fei_yong_dan.examining': '正在审核',
  'workbench.examine_fei_yong_dan.examine_success': '审核成功',
  'workbench.examine_fei_yong_dan.examine_failed': '审核失败',

  'workbench.cancel_task.title': '终止任务',
  'workbench.cancel_task.reason_title': '终止原因',
  'workbench.cancel_task.reason_placeholder': '请输入终止原因，{{maxLength}}字以内',
  'workbench.cancel_task.cancelling': '正在终止...',
  'workbench.cancel_task.cancel_success': '终止成功',
  'workbench.cancel_task.cancel_failed': '终止失败',
  'workbench.cancel_task.cancel_button': '终止',

  'workbench.transfer_customer.title': '移交客户',
  'workbench.transfer_customer.transferring_to': '正在移交给{{name}}',
  'workbench.transfer_customer.transfer_success': '移交给{{name}}成功',
  'workbench.transfer_customer.transfer_failed': '移交失败',

  'workbench.quote_loss.title': '报价流失',
  'workbench.quote_loss.submitting': '正在提交',
  'workbench.quote_loss.submit_success': '提交成功',
  'workbench.quote_loss.submit_failed': '提交失败',
};
