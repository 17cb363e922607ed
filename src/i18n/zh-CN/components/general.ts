import type {generalComponentTextsEnUS} from '../../en-US/components/general';
import type {Translation} from '../../TextKey';

/** Texts of the smallest components. */
export const generalComponentTextsZhCN: Translation<typeof generalComponentTextsEnUS> = {
  'form_item.choose': '选择',
  'form_item.clear': '清除',
  'form_item.done': '完成',
  'form_item.edit': '编辑',
  'form_item.scan': '扫描',
  'form_item.required': '必填',
  'form_item.photo': '照片{{number}}',

  'document_list.select': '选择',
  'document_list.end_selection': '结束选择',
  'document_list.help': '帮助',

  'text_input.clear': '清除',
  'text_input.search': '搜索',

  'navigation_bar.back': '返回',
  'navigation_bar.close': '关闭',

  loading: '加载中',

  'lost_answer.title': '未收到答复',
  'lost_answer.notDone': '{{reason}}\n服务器上目前没有变化，可以重试。',
  'lost_answer.underWay': '{{reason}}\n服务器上目前没有变化，但可能仍在处理。请等待一分钟后再重试。',
  'lost_answer.unseen': '{{reason}}\n服务器可能已经处理成功。网络恢复后可以在这里重试，不会重复处理。',
  'lost_answer.unknown': '{{reason}}\n服务器可能已经处理成功，重试前请先查看最新状态。',
  'lost_answer.unknownInList': '{{reason}}\n服务器可能已经处理成功，重试前请先到“{{list}}”列表中确认。',

  'page_control.page': '第{{page}}页，共{{count}}页',

  'screen_loading_view.retry': '重试',
  'screen_error.message': '无法显示：服务器返回的数据格式异常。请重试或返回。',
};
