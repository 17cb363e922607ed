import type {QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {amountAndDebt} from '@/documents/cards/amountAndDebt';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {MultipleSelectionOperation} from '@/documents/operations/MultipleSelectionOperation';
import {orderFilters} from '@/orders/select/orderFilters';
import {YeWuListSimple} from '@/orders/select/YeWuListSimple';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {getCostToInvoice} from '../kaiPiao/kaiPiaoDanItemConverters';
import {createPickingDropDowns, inOneTallySet, PickingFilterForm} from './oneTallySet';

const text = textsBelow('business:document_list.business_order');

/** Sales orders to tick. `params` are those of the caller, mostly the customer; `fixed` ones are laid over them. */
abstract class YeWuListSingleTallySet extends YeWuListSimple {
  override days = new ListDays({title: text('order_date')}).ofWhatWaits();
  override operations = () => [new MultipleSelectionOperation<BusinessOrder>(this.queryKey)];
  override filterForm = () =>
    new PickingFilterForm(text('order_date'), () => [
      orderFilters.customer(text('customer')),
      orderFilters.description(text('description')),
      orderFilters.contractCode(text('contract_code')),
    ]);

  constructor(
    code: string,
    private readonly queryKey: QueryKey,
    params: Params | undefined,
    fixed: Params,
  ) {
    super(code, {...params, ...fixed, originType: 'SELECT'});
  }

  override getListDefaultParams() {
    return inOneTallySet(super.getListDefaultParams());
  }

  override getQuickFilterConfig() {
    return createPickingDropDowns(text('order_date'));
  }
}

/** For a new receipt: what is still to be collected. */
export class YeWuListXZSKD extends YeWuListSingleTallySet {
  override card = YeWuListXZSKDItem;

  constructor(queryKey: QueryKey, params?: Params) {
    super('YWD_XZSKD', queryKey, params, {examined: 'Y', collected: 'N', closed: 'N'});
  }
}

/** For a new adjustment. */
export class YeWuListXZTZD extends YeWuListSingleTallySet {
  override card = YeWuListXZTZDItem;

  constructor(queryKey: QueryKey, params?: Params) {
    super('YWD_XZTZD', queryKey, params, {examined: 'Y', closed: 'N'});
  }
}

/** For a new invoice: what has not been invoiced yet. */
export class YeWuListXZKPD extends YeWuListSingleTallySet {
  override card = YeWuListXZKPDItem;

  constructor(queryKey: QueryKey, params?: Params) {
    super('YWD_XZKPD', queryKey, params, {eventType: 'NEED_INVO', closed: 'N'});
  }
}

const {amountOf} = DocumentContentUtils;
const listText = textsBelow('components:document_list');
const orderText = textsBelow('components:business_document');
const invoiceText = textsBelow('components:document_list.items.xzkpd');

/** What an order costs is for those who may know. */
const showsCost = () => OperationService.showBusinessBillCost;

const YeWuListXZSKDItem = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: DocumentContentUtils.nameWithLinkman(order.customerName, order.linkman),
  subTitle:
    showsCost() && order.debtCost ? listText('receivable_amount', amountOf(order.debtCost)) : undefined,
  infos: [
    {title: listText('order_date'), desc: order.orderDate},
    {title: listText('description'), desc: order.description},
  ],
}));

const YeWuListXZTZDItem = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: order.customerName,
  ...(showsCost() && amountAndDebt(order, `${orderText('amount')}：`, `${orderText('debt')}：`)),
  infos: [
    {title: `${orderText('order_date')}：`, desc: order.orderDate},
    {title: `${orderText('summary')}：`, desc: order.description},
  ],
}));

const YeWuListXZKPDItem = createPlainCard<BusinessOrder>((order) => {
  const toInvoice = getCostToInvoice(order);
  return {
    billCode: order.billCode,
    title: DocumentContentUtils.nameWithLinkman(order.customerName, order.linkman),
    subTitle: showsCost() && toInvoice ? invoiceText('waiting_invoice', amountOf(toInvoice)) : undefined,
    infos: [
      {title: invoiceText('order_date'), desc: order.orderDate},
      {title: invoiceText('summary'), desc: order.description},
    ],
  };
});
