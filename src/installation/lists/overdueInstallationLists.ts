import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {t} from '@/i18n/translate';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {AnZhuangIdentityQuickFilter} from './AnZhuangIdentityQuickFilter';
import {filterBy, sortBy} from './installationFilters';
import {InstallationList} from './InstallationList';

const INSTALLER = 'AZY';

const filters = ['orderCode', 'content', 'department', 'address', 'manager'] as const;
const sort = () => sortBy('BILL_CODE', 'EST_NAME', 'BILL_DATE');

export class AnZhuangGuanLiModuleAZJJCQ extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangListAZJJCQ(TLRoleService.activeRole?.code ?? INSTALLER);
  }
}

/** Installations that are due soon. Installers see only their own, and have no roles to choose from. */
export class AnZhuangListAZJJCQ extends InstallationList {
  override endPoint = ServerEndpoints.AnZhuangDanJiJiangChaoQiList;
  override summaryTiles = billTiles(OperationService.showSetupBillCost);
  override defaultParams = {examined: 'Y'};

  constructor(roleType: string) {
    super(`AZGL${roleType}`);
    this.searchPlaceholder += t('business:documents.anzhuang_dan.near_overdue_reminder');
    this.fixedParams = {eventType: 'SETUP_ALMOST_OVERDUE', roleType};
    const isInstaller = roleType === INSTALLER;
    this.quickFilters = () => (isInstaller ? [sort()] : [new AnZhuangIdentityQuickFilter(), sort()]);
    this.filterForm = isInstaller ? filterBy(...filters) : filterBy(...filters, 'installer');
  }
}

export class AnZhuangGuanLiModuleAZYCQ extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangListAZYCQ(this.code);
  }
}

/** Installations that should be done by now. Here the days of the list are those of the planned start. */
export class AnZhuangListAZYCQ extends InstallationList {
  override endPoint = ServerEndpoints.AnZhuangDanChaoQiList;
  override fixedParams = {eventType: 'SETUP_ALREADY_OVERDUE'};
  override summaryTiles = billTiles(OperationService.showSetupBillCost);
  override defaultParams = {examined: 'Y'};
  override days = new ListDays({title: t('business:anzhuang.filter.plan_start')});
  override quickFilters = () => [new AnZhuangIdentityQuickFilter(), sort()];
  override filterForm = filterBy('startUntilToday', ...filters, 'installer');
}
