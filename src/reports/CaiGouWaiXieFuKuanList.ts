import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';
import {DocumentBehind, period, ReportFilterForm} from './reportParts';

const text = textsBelow('business:document_list.payment');
const card = textsBelow('components:payment_item');
const outsourcingCard = textsBelow('components:wai_xie_fu_kuan_item');

/** Money that a supplier was paid: in advance for an order ("IMPR"), or by a payment ("PAY"). The id is that document's. */
type Payment = {
  id: number;
  payType?: 'IMPR' | 'PAY';
  estName?: string;
  cost?: number;
  accountName?: string;
  billDate?: string;
  description?: string;
};

/** What is told apart by whom the money went to. */
const parties = {
  PURCHASE: {
    code: 'CGFK',
    name: () => text('title.purchase'),
    listName: () => text('title.purchase_list'),
    party: () => text('filter.provider'),
    customerType: 'PROVIDER' as const,
    search: () => text('search.provider'),
    /** The order that was paid for in advance. */
    order: {type: 'PURCHASE_BILL', documentName: () => card('purchase_order')},
    kinds: {IMPR: () => card('prepayment'), PAY: () => card('settle_debt')},
  },
  COOPER: {
    code: 'WXFK',
    name: () => text('title.outsource'),
    listName: () => text('title.outsource_list'),
    party: () => text('filter.cooperator'),
    customerType: 'COOPERATOR' as const,
    search: () => text('search.cooperator'),
    order: {type: 'COOPER_BILL', documentName: () => outsourcingCard('outsourcing_order')},
    kinds: {IMPR: () => outsourcingCard('prepayment'), PAY: () => outsourcingCard('payment')},
  },
};

const createCard = (dataType: keyof typeof parties) =>
  createPlainCard<Payment>(({payType, ...row}) => ({
    title: row.estName,
    subTitle: StringUtils.join(
      ' ',
      StringUtils.amountToString(row.cost),
      payType && parties[dataType].kinds[payType]?.().trim(),
    ),
    infos: [
      {title: card('account'), desc: row.accountName},
      {title: card('date'), desc: row.billDate},
      {title: card('summary'), desc: row.description},
    ],
  }));

const cards = {PURCHASE: createCard('PURCHASE'), COOPER: createCard('COOPER')};

/** What suppliers were paid for purchases (采购付款) or outsourcing (外协付款). */
export class CaiGouWaiXieFuKuanList extends DocumentList<Payment> {
  override readonly documentName;
  override readonly documentListName;
  override readonly card;
  override readonly fixedParams;
  override readonly searchPlaceholder;
  override endPoint = ServerEndpoints.caiGouWaiXieFuKuanList;
  override summaryEndPoint = ServerEndpoints.caiGouWaiXieFuKuanListSummary;
  override summaryTiles = [
    countTile('billCount', text('summary.bill_count'), '0'),
    amountTile('costSum', text('summary.total'), '0'),
  ];
  override clickHandler = new DocumentBehind<Payment>(({payType}) => {
    const {order} = parties[this.dataType];
    return payType === 'PAY'
      ? {type: 'PAY_BILL', documentName: card('payment_order'), isForAll: true}
      : {type: order.type, documentName: order.documentName(), isForAll: true};
  });
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(text('payment_type.title'), 'payType', [
      {label: text('payment_type.all')},
      {label: text('payment_type.prepaid'), value: 'IMPR'},
      {label: text('payment_type.credit'), value: 'PAY'},
    ]),
  ];
  override filterForm = () => {
    const {party, customerType} = parties[this.dataType];
    return new ReportFilterForm(() => [
      period(text('filter.date')),
      choice(text('filter.bank_account'), 'bankAccountId', new BankAccountPicker()),
      typed(text('filter.summary'), 'description'),
      new FormFieldFilterCustomer({
        title: party(),
        customerType,
        labelFieldName: 'estName',
        valueFieldName: 'estId',
      }),
      person(text('filter.manager'), 'managerId'),
      person(text('filter.creator'), 'createrId'),
      person(text('filter.examiner'), 'examinerId'),
    ]);
  };

  constructor(private readonly dataType: keyof typeof parties) {
    const {code, name, listName, search} = parties[dataType];
    super(code);
    this.documentName = name();
    this.documentListName = listName();
    this.searchPlaceholder = search();
    this.card = cards[dataType];
    this.fixedParams = {dataType};
  }

  /** A payment and an order may have the same id. */
  override createDocumentKey({id, payType}: Payment) {
    return [id, payType, this.documentUniqueID].join('_');
  }
}
