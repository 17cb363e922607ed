import type {documentScreenTextsEnUS} from '../../en-US/screens/documentScreens';
import type {Translation} from '../../TextKey';

/** The screens that show, edit, void or examine one document, and those that serve a single kind of document. */
export const documentScreenTextsZhCN: Translation<typeof documentScreenTextsEnUS> = {
  'document.detail_title': '{{name}}详情',

  'edit_document.title': '{{operationName}}{{documentName}}',
  'edit_document.saving': '正在保存...',
  'edit_document.save_failed': '保存失败！',
  'edit_document.save': '保存',
  'edit_document.edit': '编辑',

  'cancel_document.title': '作废单据',
  'cancel_document.reason_title': '作废原因',
  'cancel_document.reason_placeholder': '请输入作废原因，{{maxLength}}字以内',
  'cancel_document.cancelling': '正在作废...',
  'cancel_document.cancel_success': '作废成功',
  'cancel_document.cancel_failed': '作废失败',
  'cancel_document.cancel_button': '作废',

  'accessory_management.title': '附件',
  'accessory_management.image_attachment': '图片附件',
  'accessory_management.uploading_photo': '正在上传照片({{current}}/{{total}})',
  'accessory_management.deleting_photo': '正在删除照片({{current}}/{{total}})',
  'accessory_management.update_success': '更新附件成功',
  'accessory_management.update_fail': '更新附件失败',
  'accessory_management.update': '更新',

  'customer_label_screen.title': '客户标签',
  'customer_label_screen.saving': '正在保存...',
  'customer_label_screen.save_success': '保存成功',
  'customer_label_screen.save_fail': '保存失败',
  'customer_label_screen.save_button': '保存',

  'examine_ye_wu_dan.title': '审核业务单',
  'examine_ye_wu_dan.examine': '审核',
  'examine_ye_wu_dan.examining': '正在审核...',
  'examine_ye_wu_dan.examine_success': '审核成功',
  'examine_ye_wu_dan.examine_failed': '审核失败',
  'examine_ye_wu_dan.item.content': '内容：',
  'examine_ye_wu_dan.item.make_require': '制作要求：',
  'examine_ye_wu_dan.item.inner_tallyset': '内部核算账套：',
  'examine_ye_wu_dan.item.inner_cost': '内部交易金额：',
  'examine_ye_wu_dan.item.inner_rate': '内部核算比例：',
  'examine_ye_wu_dan.item.none': '无',
  'examine_ye_wu_dan.work_centers.set_process': '统一设置工作中心工序：',

  'cai_gou_tui_huo_chu_ru_ku.stock_in': '入库',
  'cai_gou_tui_huo_chu_ru_ku.stock_out': '出库',
  'cai_gou_tui_huo_chu_ru_ku.processing': '正在{{operation}}',
  'cai_gou_tui_huo_chu_ru_ku.success': '{{operation}}成功',
  'cai_gou_tui_huo_chu_ru_ku.fail': '{{operation}}失败',
  'cai_gou_tui_huo_chu_ru_ku.already_done': '这张单据已经{{operation}}了',

  'cai_gou_tui_huo_guan_lian_dan.title': '关联单据',
  'cai_gou_tui_huo_guan_lian_dan.adjustment_bill': '调账单',
  'cai_gou_tui_huo_guan_lian_dan.payment_bill': '付款单',
  'cai_gou_tui_huo_guan_lian_dan.adjustment_date': '调账日期: ',
  'cai_gou_tui_huo_guan_lian_dan.payment_date': '付款日期: ',
  'cai_gou_tui_huo_guan_lian_dan.creator': '开单人: ',

  'payment_qr_code.title': '收款码',
  'payment_qr_code.online_payment_qr': '在线收款码',
  'payment_qr_code.payment_amount': '支付金额：{{amount}}',
  'payment_qr_code.verify_payer': '请核对付款单位：{{name}}',
  'payment_qr_code.confirm_payment': '确认收款',
  'payment_qr_code.payment_incomplete': '未完成收款',
  'payment_qr_code.payment_debt': '业务单欠款：{{amount}}',

  'input_bill_code.title': '输入单号',
  'input_bill_code.input_placeholder': '请输入单号',
  'input_bill_code.submit': '提交',
};
