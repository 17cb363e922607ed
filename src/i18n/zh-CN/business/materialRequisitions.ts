import type {materialRequisitionTextsEnUS} from '../../en-US/business/materialRequisitions';
import type {Translation} from '../../TextKey';

/** Material requisitions: their form and detail, and the lists of the workshop and of the warehouse. */
export const materialRequisitionTextsZhCN: Translation<typeof materialRequisitionTextsEnUS> = {
  'material_requisition.bill_code': '领料单号',
  'material_requisition.details': '领料明细',
  'material_requisition.manager': '经办人',
  'material_requisition.name': '领料单',
  'material_requisition.request_date': '申请日期',
  'material_requisition.search_placeholder': '领料单号',
  'material_requisition.summary.bill_count': '单据数',
  'material_requisition.warehouse': '仓库',
  'material_requisition.fields.remark': '备注',
  'material_requisition.sort_options.bill_number': '单号',
  'material_requisition.sort_options.default': '默认',

  'document_list.ling_liao.search_placeholder': '领料单号',
  'document_list.ling_liao.summary.count': '单据数',
  'document_list.ling_liao.title': '领料单',
  'document_list.ling_liao.filter.audit_date': '审核日期',
  'document_list.ling_liao.filter.bill_code': '领料单号',
  'document_list.ling_liao.filter.creator': '开单人',
  'document_list.ling_liao.filter.date': '申请日期',
  'document_list.ling_liao.filter.manager': '经办人',
  'document_list.ling_liao.filter.out_status': '出库状态',
  'document_list.ling_liao.filter.remark': '备注',
  'document_list.ling_liao.filter.warehouse': '仓库',
  'document_list.ling_liao.sort.bill_code': '单号',
  'document_list.ling_liao.sort.create_date': '开单日期',
  'document_list.ling_liao.sort.default': '默认',

  'document_field.accounting_set': '开单账套',
  'document_field.application_date': '申请日期',
  'document_field.approval_time': '审核时间',
  'document_field.business_order_number': '业务单号',
  'document_field.creation_time': '开单时间',
  'document_field.customer': '客户',
  'document_field.manager': '经办人',
  'document_field.remark': '备注',
  'document_field.warehouse': '仓库',
  'document_section.material_requisition_details': '领料明细',
};
