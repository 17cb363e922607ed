import {summaryToItems} from '@/core/display/summaryItems';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {createWorkbenchDateFilter, getWorkbenchParams} from '@/documents/filters/workbenchFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  DocumentListFilterConfig,
  DocumentListQuickFilterConfig,
  DocumentListSearchConfig,
} from '@/documents/lists/listConfigs';
import type {BusinessOrder, BusinessOrderRef} from './BusinessOrder';
import {YeWuDetail} from './YeWuDetail';
import {YeWuFilterForm} from './YeWuFilterForm';
import {YeWuListItem} from './YeWuListItem';
import {yeWuOperations} from './yeWuOperations';

/** All sales orders (业务单). Charts and customers open it with parameters of their own. */
export class YeWuList extends DocumentList<BusinessOrder> {
  override documentName = t('business:document_list.ye_wu.title');
  override documentDetail = new YeWuDetail();

  constructor(
    code = 'YWGL',
    /** Laid over the defaults; a key without a value takes that default away. */
    readonly initialParams?: Params,
    /** Whether new orders can be made from here. */
    private readonly hasCreater = false,
  ) {
    super(code);
  }

  override getDocumentListItem() {
    return YeWuListItem;
  }
  override getListRequestParams() {
    return {endPoint: ServerEndpoints.yeWuDanList};
  }
  override getListSummaryRequestParams() {
    return {endPoint: ServerEndpoints.yeWuDanListSummary};
  }
  override getListDefaultParams() {
    return getWorkbenchParams(this.initialParams);
  }
  override getSearchConfig() {
    return new DocumentListSearchConfig(t('business:document_list.ye_wu.search_placeholder'));
  }
  override getQuickFilterConfig() {
    return new DocumentListQuickFilterConfig([
      createWorkbenchDateFilter(t('business:document_list.ye_wu.filter.order_date')),
      QuickSortConfig.of(t('business:document_list.ye_wu.sort.default'), {
        BILL_CODE: t('business:document_list.ye_wu.sort.bill_number'),
        ORDER_DATE: t('business:document_list.ye_wu.sort.order_date'),
        DELIVER_DATE: t('business:document_list.ye_wu.sort.delivery_date'),
        COST: t('business:document_list.ye_wu.sort.amount'),
      }),
    ]);
  }
  override getFilterConfig() {
    return new DocumentListFilterConfig(new YeWuFilterForm());
  }
  override listSummaryDataToSummaryItems({costSum, debtCostSum, ...counts}: OrderSums) {
    return summaryToItems(OperationService.showBusinessBillCost ? {...counts, costSum, debtCostSum} : counts);
  }
  override getOperations() {
    return yeWuOperations();
  }
  override getCreateModuleCode() {
    return this.hasCreater ? 'XZYWD' : undefined;
  }
}

type OrderSums = {costSum?: number; debtCostSum?: number};

/** An order that another document names, as a list would give it: so that list shows it as chosen. */
export function getBusinessBillWithYeWuList(
  list: DocumentList<BusinessOrder>,
  id?: number | null,
  billCode?: string | null,
): BusinessOrderRef | undefined {
  if (!id || !billCode) return undefined;
  return {id, billCode, documentKey: list.createDocumentKey({id, billCode})};
}
