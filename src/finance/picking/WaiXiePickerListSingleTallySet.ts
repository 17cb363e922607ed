import type {QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {amountAndDebt} from '@/documents/cards/amountAndDebt';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {MultipleSelectionOperation} from '@/documents/operations/MultipleSelectionOperation';
import {typed} from '@/forms/fields/commonFields';
import {WaiXieListSimple} from '@/purchasing/select/WaiXieListSimple';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {createPickingDropDowns, inOneTallySet, PickingFilterForm} from './oneTallySet';

const text = textsBelow('business:form.outsourcing_list');

/** Outsourcing orders to tick. `params` are those of the caller; `fixed` ones are laid over them. */
abstract class WaiXiePickerListSingleTallySet extends WaiXieListSimple {
  override operations = () => [new MultipleSelectionOperation<OutsourcingOrder>(this.queryKey)];
  override filterForm = () =>
    new PickingFilterForm(text('date'), () => [
      new FormFieldFilterCustomer({title: text('cooperator'), customerType: 'COOPERATOR'}),
      typed(text('description'), 'content'),
    ]);

  constructor(
    code: string,
    private readonly queryKey: QueryKey,
    params: Params | undefined,
    fixed?: Params,
  ) {
    super(code, {...params, ...fixed, examined: 'Y', originType: 'SELECT'});
  }

  override getListDefaultParams() {
    return inOneTallySet(super.getListDefaultParams());
  }

  override getQuickFilterConfig() {
    return createPickingDropDowns(text('date_filter.title'));
  }
}

/** For a new payment: what is still to be paid. */
export class WaiXieListXZFK extends WaiXiePickerListSingleTallySet {
  override card = WaiXieListXZFKItem;

  constructor(queryKey: QueryKey, params?: Params) {
    super('WXD_XZFK', queryKey, params, {paied: 'N'});
  }
}

/** For a new adjustment. */
export class WaiXieListXZTZ extends WaiXiePickerListSingleTallySet {
  override card = WaiXieListXZTZItem;

  constructor(queryKey: QueryKey, params?: Params) {
    super('WXD_XZTZ', queryKey, params);
  }
}

const {amountOf} = DocumentContentUtils;
const listText = textsBelow('components:document_list');
const orderText = textsBelow('components:outsourcing_document');

const WaiXieListXZFKItem = createPlainCard<OutsourcingOrder>((order) => ({
  billCode: order.cooperBillCode,
  title: order.cooperator,
  subTitle: order.debtCost ? listText('debt_amount', amountOf(order.debtCost)) : undefined,
  infos: [
    {title: listText('cooper_date'), desc: order.cooperDate},
    {title: listText('description'), desc: order.description},
  ],
}));

const WaiXieListXZTZItem = createPlainCard<OutsourcingOrder>((order) => ({
  billCode: order.cooperBillCode,
  title: order.cooperator,
  ...amountAndDebt(order, `${orderText('amount')}：`, `${orderText('debt')}：`),
  infos: [
    {title: `${orderText('cooper_date')}：`, desc: order.cooperDate},
    {title: `${orderText('summary')}：`, desc: order.description},
  ],
}));
