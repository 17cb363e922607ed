import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {TallySet} from '@/core/state/LoginData';
import {tallySetParams} from '@/core/state/tallySetParams';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {ListDays} from '@/documents/filters/ListDays';
import {DocumentList} from '@/documents/lists/DocumentList';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {tallySetFilter} from './orderFilters';

/** One item of a sales order, with what its order says. */
export type BusinessOrderItemRow = {
  id: number;
  billCode: string;
  makeTypeName?: string;
  productName?: string;
  specification?: string;
  finishedContent?: string;
  estName?: string;
  orderDate?: string;
};

/** An item as other documents name it. */
export type BusinessOrderItemRef = {id: number; billCode: string; billId: number; documentKey: string};

const text = textsBelow('business:ye_wu_items');

/** The items of sales orders, where another document refers to one. */
export class YeWuItemsList extends DocumentList<BusinessOrderItemRow> {
  override documentName = text('title');
  override card = YeWuItemsListItem;
  override endPoint = ServerEndpoints.yeWuItemList;
  override searchPlaceholder = text('search_placeholder');
  override days = new ListDays({title: text('ding_huo_date')});
  override filterForm = () => new FilterForm(this.allTallySets);

  constructor(
    code = 'YeWuItemsList',
    private readonly allTallySets?: TallySet[],
  ) {
    super(code, allTallySets?.length ? tallySetParams(allTallySets) : undefined);
  }

  override createDocumentKey({id, billCode}: Pick<BusinessOrderItemRow, 'id' | 'billCode'>) {
    return `${id}_${billCode}_${this.documentUniqueID}`;
  }
}

/** An item that a document refers to, as this list would give it. */
export function getYeWuProjectWithYeWuProjectPickerList(
  id?: number | null,
  billCode?: string | null,
): BusinessOrderItemRef | undefined {
  if (typeof id !== 'number' || typeof billCode !== 'string') return undefined;
  return {id, billCode, billId: 0, documentKey: new YeWuItemsList().createDocumentKey({id, billCode})};
}

const cardText = textsBelow('components:document_list.ye_wu_items');

const YeWuItemsListItem = createPlainCard<BusinessOrderItemRow>((item) => ({
  billCode: item.billCode,
  title: StringUtils.join('-', item.makeTypeName, item.productName, item.specification),
  infos: [
    {title: `${cardText('order_unit')}：`, desc: item.estName},
    {title: `${cardText('order_date')}：`, desc: item.orderDate},
    {title: `${cardText('content')}：`, desc: item.finishedContent},
  ],
}));

class FilterForm extends Form {
  constructor(private readonly allTallySets?: TallySet[]) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('ding_huo_date')}),
      tallySetFilter(this.allTallySets),
    ];
  }
}
