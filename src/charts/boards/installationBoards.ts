import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {BoardModule, type BoardTile} from './BoardModule';

/** The boards of installation: orders and the people who install them. */

/** All installation orders (安装任务看板). */
export class AnZhuangRenWuKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.anZhuangRenWuKanBan;

  override getTiles(): BoardTile[] {
    return [
      {
        label: t('components:an_zhuang_ren_wu_kan_ban.today'),
        count: 'todayCount',
        icon: 'list',
        colorScheme: 'warning',
        details: 'AnZhuangListAZRWKB',
        tag: 'today',
      },
      {
        label: t('components:an_zhuang_ren_wu_kan_ban.tomorrow'),
        count: 'tomorrowCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'AnZhuangListAZRWKB',
        tag: 'tomorrow',
      },
      {
        label: t('components:an_zhuang_ren_wu_kan_ban.day_after_tomorrow'),
        count: 'afterCount',
        icon: 'calendar',
        colorScheme: 'info',
        details: 'AnZhuangListAZRWKB',
        tag: 'after',
      },
      {
        label: t('components:an_zhuang_ren_wu_kan_ban.in_progress'),
        count: 'doingCount',
        icon: 'gear',
        colorScheme: 'tertiary',
        details: 'AnZhuangListAZRWKB',
        tag: 'doing',
      },
      {
        label: t('components:an_zhuang_ren_wu_kan_ban.to_be_assigned'),
        count: 'notAllocCount',
        icon: 'coffee',
        colorScheme: 'muted',
        details: 'AnZhuangListAZRWKB',
        tag: 'setup_task_blue',
      },
      {
        label: t('components:an_zhuang_ren_wu_kan_ban.completed_today'),
        count: 'todayCompleteCount',
        icon: 'check',
        colorScheme: 'success',
        details: 'AnZhuangListYWG',
        initialParams: {
          eventType: 'TODAY_COMPLETE',
          ...RequestParamsUtils.getDocumentListTimeIntervalParams('today', 'realStartDate', 'realEndDate'),
        },
      },
    ];
  }
}

/** The user's own installation orders (我的安装任务). */
export class WoDeAnZhuangRenWuKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.woDeAnZhuangRenWuKanBan;

  override getTiles(): BoardTile[] {
    return [
      {
        label: t('components:installation_task.today'),
        count: 'todayCount',
        icon: 'list',
        colorScheme: 'warning',
        details: 'AnZhuangListWDAZRW',
        tag: 'today',
      },
      {
        label: t('components:installation_task.tomorrow'),
        count: 'tomorrowCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'AnZhuangListWDAZRW',
        tag: 'tomorrow',
      },
      {
        label: t('components:installation_task.day_after'),
        count: 'afterCount',
        icon: 'calendar',
        colorScheme: 'info',
        details: 'AnZhuangListWDAZRW',
        tag: 'after',
      },
      {
        label: t('components:installation_task.today_completed'),
        count: 'todayCompleteCount',
        icon: 'check',
        colorScheme: 'success',
        details: 'AnZhuangListWDAZRW',
        tag: 'today_complete',
      },
      {
        label: t('components:installation_task.overdue'),
        count: 'overdueCount',
        icon: 'alarm',
        colorScheme: 'danger',
        details: 'AnZhuangListWDAZRW',
        tag: 'overdued',
      },
      {
        label: t('components:installation_task.in_progress'),
        count: 'doingCount',
        icon: 'gear',
        colorScheme: 'tertiary',
        details: 'AnZhuangListWDAZRW',
        tag: 'doing',
      },
    ];
  }
}

/** How many people install on each of the next days (安装人员执行看板). */
export class AnZhuangRenYuanZhiXingKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.anZhuangRenYuanZhiXingKanBan;

  override getInitialParams() {
    return {};
  }

  override getFilterForm() {
    return undefined;
  }

  override getTiles(): BoardTile[] {
    return [
      {
        label: t('components:an_zhuang_ren_yuan_zhi_xing_kan_ban.today'),
        count: 'todayCount',
        icon: 'list',
        colorScheme: 'warning',
        details: 'AnZhuangRenYuanList',
        title: t('components:an_zhuang_ren_yuan_zhi_xing_kan_ban.today_staff'),
        initialParams: {eventType: 'TODAY'},
      },
      {
        label: t('components:an_zhuang_ren_yuan_zhi_xing_kan_ban.tomorrow'),
        count: 'tomorrowCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'AnZhuangRenYuanList',
        title: t('components:an_zhuang_ren_yuan_zhi_xing_kan_ban.tomorrow_staff'),
        initialParams: {eventType: 'TOMORROW'},
      },
      {
        label: t('components:an_zhuang_ren_yuan_zhi_xing_kan_ban.after'),
        count: 'afterCount',
        icon: 'calendar',
        colorScheme: 'info',
        details: 'AnZhuangRenYuanList',
        title: t('components:an_zhuang_ren_yuan_zhi_xing_kan_ban.after_stafff'),
        initialParams: {eventType: 'AFTER'},
      },
    ];
  }
}
