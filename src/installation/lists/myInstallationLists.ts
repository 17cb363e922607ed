import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {countTile} from '@/documents/display/summaryItems';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {installationTaskOperations} from '../anZhuang/anZhuangOperations';
import {filterBy, sortBy} from './installationFilters';
import {costTiles, dispatchDays, InstallationList} from './InstallationList';

/** The user's own installation orders: the server knows which they are. */
abstract class MyInstallationList extends InstallationList {
  override endPoint = ServerEndpoints.woDeAnZhuangDanList;
  override summaryEndPoint = ServerEndpoints.woDeAnZhuangDanListSummary;
}

export class AnZhuangGuanLiModuleWDAZD extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangListWDAZD(this.code);
  }
}

/** All of them. */
export class AnZhuangListWDAZD extends MyInstallationList {
  override documentListName = t('business:form.anzhuang_list.my_installation_orders');
  override summaryTiles = [
    countTile('billCount', t('business:form.anzhuang_list.summary.total')),
    ...costTiles(),
  ];
  override days = dispatchDays();
  override filterForm = filterBy(
    'dispatchDate',
    'planStart',
    'planComplete',
    'completed',
    'overdue',
    'content',
    'department',
    'address',
    'manager',
    'creator',
  );
  override operations = installationTaskOperations;
}

/** What the server calls the tiles of the board. */
const eventTypes: Record<string, string> = {
  today: 'TODAY',
  tomorrow: 'TOMORROW',
  after: 'AFTER',
  today_complete: 'TODAY_COMPLETE',
  doing: 'DOING',
  overdued: 'OVERDUED',
};

/** What the user installs, behind one tile of the board of their tasks. */
export class AnZhuangListWDAZRW extends MyInstallationList {
  override summaryTiles = [
    countTile('billCount', t('business:an_zhuang_list.summary.bill_count')),
    ...costTiles(),
  ];
  override quickFilters = () => [sortBy('ADDRESS_D', 'ADDRESS_A')];
  override filterForm = filterBy('content', 'department', 'address', 'manager', 'creator');

  constructor(tag: string) {
    super('WDAZRW');
    // As an installer, whatever the role that is active.
    this.fixedParams = {eventType: eventTypes[tag], roleType: 'AZY'};
  }
}
