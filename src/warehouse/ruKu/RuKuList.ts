import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {summaryToItems} from '@/core/display/summaryItems';
import {t} from '@/i18n/translate';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {createWorkbenchDateFilter, getWorkbenchParams} from '@/documents/filters/workbenchFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  DocumentListFilterConfig,
  DocumentListQuickFilterConfig,
  DocumentListSearchConfig,
} from '@/documents/lists/listConfigs';
import {AuthorizedStorehouseDropDownMenuConfig} from '../AuthorizedStorehouseDropDownMenuConfig';
import {RuKuDetail} from './RuKuDetail';
import {RuKuFilterForm} from './RuKuFilterForm';
import {RuKuListItem} from './RuKuListItem';
import {ruKuOperations} from './ruKuOperations';
import type {StockInBill} from './StockInBill';

/** Stock-in documents (入库单). */
export class RuKuList extends DocumentList<StockInBill> {
  override documentName = t('business:ru_ku_list.title');
  override documentDetail = new RuKuDetail();

  override getDocumentListItem() {
    return RuKuListItem;
  }
  override getListRequestParams() {
    return {endPoint: ServerEndpoints.RuKuDanList};
  }
  override getListSummaryRequestParams() {
    return {endPoint: ServerEndpoints.queryRuKuDanListSummary};
  }
  override getListDefaultParams() {
    return getWorkbenchParams();
  }
  override getSearchConfig() {
    return new DocumentListSearchConfig(t('business:ru_ku_list.search_placeholder'));
  }
  override getQuickFilterConfig() {
    return new DocumentListQuickFilterConfig([
      createWorkbenchDateFilter(t('business:ru_ku_list.filter.date')),
      new AuthorizedStorehouseDropDownMenuConfig(),
      QuickSortConfig.of(t('business:ru_ku_list.sort.default'), {
        BILL_CODE: t('business:ru_ku_list.sort.bill_code'),
        IN_DATE: t('business:ru_ku_list.sort.in_date'),
        COST: t('business:ru_ku_list.sort.cost'),
      }),
    ]);
  }
  override getFilterConfig() {
    return new DocumentListFilterConfig(new RuKuFilterForm());
  }
  override listSummaryDataToSummaryItems({costSum, ...sums}: {costSum?: number}) {
    return summaryToItems(OperationService.showStorageCost ? {...sums, costSum} : sums);
  }
  override getOperations() {
    return ruKuOperations();
  }
  override getCreateModuleCode() {
    return 'XZRKD';
  }
}
