import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import {installationTaskOperations} from '../anZhuang/anZhuangOperations';
import {AnZhuangIdentityQuickFilter} from './AnZhuangIdentityQuickFilter';
import {filterBy, sortBy} from './installationFilters';
import {InstallationList, waitingDays} from './InstallationList';

/** The tiles of the board: what their lists are called, and which orders they have. */
const tiles: Record<string, {title: () => string; params: Params}> = {
  today: {
    title: () => t('components:an_zhuang_ren_wu_kan_ban.today'),
    params: {eventType: 'TODAY', completed: 'N'},
  },
  tomorrow: {
    title: () => t('components:an_zhuang_ren_wu_kan_ban.tomorrow'),
    params: {eventType: 'TOMORROW', completed: 'N'},
  },
  after: {
    title: () => t('components:an_zhuang_ren_wu_kan_ban.day_after_tomorrow'),
    params: {eventType: 'AFTER', completed: 'N'},
  },
  doing: {
    title: () => t('components:an_zhuang_ren_wu_kan_ban.in_progress'),
    params: {eventType: 'DOING', completed: 'N'},
  },
  setup_task_blue: {
    title: () => t('components:an_zhuang_ren_wu_kan_ban.to_be_assigned'),
    params: {eventType: 'SETUP_TASK_BLUE'},
  },
};

const filters = ['overdue', 'content', 'address', 'department', 'manager', 'installer', 'creator'] as const;

/** The open installations behind one tile of the board of installation tasks. */
export class AnZhuangListAZRWKB extends InstallationList {
  override defaultParams = {examined: 'Y'};
  override filterForm = filterBy(...filters);
  override operations = installationTaskOperations;

  constructor(tag: string) {
    super('AZRWKB');
    this.documentListName = tiles[tag]?.title() ?? tag;
    this.fixedParams = tiles[tag]?.params;
    if (tag !== 'setup_task_blue') return;
    this.days = waitingDays();
    this.quickFilters = () => [new AnZhuangIdentityQuickFilter(true), sortBy()];
    this.filterForm = filterBy('dispatchDate', ...filters);
  }
}
