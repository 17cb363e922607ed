import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {DEFAULT_PAIED_VALUES} from '@/documents/display/segmentedValueLists';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import type {PurchaseBill} from '../caiGou/PurchaseBill';
import {purchaseCardContent} from './purchaseCardContent';

export type PurchaseBillType = PurchaseBill['billType'];

const text = textsBelow('business:purchase');

/** By the type of the bills; without one there are purchases and returns. */
const wordings = {BUY: 'purchase', BACK: 'return', both: 'both'} as const;

/** Purchases, returns or both, of any date, where another document refers to some. */
export class CaiGouTuiHuoListSimple extends DocumentList<PurchaseBill> {
  private readonly wording;
  override documentName;
  override card = CaiGouTuiHuoListSimpleItem;
  override endPoint = ServerEndpoints.CaiGouTuiHuoDanList;
  override quickFilters = () => {
    const title = text(`date.${this.wording}`);
    return [
      new ListDays({title}).createDropDown(),
      QuickSortConfig.of(t('business:sort.default'), {
        BILL_CODE: t('business:sort.bill_code'),
        EST_NAME: text('supplier'),
        PURCHASE_DATE: title,
        COST: t('business:sort.amount'),
      }),
    ];
  };
  override filterForm = (): Form => new FilterForm(text(`date.${this.wording}`), this.billType);

  constructor(
    protected readonly billType?: PurchaseBillType,
    code = `CGTH_SIMPLE_${billType ?? ''}`,
    initialParams?: Params,
  ) {
    super(code, initialParams);
    this.wording = wordings[billType ?? 'both'];
    this.documentName = text(`document_name.${this.wording}`);
    this.searchPlaceholder = text(`search.${this.wording}`);
    this.defaultParams = {billType};
  }
}

const cardText = textsBelow('components:document_list');

const CaiGouTuiHuoListSimpleItem = createPlainCard<PurchaseBill>((bill) =>
  purchaseCardContent(bill, {
    amount: cardText('amount'),
    debt: cardText('debt'),
    date: bill.billType === 'BUY' ? cardText('purchase_date') : cardText('return_date'),
    summary: cardText('summary'),
  }),
);

class FilterForm extends Form {
  constructor(
    private readonly dateTitle: string,
    private readonly billType: PurchaseBillType,
  ) {
    super();
  }

  override getFields() {
    const paid = this.billType === 'BUY' ? text('payment_status.payment') : text('payment_status.collection');
    return [
      new FormFieldTimeIntervalLimited({title: this.dateTitle}),
      days(t('business:form.examine_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: text('supplier'), customerType: 'PROVIDER'}),
      status(paid, 'paied', DEFAULT_PAIED_VALUES()),
      choice(t('business:form.warehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      typed(t('business:form.summary'), 'content'),
      person(t('business:form.manager'), 'managerId'),
      person(t('business:form.creator'), 'createrId'),
      new FormFieldTallySet(),
    ];
  }
}
