import type {taskTextsEnUS} from '../../en-US/screens/tasks';
import type {Translation} from '../../TextKey';

/**
 * Production tasks: handing them over, splitting them and registering output, and the tabs of the lists of tasks,
 * output and purchases.
 */
export const taskTextsZhCN: Translation<typeof taskTextsEnUS> = {
  'transfer_task.title': '转移任务',
  'transfer_task.query_staff_with_access': '搜索有权限的员工',
  'transfer_task.transferring': '正在转移...',
  'transfer_task.transfer_success': '转移成功',
  'transfer_task.transfer_failed': '转移失败',

  'task_split.title': '拆分任务',
  'task_split.new_staff': '添加产值人员',
  'task_split.save': '保存',
  'task_split.loading': '正在拆分...',
  'task_split.success': '拆分成功',
  'task_split.fail': '拆分失败',
  'task_split.staff_placeholder': '搜索产值人员',
  'task_split.staff_input_placeholder': '请输入0~1',
  'task_split.staff_title': '产值人员',
  'task_split.validation.total_split_error': '拆分出去的总数不能大于或等于1',
  'task_split.validation.no_staff_error': '没有选择产值人员！',
  'task_split.validation.value_too_large': '不能大于或等于1',

  'deng_ji_chan_liang.screen_title': '{{step}}',
  'deng_ji_chan_liang.default_title': '产量登记',

  'task_manage.tabs.unfinished': '未完成',
  'task_manage.tabs.terminated': '已终止',
  'task_manage.tabs.finished': '已完成',

  'my_task.tabs.unfinished': '未完成',
  'my_task.tabs.finished': '已完成',

  'yao_zhi_zuo_ye_wu_dan.tabs.unfinished': '未完成',
  'yao_zhi_zuo_ye_wu_dan.tabs.finished': '已完成',

  'production_staff_execution.status.accepting_orders': '正在接单',
  'production_staff_execution.status.stop_accepting': '停止接单',
  'production_staff_execution.status.idle': '空闲',
  'production_staff_execution.module_not_exist': '不存在{{moduleCode}}模块！',

  'chan_zhi_ming_xi.amount_ratio': '金额占比',
  'chan_zhi_ming_xi.count_piece': '数量计件',
  'chan_zhi_ming_xi.manual_assign': '手动分配',

  'an_zhuang_chan_zhi_ming_xi.amount_ratio': '金额占比',
  'an_zhuang_chan_zhi_ming_xi.manual_assign': '手动分配',

  'xiaoshou_chanzhi_mingxi.amount_ratio': '金额占比',
  'xiaoshou_chanzhi_mingxi.manual_assign': '手动分配',

  'caigou_huizong.supplier_summary': '供应商汇总',
  'caigou_huizong.material_summary': '材料汇总',
};
