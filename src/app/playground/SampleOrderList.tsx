/*
 * Configures a document list of orders by overriding its methods: the requests for the rows and
 * the summary, the search, the filters, the sorting and the operations. Each order is turned into
 * a card that shows whether it is examined. The operations have a view that draws nothing; once
 * mounted it announces every target as deleted and asks to be closed, without a request to the
 * server.
 */
import {useEffect} from 'react';
import {DEFAULT_EXAMINED_VALUES} from '@/core/display/segmentedValueLists';
import {announceDocument} from '@/core/notifications/announceDocument';
import {createDocumentCard} from '@/documents/cards/createCard';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {QuickSortConfig, QuickSortOption} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  DocumentListFilterConfig,
  DocumentListQuickFilterConfig,
  DocumentListSearchConfig,
} from '@/documents/lists/listConfigs';
import {DocumentOperation, type DocumentOperationViewProps} from '@/documents/operations/DocumentOperation';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';

type Order = {
  id: number;
  billCode: string;
  customerName: string;
  orderDate: string;
  cost: number;
  /**
   * The card takes 'Y' as examined and anything else as open, while `HideOperation` asks for
   * exactly 'N'. An order with another value would look open and still not be valid for hiding.
   */
  examined: string;
};

/** The sales orders of the sample server, to try lists on until their own room is built. */
export class SampleOrderList extends DocumentList<Order> {
  documentName = 'Order';
  override helpInfo = {title: 'Orders', desc: 'Hiding an order takes it out of this list only.'};

  getDocumentListItem() {
    return OrderCard;
  }
  override getListRequestParams() {
    return {endPoint: '/v1/api/business/bill/list/page'};
  }
  override getListSummaryRequestParams() {
    return {endPoint: '/v1/api/business/bill/list/stat'};
  }
  override getSearchConfig() {
    return new DocumentListSearchConfig('Number or customer');
  }
  override getFilterConfig() {
    return new DocumentListFilterConfig(new OrderFilterForm());
  }
  override getQuickFilterConfig() {
    return new DocumentListQuickFilterConfig([
      new SegmentedValuesQuickFilter('Examined', DEFAULT_EXAMINED_VALUES(), undefined, 'examined'),
      new QuickSortConfig([
        new QuickSortOption('Newest', {sortType: undefined}, 'sort', true),
        new QuickSortOption('Amount', {sortType: 'COST'}),
      ]),
    ]);
  }
  override getOperations() {
    // The two differ in what they accept: the first is valid for unexamined orders and allows
    // batches, the second is valid for any order but allows no batch.
    return [new HideOperation(true), new HideAllOperation()];
  }
}

const OrderCard = createDocumentCard<Order>(({billCode, customerName, orderDate, cost, examined}) => ({
  code: billCode,
  heading: customerName,
  rows: [{title: 'Date: ', desc: orderDate}],
  amounts: [{title: 'Amount: ', desc: cost}],
  badges: [
    {value: examined === 'Y' ? 'Examined' : 'Open', colorScheme: examined === 'Y' ? 'success' : 'warning'},
  ],
}));

class OrderFilterForm extends Form {
  getFields() {
    return [new FormFieldTimeInterval({title: 'Date'})];
  }
}

/** Takes documents out of the list without asking the server. */
class HideOperation extends DocumentOperation<Order> {
  name = 'Hide';
  type = 'delete' as const;
  override colorScheme = 'red' as const;
  override allowBatch = true;

  /**
   * An order with 'N' passes and one with 'Y' doesn't.
   */
  isValid({examined}: Order) {
    return examined === 'N';
  }
  getDocumentOperationView() {
    return HideView;
  }
}

/**
 * Inherits the view, the type and the colour, so it hides an order in the same way and changes
 * only the name, the check and the batches.
 */
class HideAllOperation extends HideOperation {
  override name = 'Hide, examined or not';
  override allowBatch = false;

  override isValid() {
    return true;
  }
}

/**
 * Mounting this view is what carries out the operation, as there is nothing to confirm.
 */
function HideView({targets, onRequestClose}: DocumentOperationViewProps<Order>) {
  // Announcing and closing can change the state of other components, which mustn't happen while
  // React renders, so they wait for an effect. The loop runs first, so every target is announced
  // before the view asks to be closed.
  useEffect(() => {
    for (const target of targets) announceDocument('delete', target);
    onRequestClose();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each press
  }, []);
  return null;
}
