import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {tradedItemCard, TradedItemFilterForm} from '@/orders/items/tradedItems';
import type {OutsourcingOrderItem} from './OutsourcingItem';

/** An item that was outsourced before, with the day of its order. */
type EarlierItem = OutsourcingOrderItem & {cooperDate?: string};

const text = textsBelow('business:document_list.wai_xie_item');
const cardText = textsBelow('components:document_list.waixie_item');

const WaiXieItemListItem = tradedItemCard<EarlierItem>(({cooperDate}) => ({
  title: cardText('coop_date'),
  desc: cooperDate,
}));

/** What one supplier has made before, to be made again. */
export class WaiXieItemList extends DocumentList<EarlierItem> {
  override documentName = text('title');
  override card = WaiXieItemListItem;
  override endPoint = ServerEndpoints.cooperItemList;
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () => new TradedItemFilterForm(text('filter.date'));
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      COOPER_DATE_D: text('sort.date_desc'),
      COOPER_DATE_A: text('sort.date_asc'),
      BILL_CODE_D: text('sort.bill_code_desc'),
      BILL_CODE_A: text('sort.bill_code_asc'),
    }),
  ];

  constructor(initialParams: {cooperatorId: number}) {
    super('WaiXieItemList', initialParams);
  }
}
