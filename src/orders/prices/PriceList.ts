import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import type {RowView} from '@/documents/RowView';
import type {DropDownMenuConfig} from '@/documents/filters/DropDownMenuConfig';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {DocumentList, type LoadedPages} from '@/documents/lists/DocumentList';
import {PriceDetail} from './PriceDetail';
import {PriceHandbookProjectTypeDropDownMenuConfig} from './PriceHandbookProjectTypeDropDownMenuConfig';
import type {PriceItem} from './PriceItem';
import {PriceListItem} from './PriceListItem';

export type PriceListParams = {
  /** "STA": the prices of a price book. "EST": those agreed with a customer or an outsourcing supplier. */
  priceType?: 'STA' | 'EST';
  /** The id of that book, customer or supplier. */
  estId?: number;
  estType?: 'CLIENT' | 'COOPERATOR';
};

/** Prices to choose from. Whoever learns only later whose they are changes `initialParams` before the list shows. */
export class PriceList extends DocumentList<PriceItem> {
  override documentName = t('business:price_list.price');
  override card: RowView<DocumentListItemProps<PriceItem>> = PriceListItem;
  override documentDetail = new PriceDetail();
  override endPoint = ServerEndpoints.priceListPage;
  override searchPlaceholder = t('business:price_list.search_placeholder');
  override quickFilters = (): DropDownMenuConfig[] => {
    const {priceType, estId} = this.initialParams;
    return priceType === 'STA' && estId ? [new PriceHandbookProjectTypeDropDownMenuConfig(estId)] : [];
  };

  constructor(override initialParams: PriceListParams = {}) {
    super('PriceHandbookItemList');
  }

  /** Prices belong to no tally set. */
  override getListDefaultParams(): Params {
    return {makeTypeId: undefined, makeTypeName: undefined, ...this.initialParams};
  }

  override getListDataPageParams(loaded?: LoadedPages<PriceItem>) {
    return {pageSize: 10, pageNum: (loaded?.allPages.length ?? 0) + 1};
  }
}
