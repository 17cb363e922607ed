import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {countTile} from '@/documents/display/summaryItems';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {filterBy} from './installationFilters';
import {costTiles, dispatchDays, InstallationList} from './InstallationList';

export class AnZhuangGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangList(this.code);
  }
}

/** All installation orders (安装单) of the user's tally sets. */
export class AnZhuangList extends InstallationList {
  override summaryTiles = [
    countTile('billCount', t('business:anzhuang.summary.all')),
    countTile('billNotExamineCount', t('business:anzhuang.summary.unexamined')),
    countTile('billNotCompleteCount', t('business:anzhuang.summary.uncompleted')),
    countTile('billCompleteCount', t('business:anzhuang.summary.completed')),
    ...costTiles(),
  ];
  override days = dispatchDays();
  override filterForm = filterBy(
    'dispatchDate',
    'planStart',
    'planComplete',
    'examined',
    'completed',
    'overdue',
    'content',
    'department',
    'address',
    'manager',
    'installer',
    'creator',
  );
  // Administrators, too, need the right to make them.
  override createModuleCode = OperationService.hasOperation('SETU_BILL') ? 'XZAZD' : undefined;
}
