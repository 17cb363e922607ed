import type {listAndDetailTextsEnUS} from '../../en-US/components/listsAndDetails';
import type {Translation} from '../../TextKey';

/** Parts that all document lists and details share, and one operation run over several documents. */
export const listAndDetailTextsZhCN: Translation<typeof listAndDetailTextsEnUS> = {
  'document_list_item_card.none': '无',

  'generic_list_item_amount.empty_value': '无',

  'generic_list.two_columns.empty_value': '无',

  'xiangmu_yingye_ribao_item.item_count': '({{count}}项)',
  'xiangmu_yingye_ribao_item.empty_value': '无',

  'generic_list_item_status.examined.title': '审核',
  'generic_list_item_status.examined.status.yes': '已审核',
  'generic_list_item_status.examined.status.no': '未审核',
  'generic_list_item_status.completed.title': '完工',
  'generic_list_item_status.completed.status.yes': '已完工',
  'generic_list_item_status.completed.status.no': '未完工',
  'generic_list_item_status.delivered.title': '送货',
  'generic_list_item_status.delivered.status.yes': '已送货',
  'generic_list_item_status.delivered.status.no': '未送货',
  'generic_list_item_status.delivered.status.partial': '未送完',
  'generic_list_item_status.delivered.status.none': '无',
  'generic_list_item_status.installed.title': '安装',
  'generic_list_item_status.installed.status.yes': '已安装',
  'generic_list_item_status.installed.status.no': '未安装',
  'generic_list_item_status.installed.status.partial': '部分安装',
  'generic_list_item_status.installed.status.none': '无',
  'generic_list_item_status.invoiced.title': '开票',
  'generic_list_item_status.invoiced.status.yes': '已开票',
  'generic_list_item_status.invoiced.status.no': '未开票',
  'generic_list_item_status.invoiced.status.partial': '未开完',
  'generic_list_item_status.invoiced.status.none': '无',
  'generic_list_item_status.received_payment.title': '收款',
  'generic_list_item_status.received_payment.status.yes': '已收款',
  'generic_list_item_status.received_payment.status.no': '未收款',
  'generic_list_item_status.locked.title': '锁定',
  'generic_list_item_status.locked.status.yes': '已锁定',
  'generic_list_item_status.locked.status.no': '未锁定',
  'generic_list_item_status.received_goods.title': '收货',
  'generic_list_item_status.received_goods.status.yes': '已收完',
  'generic_list_item_status.received_goods.status.no': '未收货',
  'generic_list_item_status.received_goods.status.partial': '未收完',
  'generic_list_item_status.checked.title': '验收',
  'generic_list_item_status.checked.status.yes': '已验收',
  'generic_list_item_status.checked.status.no': '未验收',
  'generic_list_item_status.paid.title': '付清',
  'generic_list_item_status.paid.status.yes': '已付完',
  'generic_list_item_status.paid.status.no': '未付完',

  'document_list_top_toolbar.filter': '筛选',

  'document_list_bottom_toolbar.selected': '已选择',
  'document_list_bottom_toolbar.item_count': '个{{documentName}}',
  'document_list_bottom_toolbar.unselect_all': '取消全选',
  'document_list_bottom_toolbar.select_all': '全选',

  'multiple_document_list.no_data': '没有数据',

  'generic_detail_base_info.copy_success': '复制成功！',
  'generic_detail_base_info.map_app_not_installed': '请确认您的手机是否安装了{{mapName}}',

  'generic_detail_title_desc.copy_success': '复制成功！',
  'generic_detail_title_desc.redirect.title': '跳转提示',
  'generic_detail_title_desc.redirect.message': '该类型的文件需要跳转到浏览器进行浏览。',
  'generic_detail_title_desc.map_app_error': '请确认您的手机是否安装了{{appName}}',
  'generic_detail_title_desc.preview_file': '轻触预览 ',

  'generic_detail_accessories.uploaded_by': '由{{name}}上传',
  'generic_detail_accessories.uploaded_at': '上传于{{time}}',
  'generic_detail_accessories.uploaded_by_at': '{{name}} 上传于{{time}}',
  'generic_detail_accessories.work_center': '工作中心：',
  'generic_detail_accessories.type': '类型：',
  'generic_detail_accessories.redirect_title': '跳转提示',
  'generic_detail_accessories.redirect_message': '该类型的文件需要跳转到浏览器进行浏览。',

  'generic_detail_setup_person.updating': '正在更新',
  'generic_detail_setup_person.update_success': '更新成功',
  'generic_detail_setup_person.update_fail': '更新失败',
  'generic_detail_setup_person.setup_person': '安装人员',
  'generic_detail_setup_person.setup_person_label': '安装人员',
  'generic_detail_setup_person.not_set': '未设置',

  'document_operation.processing': '正在{{operation}}',
  'document_operation.processing_multiple': '正在{{operation}}{{count}}个{{documentName}}',
  'document_operation.canceled': '已取消',
  'document_operation.partially_completed': '已{{operation}}{{count}}个{{documentName}}！',
  'document_operation.success': '{{operation}}成功',
  'document_operation.multiple_success': '{{operation}}{{count}}个{{documentName}}成功',
  'document_operation.fail': '{{operation}}失败',
  'document_operation.all_failed': '全部{{operation}}失败',
  'document_operation.all_failed_message': '您当前选择的{{count}}个{{documentName}}全部{{operation}}失败',
  'document_operation.partially_failed': '{{count}}个{{documentName}}{{operation}}失败',
  'document_operation.partially_failed_message':
    '您当前选择的{{total}}个{{documentName}}中，{{successCount}}个{{operation}}成功，{{failCount}}个{{documentName}}{{operation}}失败',
  'document_operation.notice': '提示',
  'document_operation.please_select': '请选择{{documentName}}',
  'document_operation.not_allowed': '该{{documentName}}不允许{{operation}}',
  'document_operation.no_valid_targets': '没有可以{{operation}}的{{documentName}}',
  'document_operation.no_valid_targets_message':
    '您当前选中的{{total}}个{{documentName}}中，没有可以{{operation}}的{{documentName}}',
  'document_operation.confirm': '{{operation}}{{documentName}}？',
  'document_operation.confirm_multiple': '{{operation}}{{count}}个{{documentName}}？',
  'document_operation.all_valid': '您当前选中的{{total}}个{{documentName}}都可以{{operation}}。',
  'document_operation.some_valid':
    '您当前选中的{{total}}个{{documentName}}中，有{{validCount}}个可以{{operation}}。',
};
