import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {BoardFilterForm} from './BoardFilterForm';
import {BoardModule, type BoardTile} from './BoardModule';

/** The boards of production: tasks and the people who do them. */

/** Has both keys: the one without a value clears what the list would begin with. */
const tasks = ({taskStatus, urge}: {taskStatus?: 'D' | 'N' | 'P'; urge?: 'Y'}): Params => ({
  taskStatus,
  urge,
});

/** The tasks of a department (生产任务看板). */
export class ShengChanRenWuKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.shengChanRenWuKanBan;

  override getInitialParams() {
    return {...super.getInitialParams(), ...RequestParamsUtils.getMyDepartmentParams()};
  }

  override getFilterForm() {
    return new BoardFilterForm(['department', 'tallySets']);
  }

  override getHelp() {
    return {
      title: t('components:sheng_chan_ren_wu_kan_ban.help.title'),
      message: t('components:sheng_chan_ren_wu_kan_ban.help.content'),
    };
  }

  override getTiles(): BoardTile[] {
    const {startDate, endDate} = DateUtils.dateFlagToTimeInterval('today');
    return [
      {
        label: t('components:sheng_chan_ren_wu_kan_ban.labels.producing'),
        count: 'producingCount',
        icon: 'gear',
        colorScheme: 'success',
        details: 'TaskManage',
        tag: 0,
        initialParams: tasks({taskStatus: 'D'}),
      },
      {
        label: t('components:sheng_chan_ren_wu_kan_ban.labels.unassigned'),
        count: 'undistCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'TaskManage',
        tag: 0,
        initialParams: tasks({taskStatus: 'N'}),
      },
      {
        label: t('components:sheng_chan_ren_wu_kan_ban.labels.paused'),
        count: 'stopCount',
        icon: 'coffee',
        colorScheme: 'muted',
        details: 'TaskManage',
        tag: 0,
        initialParams: tasks({taskStatus: 'P'}),
      },
      {
        label: t('components:sheng_chan_ren_wu_kan_ban.labels.urgent'),
        count: 'urgentCount',
        icon: 'alarm',
        colorScheme: 'danger',
        details: 'TaskManage',
        tag: 0,
        initialParams: tasks({urge: 'Y'}),
      },
      {
        label: t('components:sheng_chan_ren_wu_kan_ban.labels.terminated_today'),
        count: 'termCount',
        icon: 'list',
        colorScheme: 'warning',
        details: 'TaskManage',
        tag: 1,
        initialParams: tasks({}),
      },
      {
        label: t('components:sheng_chan_ren_wu_kan_ban.labels.completed_today'),
        count: 'todayFinishedCount',
        icon: 'check',
        colorScheme: 'tertiary',
        details: 'TaskManage',
        tag: 2,
        initialParams: {...tasks({}), startCompleteTime: startDate, endCompleteTime: endDate},
      },
    ];
  }
}

/** Who of a department takes tasks, and who has none (生产人员执行看板). */
export class ShengChanRenYuanZhiXingKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.shengChanRenYuanZhiXingKanBan;

  override getInitialParams() {
    return RequestParamsUtils.getMyDepartmentParams();
  }

  override getFilterForm() {
    return new BoardFilterForm(['department']);
  }

  override getHelp() {
    return {
      title: t('components:sheng_chan_ren_yuan_zhi_xing_kan_ban.help_title'),
      message: t('components:sheng_chan_ren_yuan_zhi_xing_kan_ban.help_message'),
    };
  }

  override getTiles(params: Params): BoardTile[] {
    return [
      {
        label: t('components:sheng_chan_ren_yuan_zhi_xing_kan_ban.accepting_orders'),
        count: 'startCount',
        icon: 'gear',
        colorScheme: 'success',
        details: 'ShengChanRenYuanZhiXingGuanLi',
        tag: 'accepting_orders',
        initialParams: params,
      },
      {
        label: t('components:sheng_chan_ren_yuan_zhi_xing_kan_ban.stopped_orders'),
        count: 'stopCount',
        icon: 'coffee',
        colorScheme: 'muted',
        details: 'ShengChanRenYuanZhiXingGuanLi',
        tag: 'stop_accepting',
        initialParams: params,
      },
      {
        label: t('components:sheng_chan_ren_yuan_zhi_xing_kan_ban.idle'),
        count: 'freeCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'ShengChanRenYuanZhiXingGuanLi',
        tag: 'idle',
        initialParams: params,
      },
    ];
  }
}

/** The user's own tasks (我的任务看板). */
export class WoDeRenWuKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.woDeRenWuKanBan;

  override getHelp() {
    return {
      title: t('components:charts.task_dashboard.help_title'),
      message: t('components:charts.task_dashboard.help_message'),
    };
  }

  override getTiles(): BoardTile[] {
    return [
      {
        label: t('components:charts.task_dashboard.producing'),
        count: 'producingCount',
        icon: 'gear',
        colorScheme: 'success',
        details: 'MyTask',
        tag: 0,
        initialParams: tasks({taskStatus: 'D'}),
      },
      {
        label: t('components:charts.task_dashboard.urgent'),
        count: 'urgentCount',
        icon: 'alarm',
        colorScheme: 'danger',
        details: 'MyTask',
        tag: 0,
        initialParams: tasks({urge: 'Y'}),
      },
      {
        label: t('components:charts.task_dashboard.paused'),
        count: 'stopCount',
        icon: 'coffee',
        colorScheme: 'muted',
        details: 'MyTask',
        tag: 0,
        initialParams: tasks({taskStatus: 'P'}),
      },
      {
        label: t('components:charts.task_dashboard.today_finished'),
        count: 'todayFinishedCount',
        icon: 'check',
        colorScheme: 'success',
        details: 'MyTask',
        tag: 1,
        initialParams: tasks({}),
      },
    ];
  }
}
