import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {BoardModule, type BoardTile} from './BoardModule';

/** Material requisitions that wait for the warehouse (出入库看板). */
export class ChuRuKuKanBanModule extends BoardModule {
  protected override endPoint = ServerEndpoints.chuRuKuKanBan;

  override getInitialParams() {
    return RequestParamsUtils.getDocumentListTimeIntervalParams('last_30_days');
  }

  override getFilterForm() {
    return undefined;
  }

  override getTiles(): BoardTile[] {
    return [
      {
        label: t('components:chu_ru_ku_kanban.ling_liao_shen_qing'),
        count: 'getStuffOutCount',
        icon: 'list',
        colorScheme: 'warning',
        details: 'LingLiaoListCJLLCK',
        initialParams: {eventType: 'GET_STUFF_OUT'},
      },
      {
        label: t('components:chu_ru_ku_kanban.che_jian_ling_liao_shen_he'),
        count: 'getStuffExamCount',
        icon: 'clock',
        colorScheme: 'primary',
        details: 'LingLiaoListCJLLSH',
        initialParams: {eventType: 'GET_STUFF_EXAM'},
      },
    ];
  }
}
