/**
 * Production tasks: handing them over, splitting them and registering output, and the tabs of the lists of tasks,
 * output and purchases.
 */
export const taskTextsEnUS = {
  'transfer_task.title': 'Transfer Task',
  'transfer_task.query_staff_with_access': 'Search authorized staff',
  'transfer_task.transferring': 'Transferring...',
  'transfer_task.transfer_success': 'Task transferred',
  'transfer_task.transfer_failed': 'Transfer Failed',

  'task_split.title': 'Split Task',
  'task_split.new_staff': 'Add Output Staff',
  'task_split.save': 'Save',
  'task_split.loading': 'Splitting...',
  'task_split.success': 'Task split',
  'task_split.fail': 'Split Failed',
  'task_split.staff_placeholder': 'Search output staff',
  'task_split.staff_input_placeholder': 'Please enter 0~1',
  'task_split.staff_title': 'Output Staff',
  'task_split.validation.total_split_error': 'Total split value cannot be greater than or equal to 1',
  'task_split.validation.no_staff_error': 'No staff selected!',
  'task_split.validation.value_too_large': 'Cannot be greater than or equal to 1',

  'deng_ji_chan_liang.screen_title': '{{step}}',
  'deng_ji_chan_liang.default_title': 'Production Registration',

  'task_manage.tabs.unfinished': 'Unfinished',
  'task_manage.tabs.terminated': 'Ended',
  'task_manage.tabs.finished': 'Completed',

  'my_task.tabs.unfinished': 'Unfinished',
  'my_task.tabs.finished': 'Completed',

  'yao_zhi_zuo_ye_wu_dan.tabs.unfinished': 'Unfinished',
  'yao_zhi_zuo_ye_wu_dan.tabs.finished': 'Completed',

  'production_staff_execution.status.accepting_orders': 'Accepting Orders',
  'production_staff_execution.status.stop_accepting': 'Stop Accepting',
  'production_staff_execution.status.idle': 'Idle',
  'production_staff_execution.module_not_exist': 'Module {{moduleCode}} does not exist!',

  'chan_zhi_ming_xi.amount_ratio': 'Amount Ratio',
  'chan_zhi_ming_xi.count_piece': 'Quantity Piece',
  'chan_zhi_ming_xi.manual_assign': 'Manual Assignment',

  'an_zhuang_chan_zhi_ming_xi.amount_ratio': 'Amount Ratio',
  'an_zhuang_chan_zhi_ming_xi.manual_assign': 'Manual Assignment',

  'xiaoshou_chanzhi_mingxi.amount_ratio': 'Amount Ratio',
  'xiaoshou_chanzhi_mingxi.manual_assign': 'Manual Assignment',

  'caigou_huizong.supplier_summary': 'Supplier Purchase Summary',
  'caigou_huizong.material_summary': 'Material Purchase Summary',
} as const;
