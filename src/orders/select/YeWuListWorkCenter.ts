import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {TallySet} from '@/core/state/LoginData';
import {tallySetParams} from '@/core/state/tallySetParams';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {BusinessOrder, BusinessOrderRef} from '../yeWu/BusinessOrder';
import {orderFilters, tallySetFilter} from './orderFilters';
import {YeWuListSimple} from './YeWuListSimple';

/** An order, once for each work centre that makes some of it. */
type WorkCenterRow = BusinessOrder & {billId?: number; estId?: number; estName?: string};

/** Sales orders by work centre. Some companies let other documents refer to orders of all their tally sets. */
export class YeWuListWorkCenter extends YeWuListSimple {
  override card = YeWuListWorkCenterItem;
  override endPoint = ServerEndpoints.yeWuListWorkCenter;
  override filterForm = () => new FilterForm(this.allTallySets);

  constructor(
    code = 'YWD_WORKCENTER',
    private readonly allTallySets?: TallySet[],
  ) {
    super(code, allTallySets?.length ? tallySetParams(allTallySets) : undefined);
  }

  override createDocumentKey({id, wcId}: Pick<BusinessOrder, 'id' | 'wcId'>) {
    return `${id}_${wcId ?? 0}_${this.documentUniqueID}`;
  }

  /** Rows need no id of their own: then the order's tells them apart. Whoever picks a row gets the id of its order. */
  override listDataToDocuments(rows: WorkCenterRow[]) {
    return rows.map((row) => ({
      ...row,
      documentKey: this.createDocumentKey({...row, id: row.id || (row.billId ?? 0)}),
      id: row.billId ?? 0,
      customerId: row.estId,
      customerName: row.estName,
    }));
  }
}

/** An order that a document refers to, as this list would give it. */
export function getBusinessBillWithYeWuListWorkCenter(
  id?: number | null,
  billCode?: string | null,
  wcId?: number,
): BusinessOrderRef | undefined {
  if (!id || !billCode) return undefined;
  return {id, billCode, wcId, documentKey: new YeWuListWorkCenter().createDocumentKey({id, wcId})};
}

const cardText = textsBelow('components:document_list.work_center_item');

const YeWuListWorkCenterItem = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: order.customerName,
  subTitle: order.wcName,
  infos: [
    {title: cardText('order_date'), desc: order.orderDate},
    {title: cardText('summary'), desc: order.description},
  ],
}));

const filterText = textsBelow('business:ye_wu_list.work_center.filter');

class FilterForm extends Form {
  constructor(private readonly allTallySets?: TallySet[]) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: filterText('order_date')}),
      orderFilters.customer(filterText('customer')),
      tallySetFilter(this.allTallySets),
    ];
  }
}
