import type {homeBoardTextsEnUS} from '../../en-US/components/homeBoards';
import type {Translation} from '../../TextKey';

/** Rankings, the cash card and the task boards of the home screen, and the switch that takes or refuses new tasks. */
export const homeBoardTextsZhCN: Translation<typeof homeBoardTextsEnUS> = {
  'xian_jin_shou_zhi_item.income': '收入',
  'xian_jin_shou_zhi_item.business_income': '业务收入',
  'xian_jin_shou_zhi_item.other_income': '其他收入',
  'xian_jin_shou_zhi_item.prepaid_income': '预存收入',
  'xian_jin_shou_zhi_item.expense': '支出',
  'xian_jin_shou_zhi_item.outsourcing_expense': '外协支出',
  'xian_jin_shou_zhi_item.purchase_expense': '采购支出',
  'xian_jin_shou_zhi_item.other_expense': '其他支出',
  'xian_jin_shou_zhi_item.total': '合计',

  'sheng_chan_ren_wu_kan_ban.help.title': '帮助',
  'sheng_chan_ren_wu_kan_ban.help.content': '任务总数 = 生产中 + 待分配 + 暂停',
  'sheng_chan_ren_wu_kan_ban.labels.producing': '生产中',
  'sheng_chan_ren_wu_kan_ban.labels.urgent': '加急',
  'sheng_chan_ren_wu_kan_ban.labels.unassigned': '待分配',
  'sheng_chan_ren_wu_kan_ban.labels.paused': '暂停',
  'sheng_chan_ren_wu_kan_ban.labels.terminated_today': '今天终止',
  'sheng_chan_ren_wu_kan_ban.labels.completed_today': '今天已完成',

  'sheng_chan_ren_yuan_zhi_xing_kan_ban.help_title': '帮助',
  'sheng_chan_ren_yuan_zhi_xing_kan_ban.help_message': '生产人员总数 = 正在接单 + 停止接单',
  'sheng_chan_ren_yuan_zhi_xing_kan_ban.accepting_orders': '正在接单',
  'sheng_chan_ren_yuan_zhi_xing_kan_ban.stopped_orders': '停止接单',
  'sheng_chan_ren_yuan_zhi_xing_kan_ban.idle': '空闲',

  'an_zhuang_ren_wu_kan_ban.today': '今天',
  'an_zhuang_ren_wu_kan_ban.tomorrow': '明天',
  'an_zhuang_ren_wu_kan_ban.day_after_tomorrow': '后天',
  'an_zhuang_ren_wu_kan_ban.in_progress': '安装中',
  'an_zhuang_ren_wu_kan_ban.to_be_assigned': '待分配',
  'an_zhuang_ren_wu_kan_ban.completed_today': '今天已完工',

  'an_zhuang_ren_yuan_zhi_xing_kan_ban.today': '今天',
  'an_zhuang_ren_yuan_zhi_xing_kan_ban.today_staff': '今天的安装人员',
  'an_zhuang_ren_yuan_zhi_xing_kan_ban.tomorrow': '明天',
  'an_zhuang_ren_yuan_zhi_xing_kan_ban.tomorrow_staff': '明天的安装人员',
  'an_zhuang_ren_yuan_zhi_xing_kan_ban.after': '后天',
  'an_zhuang_ren_yuan_zhi_xing_kan_ban.after_stafff': '后天的安装人员',

  'installation_task.today': '今天',
  'installation_task.tomorrow': '明天',
  'installation_task.day_after': '后天',
  'installation_task.today_completed': '今天已完工',
  'installation_task.overdue': '已超期',
  'installation_task.in_progress': '安装中',

  'delivery_task_board.today': '今天',
  'delivery_task_board.tomorrow': '明天',
  'delivery_task_board.next_seven_days': '未来7天',
  'delivery_task_board.yesterday': '昨天',
  'delivery_task_board.signed_today': '今天签收',
  'delivery_task_board.unsigned': '未签收',

  'delivery_task_dashboard.unspecified': '未指定',
  'delivery_task_dashboard.today_signed': '今天签收',
  'delivery_task_dashboard.today_unsigned': '今天未签收',
  'delivery_task_dashboard.yesterday_signed': '昨天签收',
  'delivery_task_dashboard.yesterday_unsigned': '昨天未签收',
  'delivery_task_dashboard.today': '今天',
  'delivery_task_dashboard.yesterday': '昨天',

  'chu_ru_ku_kanban.ling_liao_shen_qing': '领料申请',
  'chu_ru_ku_kanban.che_jian_ling_liao_shen_he': '车间领料审核',

  'order_status.stop_receiving': '停止接单',
  'order_status.start_receiving': '开始接单',

  'my_task_screen_bottom_bar.current_status': '当前状态：',
  'my_task_screen_bottom_bar.receiving_orders': '正在接单...',
  'my_task_screen_bottom_bar.stopped_receiving': '已停止接单',
  'my_task_screen_bottom_bar.refresh_countdown': '刷新倒计时：',
  'my_task_screen_bottom_bar.seconds': '秒',
  'my_task_screen_bottom_bar.stop_receiving': '停止接单',
  'my_task_screen_bottom_bar.start_receiving': '开始接单',
  'my_task_screen_bottom_bar.stop_fail': '停止接单失败！',
  'my_task_screen_bottom_bar.start_fail': '开始接单失败！',
};
