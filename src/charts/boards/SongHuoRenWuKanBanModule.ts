import type {DateFlag} from '@/core/dates/dateFlags';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {BoardModule, type BoardTile} from './BoardModule';

/** All delivery orders by day (送货任务看板). */
export class SongHuoRenWuKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.songHuoRenWuKanBan;

  override getTiles(): BoardTile[] {
    const days = (flag: DateFlag, start?: string, end?: string) =>
      RequestParamsUtils.getDocumentListTimeIntervalParams(flag, start, end);
    return [
      {
        label: t('components:delivery_task_board.today'),
        count: 'todayCount',
        icon: 'list',
        colorScheme: 'warning',
        details: 'SongHuoListSHRWKB',
        tag: 'TODAY',
        initialParams: days('today'),
      },
      {
        label: t('components:delivery_task_board.tomorrow'),
        count: 'tomorrowCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'SongHuoListSHRWKB',
        tag: 'TOMORROW',
        initialParams: days('tomorrow'),
      },
      {
        label: t('components:delivery_task_board.next_seven_days'),
        count: 'futureSevenCount',
        icon: 'calendar',
        colorScheme: 'info',
        details: 'SongHuoListSHRWKB',
        tag: 'FUTURE_SEVEN',
        initialParams: days('next_7_days'),
      },
      {
        label: t('components:delivery_task_board.yesterday'),
        count: 'yesterdayCount',
        icon: 'calendar',
        colorScheme: 'muted',
        details: 'SongHuoListSHRWKB',
        tag: 'YESTERDAY',
        initialParams: days('yesterday'),
      },
      {
        label: t('components:delivery_task_board.signed_today'),
        count: 'todaySignCount',
        icon: 'check',
        colorScheme: 'success',
        details: 'SongHuoListSHRWKB',
        tag: 'TODAY_SIGN',
        initialParams: {...days('today', 'signStartDate', 'signEndDate'), signed: 'Y'},
      },
      {
        label: t('components:delivery_task_board.unsigned'),
        count: 'notSignCount',
        icon: 'coffee',
        colorScheme: 'muted',
        details: 'SongHuoListSHRWKB',
        tag: 'NOT_SIGN',
        initialParams: {...days('last_30_days'), signed: 'N'},
      },
    ];
  }
}
