import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';
import {
  DocumentBehind,
  getActiveSalesRole,
  ListBehind,
  period,
  ReportFilterForm,
  salesRoleDropDown,
  toAmount,
} from './reportParts';

/** What customers have paid: in sum, and payment by payment. */

type CustomerPayments = {
  id: number;
  estName?: string;
  cost?: number;
  imprestCost?: number;
  deduCost?: number;
  receiveCost?: number;
};

const sumText = textsBelow('business:customer_payment_summary');
const sumCard = textsBelow('components:kehui_huikuan_huizong');

const CustomerPaymentsItem = createPlainCard<CustomerPayments>((row) => ({
  title: row.estName,
  subTitle: toAmount(row.cost),
  infos: [
    {title: sumCard('imprest_cost'), desc: toAmount(row.imprestCost)},
    {title: sumCard('dedu_cost'), desc: toAmount(row.deduCost)},
    {title: sumCard('receive_cost'), desc: toAmount(row.receiveCost)},
  ],
}));

/** One row for each customer (客户回款汇总). */
export class KeHuHuiKuanHuiZongList extends DocumentList<CustomerPayments> {
  override documentName = sumText('title');
  override card = CustomerPaymentsItem;
  override endPoint = ServerEndpoints.keHuHuiKuanHuiZongBiaoList;
  override summaryEndPoint = ServerEndpoints.keHuHuiKuanHuiZongBiaoListSummary;
  override summaryTiles = [
    countTile('estCount', sumText('summary.customer_count'), '0'),
    amountTile('costSum', sumText('summary.payment_amount'), '0'),
  ];
  override clickHandler = new ListBehind<CustomerPayments>(
    ({id, estName}, params) => new XiaoShouHuiKuanList({...params, estId: id, estName}),
  );
  override defaultParams = {roleType: getActiveSalesRole() ?? 'XSFZR'};
  override days = new ListDays({title: sumText('filter.date')});
  override quickFilters = () => salesRoleDropDown(sumText('filter.role'), sumText('filter.role_unlimited'));
  override searchPlaceholder = sumText('search.placeholder');
  override filterForm = () => new ReportFilterForm(() => [period(sumText('filter.date'))]);

  constructor() {
    super('KHHKHZB');
  }
}

/** Money from a customer: in advance ("IMPR"), taken from that ("DEDU"), or by a receipt ("RECE"), whose id the row has. */
type CustomerPayment = {
  id: number;
  billCode?: string;
  estName?: string;
  cost?: number;
  receiveType?: 'IMPR' | 'DEDU' | 'RECE';
  bankAccountName?: string;
  billDate?: string;
  description?: string;
};

const text = textsBelow('business:document_list.sales_receipt');
const card = textsBelow('components:xiao_shou_hui_kuan_item');

const kinds = {
  IMPR: () => card('payment_type.prepayment'),
  DEDU: () => card('payment_type.deduction'),
  RECE: () => card('payment_type.payment'),
};

const CustomerPaymentItem = createPlainCard<CustomerPayment>(({receiveType, ...row}) => ({
  title: row.estName,
  subTitle: StringUtils.join(' ', toAmount(row.cost), receiveType && kinds[receiveType]?.()),
  infos: [
    {title: `${card('bank_account')}：`, desc: row.bankAccountName},
    {title: `${card('date')}：`, desc: row.billDate},
    {title: `${card('summary')}：`, desc: row.description},
  ],
}));

/** One row for each payment (销售回款报表). */
export class XiaoShouHuiKuanList extends DocumentList<CustomerPayment> {
  override documentName = text('name');
  override documentListName = text('list_name');
  override card = CustomerPaymentItem;
  override endPoint = ServerEndpoints.xiaoShouHuiKuanList;
  override summaryEndPoint = ServerEndpoints.xiaoShouHuiKuanListSummary;
  override summaryTiles = [
    countTile('billCount', text('summary.count'), '0'),
    amountTile('costSum', text('summary.total_amount'), '0'),
  ];
  override clickHandler = new DocumentBehind<CustomerPayment>(({receiveType}) =>
    receiveType === 'RECE'
      ? {type: 'RECEIVE_BILL', documentName: card('receipt_bill'), isForAll: true}
      : {type: 'BUSINESS_BILL', documentName: card('business_bill'), isForAll: true},
  );
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(text('filter.payment_type'), 'receiveType', [
      {label: text('filter.payment_type_options.unlimited')},
      {label: text('filter.payment_type_options.prepaid'), value: 'IMPR'},
      {label: text('filter.payment_type_options.deduction'), value: 'DEDU'},
      {label: text('filter.payment_type_options.credit'), value: 'RECE'},
    ]),
  ];
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(text('form.date')),
      new FormFieldFilterCustomer({title: text('form.customer'), customerType: 'CLIENT'}),
      choice(text('form.bank_account'), 'bankAccountId', new BankAccountPicker()),
      person(text('form.manager'), 'managerId'),
      person(text('form.creator'), 'createrId'),
      person(text('form.examiner'), 'examinerId'),
      choice(text('form.department'), 'departmentId', new MyDepartmentPicker()),
      typed(text('form.description'), 'description'),
    ]);

  constructor(initialParams?: Params) {
    super('XSHKYLB', initialParams);
  }

  /** An order may have been paid for several times, even twice alike. Only a receipt is one payment. */
  override createDocumentKey(payment: CustomerPayment) {
    return payment.receiveType === 'RECE' ? super.createDocumentKey(payment) : '';
  }
}
