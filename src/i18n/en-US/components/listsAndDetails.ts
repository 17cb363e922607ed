/** Parts that all document lists and details share, and one operation run over several documents. */
export const listAndDetailTextsEnUS = {
  'document_list_item_card.none': 'None',

  'generic_list_item_amount.empty_value': 'N/A',

  'generic_list.two_columns.empty_value': 'None',

  'xiangmu_yingye_ribao_item.item_count': '({{count}} items)',
  'xiangmu_yingye_ribao_item.empty_value': 'None',

  'generic_list_item_status.examined.title': 'Examine',
  'generic_list_item_status.examined.status.yes': 'Yes',
  'generic_list_item_status.examined.status.no': 'No',
  'generic_list_item_status.completed.title': 'Completed',
  'generic_list_item_status.completed.status.yes': 'Completed',
  'generic_list_item_status.completed.status.no': 'Not Completed',
  'generic_list_item_status.delivered.title': 'Delivered',
  'generic_list_item_status.delivered.status.yes': 'Delivered',
  'generic_list_item_status.delivered.status.no': 'Not Delivered',
  'generic_list_item_status.delivered.status.partial': 'Not Delivered',
  'generic_list_item_status.delivered.status.none': 'None',
  'generic_list_item_status.installed.title': 'Installed',
  'generic_list_item_status.installed.status.yes': 'Installed',
  'generic_list_item_status.installed.status.no': 'Not Installed',
  'generic_list_item_status.installed.status.partial': 'Partially Installed',
  'generic_list_item_status.installed.status.none': 'None',
  'generic_list_item_status.invoiced.title': 'Invoiced',
  'generic_list_item_status.invoiced.status.yes': 'Invoiced',
  'generic_list_item_status.invoiced.status.no': 'Not Invoiced',
  'generic_list_item_status.invoiced.status.partial': 'Not Invoiced',
  'generic_list_item_status.invoiced.status.none': 'None',
  'generic_list_item_status.received_payment.title': 'Received Payment',
  'generic_list_item_status.received_payment.status.yes': 'Received Payment',
  'generic_list_item_status.received_payment.status.no': 'Not Received Payment',
  'generic_list_item_status.locked.title': 'Locked',
  'generic_list_item_status.locked.status.yes': 'Locked',
  'generic_list_item_status.locked.status.no': 'Not Locked',
  'generic_list_item_status.received_goods.title': 'Received Goods',
  'generic_list_item_status.received_goods.status.yes': 'Received Goods',
  'generic_list_item_status.received_goods.status.no': 'Not Received Goods',
  'generic_list_item_status.received_goods.status.partial': 'Not Received Goods',
  'generic_list_item_status.checked.title': 'Checked',
  'generic_list_item_status.checked.status.yes': 'Checked',
  'generic_list_item_status.checked.status.no': 'Not Checked',
  'generic_list_item_status.paid.title': 'Paid',
  'generic_list_item_status.paid.status.yes': 'Paid',
  'generic_list_item_status.paid.status.no': 'Not Paid',

  'document_list_top_toolbar.filter': 'Filter',

  'document_list_bottom_toolbar.selected': 'Selected ',
  'document_list_bottom_toolbar.item_count': ' {{documentName}}',
  'document_list_bottom_toolbar.unselect_all': 'Unselect All',
  'document_list_bottom_toolbar.select_all': 'Select All',

  'multiple_document_list.no_data': 'No Data',

  'generic_detail_base_info.copy_success': 'Copy Success!',
  'generic_detail_base_info.map_app_not_installed': 'Please confirm if your phone has installed {{mapName}}',

  'generic_detail_title_desc.copy_success': 'Copy Success!',
  'generic_detail_title_desc.redirect.title': 'Redirect Prompt',
  'generic_detail_title_desc.redirect.message':
    'The type of file needs to be redirected to the browser for browsing.',
  'generic_detail_title_desc.map_app_error': 'Please confirm if your phone has installed {{appName}}',
  'generic_detail_title_desc.preview_file': 'Tap to Preview',

  'generic_detail_text.call': 'Call {{text}}',
  'generic_detail_text.copy': 'Copy {{text}}',
  'generic_detail_text.mailto': 'Write to {{text}}',
  'generic_detail_text.browse': 'Open {{text}}',
  'generic_detail_text.openInMapApp': 'Show {{text}} on the map',

  'generic_detail_accessories.uploaded_by': 'Uploaded by {{name}}',
  'generic_detail_accessories.uploaded_at': 'Uploaded at {{time}}',
  'generic_detail_accessories.uploaded_by_at': '{{name}} Uploaded at {{time}}',
  'generic_detail_accessories.work_center': 'Work Center: ',
  'generic_detail_accessories.type': 'Type: ',
  'generic_detail_accessories.redirect_title': 'Redirect Prompt',
  'generic_detail_accessories.redirect_message':
    'The type of file needs to be redirected to the browser for browsing.',

  'generic_detail_setup_person.updating': 'Updating',
  'generic_detail_setup_person.update_success': 'Update Success',
  'generic_detail_setup_person.update_fail': 'Update Failed',
  'generic_detail_setup_person.setup_person': 'Setup Person',
  'generic_detail_setup_person.setup_person_label': 'Setup Person',
  'generic_detail_setup_person.not_set': 'Not Set',

  'document_operation.processing': 'Processing {{operation}}',
  'document_operation.processing_multiple': 'Processing {{operation}} for {{count}} {{documentName}}',
  'document_operation.canceled': 'Canceled',
  'document_operation.partially_completed': 'Completed {{operation}} for {{count}} {{documentName}}!',
  'document_operation.success': '{{operation}} Successful',
  'document_operation.multiple_success': '{{operation}} for {{count}} {{documentName}} Successful',
  'document_operation.fail': '{{operation}} Failed',
  'document_operation.all_failed': 'All {{operation}} Failed',
  'document_operation.all_failed_message':
    'All {{count}} {{documentName}} you selected failed to {{operation}}',
  'document_operation.partially_failed': '{{operation}} Failed for {{count}} {{documentName}}',
  'document_operation.partially_failed_message':
    'Among the {{total}} {{documentName}} you selected, {{operation}} succeeded for {{successCount}} and failed for {{failCount}}',
  'document_operation.saved': 'Saved',
  'document_operation.not_reloaded':
    'It is done, but the latest state could not be loaded. Please refresh to see it.',
  'document_operation.notice': 'Notice',
  'document_operation.please_select': 'Please select {{documentName}}',
  'document_operation.not_allowed': 'This {{documentName}} does not allow {{operation}}',
  'document_operation.no_valid_targets': 'No {{documentName}} available for {{operation}}',
  'document_operation.no_valid_targets_message':
    'Among the {{total}} {{documentName}} you selected, none can be used for {{operation}}',
  'document_operation.confirm': '{{operation}} this {{documentName}}?',
  'document_operation.confirm_multiple': '{{operation}} {{count}} {{documentName}}?',
  'document_operation.all_valid':
    'All {{total}} {{documentName}} you selected can be processed for {{operation}}.',
  'document_operation.some_valid':
    'Among the {{total}} {{documentName}} you selected, {{validCount}} can be processed for {{operation}}.',
} as const;
