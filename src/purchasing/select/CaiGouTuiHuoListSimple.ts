import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {Form} from '@/forms/Form';
import {CaiGouTuiHuoFilterForm} from '../caiGou/CaiGouTuiHuoFilterForm';
import type {PurchaseBill, PurchaseBillType} from '../caiGou/PurchaseBill';
import {purchaseCardContent} from './purchaseCardContent';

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
  override filterForm = (): Form => new CaiGouTuiHuoFilterForm(text(`date.${this.wording}`), this.billType);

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
