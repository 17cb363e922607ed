import {memo} from 'react';
import {OperationService} from '@/core/state/OperationService';
import type {Params} from '@/core/net/SimpleHTTPService';
import {propsAreEqual} from '../cards/propsAreEqual';
import type {DocumentList} from './DocumentList';

let loads = 0;

/**
 * What a view of a list needs to know of it. It is asked once for each list: rights, operations and drop-downs stay
 * while the parameters change.
 */
export function getViewProps<Row extends object>(documentList: DocumentList<Row>, params: Params) {
  const operations = documentList.getOperations().filter(({isHavePermission}) => isHavePermission);
  const ofOneDocument = operations.filter(({isBatchOnly}) => !isBatchOnly);
  const Item = documentList.getDocumentListItem();
  return {
    documentList,
    /** No list shows the rows of another: two may have one identifier, and differ in what they always ask for. */
    loadId: loads++,
    /** What a reset of the filter goes back to. */
    initialParams: params,
    // Rows differ in little else than their document: one place decides when they are drawn again.
    DocumentListItem: memo(Item, propsAreEqual),
    showsTotals: OperationService.showTotals,
    /** Whether they take a request of their own. */
    hasSummary: documentList.getListSummaryRequestParams() !== undefined && OperationService.showTotals,
    searchConfig: documentList.getSearchConfig(),
    filterConfig: documentList.getFilterConfig(),
    quickFilterConfig: documentList.getQuickFilterConfig(),
    batchableOperations: operations.filter(({allowBatch}) => allowBatch),
    frequentOperations: ofOneDocument.filter(({isFrequent}) => isFrequent),
    normalOperations: ofOneDocument.filter(({isFrequent}) => !isFrequent),
  };
}
