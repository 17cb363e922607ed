import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {BusinessOrderItem} from '../yeWu/BusinessOrder';
import {tradedItemCard, TradedItemFilterForm} from './tradedItems';

/** An item that was ordered before, with the day of its order. */
export type TradedItem = BusinessOrderItem & {orderDate?: string};

const text = textsBelow('business:transaction_history');
const cardText = textsBelow('components:business_item');

const JiaoYiLiShiListItem = tradedItemCard<TradedItem>(
  ({orderDate}) => ({title: cardText('order_date'), desc: orderDate}),
  () => OperationService.showBusinessBillCost,
);

/** What one customer has ordered before (交易历史), to be ordered again. */
export class YeWuItemsListJYLS extends DocumentList<TradedItem> {
  override documentName = text('document_name');
  override card = JiaoYiLiShiListItem;
  override endPoint = ServerEndpoints.yeWuItemListJYLS;
  override searchPlaceholder = text('summary');
  override filterForm = () => new TradedItemFilterForm(text('order_date'));
  override days = new ListDays({title: text('order_date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      ORDER_DATE_D: text('sort.order_date'),
      BILL_CODE_D: text('sort.bill_code'),
    }),
  ];

  constructor(initialParams: {estId?: number; originType: 'SELECT'}) {
    super('YeWuItemListJYLS', initialParams);
  }
}
