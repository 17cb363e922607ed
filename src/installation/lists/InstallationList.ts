import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {amountTile, countTile, type SummaryTiles} from '@/documents/display/summaryItems';
import type {DropDownMenuConfig} from '@/documents/filters/DropDownMenuConfig';
import {ListDays} from '@/documents/filters/ListDays';
import {DEFAULT_DATE_FLAGS_WORKBENCH} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentList} from '@/documents/lists/DocumentList';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import {AnZhuangListItem} from '../anZhuang/AnZhuangListItem';
import {anZhuangOperations} from '../anZhuang/anZhuangOperations';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {AnZhuangIdentityQuickFilter} from './AnZhuangIdentityQuickFilter';
import {sortBy} from './installationFilters';

const text = textsBelow('business:anzhuang');

/** What the lists of installation orders have in common: each is a table of what it has of its own. */
export abstract class InstallationList extends DocumentList<InstallationOrder> {
  override documentName = text('title');
  override card = AnZhuangListItem;
  override documentDetail = new AnZhuangDetail();
  override endPoint: string = ServerEndpoints.AnZhuangDanList;
  override summaryEndPoint: string = ServerEndpoints.queryAnZhuangDanListSummary;
  override summaryTiles: SummaryTiles = [countTile('billCount', text('summary.all')), ...costTiles()];
  override searchPlaceholder = text('search.placeholder');
  override quickFilters = (): DropDownMenuConfig[] => [new AnZhuangIdentityQuickFilter(), sortBy()];
  override operations = anZhuangOperations;
}

/** For how much, where the user may know. */
export const costTiles = () =>
  OperationService.showSetupBillCost ? [amountTile('costSum', text('summary.amount'))] : [];

export const dispatchDays = () => new ListDays({title: text('filter.dispatch_date')});

/** Orders can wait long for somebody who installs them. */
export const waitingDays = () =>
  new ListDays({
    title: text('filter.dispatch_date'),
    flags: ['unlimited', 'last_90_days', ...DEFAULT_DATE_FLAGS_WORKBENCH.slice(1)],
    preset: 'last_90_days',
  }).ofWhatWaits();
