import type {deliveryAndInstallationCardTextsEnUS} from '../../en-US/components/deliveryAndInstallationCards';
import type {Translation} from '../../TextKey';

/** Cards of delivery orders, installation orders and installers. */
export const deliveryAndInstallationCardTextsZhCN: Translation<typeof deliveryAndInstallationCardTextsEnUS> =
  {
    'song_huo_item.unspecified_area': '未分配区域',
    'song_huo_item.delivery_date': '送货日期：',
    'song_huo_item.sign_time': '签收：',
    'song_huo_item.delivery_address': '送货地址：',
    'song_huo_item.delivery_person': '送货人：',
    'song_huo_item.remark': '备注：',

    'installation_item.dispatch_date': '派单日期：',
    'installation_item.planned_time': '计划时间：',
    'installation_item.installation_address': '安装地址：',
    'installation_item.installation_requirements': '安装要求：',
    'installation_item.installation_manager': '安装负责人：',
    'installation_item.installation_personnel': '安装人员：',
    'installation_item.amount': '金额：',

    'an_zhuang_item.dispatch_date': '派单日期：',
    'an_zhuang_item.plan_time': '计划时间：',
    'an_zhuang_item.completion_date': '完工日期：',
    'an_zhuang_item.installation_address': '安装地址：',
    'an_zhuang_item.installation_manager': '安装负责人：',
    'an_zhuang_item.installation_personnel': '安装人员：',
    'an_zhuang_item.amount': '金额：',

    'setup_item.dispatch_date': '派单日期：',
    'setup_item.plan_time': '计划时间：',
    'setup_item.address': '安装地址：',
    'setup_item.amount': '金额：',

    'an_zhuang_ren_yuan_item.today_tasks': '{{name}}今天的安装任务',
    'an_zhuang_ren_yuan_item.tomorrow_tasks': '{{name}}明天的安装任务',
    'an_zhuang_ren_yuan_item.after_tomorrow_tasks': '{{name}}后天的安装任务',
    'an_zhuang_ren_yuan_item.department': '部门：',
    'an_zhuang_ren_yuan_item.task_count': '任务数：',
  };
