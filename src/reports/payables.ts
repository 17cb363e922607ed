import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {billAmounts} from '@/documents/cards/billAmounts';
import {createDocumentCard, createPlainCard} from '@/documents/cards/createCard';
import {billTiles, countTile, debtTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {CaiGouTuiHuoDetail} from '@/purchasing/caiGou/CaiGouTuiHuoDetail';
import {CaiGouTuiHuoFilterForm} from '@/purchasing/caiGou/CaiGouTuiHuoFilterForm';
import {purchaseBadges} from '@/purchasing/caiGou/CaiGouTuiHuoListItem';
import {CaiGouTuiHuoFuKuanOperation} from '@/purchasing/caiGou/caiGouTuiHuoOperations';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import {WaiXieFilterForm} from '@/purchasing/waiXie/WaiXieFilterForm';
import {WaiXieList} from '@/purchasing/waiXie/WaiXieList';
import {WaiXieFuKuanOperation} from '@/purchasing/waiXie/waiXieOperations';
import {ListBehind} from './reportParts';

/** To whom the company owes money, and for which documents. They can be paid from here. */

type Creditor = {
  id: number;
  estType?: 'PROVIDER' | 'COOPERATOR';
  estName?: string;
  debtCost?: number;
  lastTransactionTime?: string;
  remark?: string;
};

const text = textsBelow('business:ying_fu_zhang_kuan');
const cardText = textsBelow('components:document_list.ying_fu_zhang_kuan_item');

const YingFuZhangKuanListItem = createPlainCard<Creditor>((row) => ({
  title: row.estName,
  subTitle: StringUtils.amountToString(row.debtCost),
  subTitleColorScheme: 'danger',
  infos: [
    {title: cardText('last_transaction'), desc: row.lastTransactionTime},
    {title: cardText('remark'), desc: row.remark},
  ],
}));

/** Suppliers and outsourcing suppliers with what they are owed now (应付账款). Buyers begin with their suppliers. */
export class YingFuZhangKuanList extends DocumentList<Creditor> {
  override documentName = text('title');
  override card = YingFuZhangKuanListItem;
  override endPoint = ServerEndpoints.yingFuZhangKuanList;
  override summaryEndPoint = ServerEndpoints.yingFuZhangKuanListSummary;
  override summaryTiles = [
    countTile('estCount', text('summary.est_count'), '0'),
    debtTile('debtCostSum', text('summary.debt_total'), '0'),
  ];
  override searchPlaceholder = text('search_placeholder');
  override defaultParams = {estType: TLRoleService.activeRole?.code === 'CGZY' ? 'PROVIDER' : undefined};
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(text('est_type'), 'estType', [
      {label: text('est_type_options.unlimited')},
      {label: text('est_type_options.provider'), value: 'PROVIDER'},
      {label: text('est_type_options.cooperator'), value: 'COOPERATOR'},
    ]),
  ];
  /** The documents may be old: whoever may only see recent ones can't go down to them. */
  override clickHandler = OperationService.seesAllDays ? new ListBehind<Creditor>(getDebts) : undefined;

  constructor() {
    super('YFZK');
  }

  /** A supplier and an outsourcing supplier may have the same id. */
  override createDocumentKey({id, estType}: Creditor) {
    return [id, estType, this.documentUniqueID].join('_');
  }
}

/** What is examined and not paid yet, of any day. */
function getDebts({id, estType, estName}: Creditor, scope: Params) {
  const params = {...scope, examined: 'Y', paied: 'N', startDate: undefined, endDate: undefined};
  if (estType === 'COOPERATOR') {
    return new WaiXieListYFZK({...params, cooperatorId: id, cooperatorName: estName});
  }
  if (estType === 'PROVIDER') {
    return new CaiGouTuiHuoListYFZK({...params, providerId: id, providerName: estName});
  }
  return undefined;
}

export class WaiXieListYFZK extends WaiXieList {
  override filterForm = () => new WaiXieFilterForm(true);
  override operations = () => [new WaiXieFuKuanOperation(true)];
  override days = new ListDays({
    title: t('business:wai_xie_list.filter_form.wai_xie_date'),
    isLimited: false,
  });

  constructor(initialParams?: Params) {
    super('WaiXieListYFZK', initialParams);
  }
}

const purchaseText = textsBelow('business:purchase_return_list');

/** Purchases and returns alike. */
export class CaiGouTuiHuoListYFZK extends DocumentList<PurchaseBill> {
  override documentName = purchaseText('document_name');
  override card = CaiGouTuiHuoListItemYFZK;
  override documentDetail = new CaiGouTuiHuoDetail();
  override endPoint = ServerEndpoints.CaiGouTuiHuoDanList;
  override summaryEndPoint = ServerEndpoints.queryCaiGouTuiHuoDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = purchaseText('search_placeholder');
  override defaultParams = {eventType: 'EST_UN_PAY'};
  override filterForm = () => new CaiGouTuiHuoFilterForm(purchaseText('date'), undefined, true);
  override operations = () => [new CaiGouTuiHuoFuKuanOperation(true)];
  override days = new ListDays({title: purchaseText('date'), isLimited: false});
  override quickFilters = () => [
    QuickSortConfig.of(purchaseText('sort.default'), {
      BILL_CODE: purchaseText('sort.bill_code'),
      EST_NAME: purchaseText('sort.provider'),
      PURCHASE_DATE: purchaseText('sort.date'),
      COST: purchaseText('sort.amount'),
    }),
  ];

  constructor(initialParams?: Params) {
    super('CGTH_YFZK', initialParams);
  }
}

const purchaseCard = textsBelow('components:purchase_return_item');

const CaiGouTuiHuoListItemYFZK = createDocumentCard<PurchaseBill>((bill) => ({
  code: bill.billCode,
  heading: bill.provider,
  rows: [
    {
      title: bill.billType === 'BUY' ? purchaseCard('purchase_date') : purchaseCard('return_date'),
      desc: bill.purchaseDate,
    },
    {title: purchaseCard('summary'), desc: bill.description},
    {title: purchaseCard('contract_number'), desc: bill.contractCode},
  ],
  amounts: billAmounts(bill, {
    amount: purchaseCard('amount'),
    adjustment: purchaseCard('adjustment'),
    debt: purchaseCard('debt'),
  }),
  badges: purchaseBadges(bill),
}));
