import type {QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {MultipleSelectionOperation} from '@/documents/operations/MultipleSelectionOperation';
import {typed} from '@/forms/fields/commonFields';
import type {PurchaseBill, PurchaseBillType} from '@/purchasing/caiGou/PurchaseBill';
import {CaiGouTuiHuoListSimple} from '@/purchasing/select/CaiGouTuiHuoListSimple';
import {purchaseCardContent} from '@/purchasing/select/purchaseCardContent';
import {createPickingDropDowns, inOneTallySet, PickingFilterForm} from './oneTallySet';

const text = textsBelow('business:caigou_tuihuo_list');
const dateKeys = {BUY: 'purchase_date', BACK: 'return_date', both: 'purchase_return_date'} as const;

/** Purchases and returns to tick. `params` are those of the caller; `fixed` ones are laid over them. */
abstract class CaiGouTuiHuoListSingleTallySet extends CaiGouTuiHuoListSimple {
  override card = CaiGouTuiHuoItem;
  override operations = () => [new MultipleSelectionOperation<PurchaseBill>(this.queryKey)];
  override filterForm = () =>
    new PickingFilterForm(this.dateTitle, () => [
      new FormFieldFilterCustomer({title: text('provider'), customerType: 'PROVIDER'}),
      typed(text('summary'), 'content'),
    ]);

  constructor(
    code: string,
    billType: PurchaseBillType | undefined,
    private readonly queryKey: QueryKey,
    params: Params | undefined,
    fixed?: Params,
  ) {
    super(billType, code, {...params, ...fixed, examined: 'Y', originType: 'SELECT'});
  }

  override getListDefaultParams() {
    return inOneTallySet(super.getListDefaultParams());
  }

  override getQuickFilterConfig() {
    return createPickingDropDowns(this.dateTitle);
  }

  private get dateTitle() {
    return text(dateKeys[this.billType ?? 'both']);
  }
}

/** For a new payment: purchases to pay, and the returns that lessen it. */
export class CaiGouTuiHuoListXZFK extends CaiGouTuiHuoListSingleTallySet {
  constructor(queryKey: QueryKey, params?: Params) {
    super('CGTH_XZFK', undefined, queryKey, params, {paied: 'N'});
  }
}

/** For a new adjustment, of purchases or of returns. */
export class CaiGouTuiHuoListXZTZ extends CaiGouTuiHuoListSingleTallySet {
  constructor(queryKey: QueryKey, billType?: PurchaseBillType, params?: Params) {
    super(`CGTH_XZTZ${billType ?? ''}`, billType, queryKey, params);
  }
}

const cardText = textsBelow('components:purchase_return_item');

const CaiGouTuiHuoItem = createPlainCard<PurchaseBill>((bill) =>
  purchaseCardContent(bill, {
    amount: cardText('amount'),
    debt: cardText('debt'),
    date: bill.billType === 'BUY' ? cardText('purchase_date') : cardText('return_date'),
    summary: cardText('summary'),
  }),
);
