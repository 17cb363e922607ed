import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {bankNameWithAccountName} from '@/core/util/joinedTexts';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {getDocumentNameWithDocumentType} from '@/documents/details/DocumentType';
import {amountTile, debtTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListSinglePage} from '@/documents/lists/DocumentListSinglePage';
import {choice} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';
import {DocumentBehind, ListBehind, period, ReportFilterForm, toAmount} from './reportParts';

/** The company's accounts, and what came into each and went out. */

type Account = {
  id: number;
  bankName?: string;
  accountName?: string;
  startCost?: number;
  receiveCost?: number;
  expensesCost?: number;
  endCost?: number;
  addCost?: number;
};

const text = textsBelow('business:document_list.cash_bank');
const card = textsBelow('components:bank_item');

const getAccountName = ({bankName, accountName}: Account) => bankNameWithAccountName(bankName, accountName);

const XianJinYinHangListItem = createPlainCard<Account>((account) => ({
  title: getAccountName(account),
  infos: [
    {title: card('opening_balance'), desc: toAmount(account.startCost)},
    {title: card('income'), desc: toAmount(account.receiveCost)},
    {title: card('expense'), desc: toAmount(account.expensesCost)},
    {title: card('closing_balance'), desc: toAmount(account.endCost), descColorScheme: 'primary'},
    {title: card('increase'), desc: toAmount(account.addCost)},
  ],
}));

/** One row for each account (现金银行). */
export class XianJinYinHangList extends DocumentListSinglePage<Account> {
  override documentName = text('title');
  override card = XianJinYinHangListItem;
  override endPoint = ServerEndpoints.xianJinYinHangList;
  /** Who may query recent data only would see older movements there. */
  override clickHandler = OperationService.seesAllDays
    ? new ListBehind<Account>((account, params) => {
        const bankAccountName = getAccountName(account);
        return new XianJinYinHangShouZhiMingXiList({
          ...params,
          bankAccountId: account.id,
          bankAccountName,
        });
      })
    : undefined;
  override defaultParams = {accountType: 'CASH_ACCOUNT'};
  override days = new ListDays({title: text('date'), preset: 'today', isLimited: false});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(
      text('account_type'),
      'accountType',
      [
        {label: text('account_types.unlimited')},
        {label: text('account_types.cash_account'), value: 'CASH_ACCOUNT'},
        {label: text('account_types.non_cash_account'), value: 'UN_CASH_ACCOUNT'},
      ],
      'CASH_ACCOUNT',
    ),
  ];
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new ReportFilterForm(() => [new FormFieldTimeInterval({title: text('date')})]);

  constructor() {
    super('XJYH');
  }
}

type Movement = {
  id: number;
  billDate?: string;
  /** "R" came in, "P" went out. */
  rcType?: string;
  cost?: number;
  /** The document that it comes from. */
  billCode?: string;
  billType?: string;
  billId?: number;
  costType?: string;
  description?: string;
};

const movementText = textsBelow('business:xian_jin_yin_hang_shou_zhi_ming_xi');
const movementCard = textsBelow('components:tl_xian_jin_yin_hang_shou_zhi_ming_xi_item');
const financeType = textsBelow('business:finance_type');

const MovementItem = createPlainCard<Movement>(({rcType, cost, ...movement}) => ({
  title: movement.billDate,
  infos: [
    ...(rcType === 'R'
      ? [{title: movementCard('income_amount'), desc: toAmount(cost), descColorScheme: 'primary' as const}]
      : []),
    ...(rcType === 'P'
      ? [{title: movementCard('expense_amount'), desc: toAmount(cost), descColorScheme: 'danger' as const}]
      : []),
    {title: movementCard('bill_number'), desc: movement.billCode},
    {title: movementCard('type'), desc: movement.costType},
    {title: movementCard('summary'), desc: movement.description},
  ],
}));

const getFinanceTypes = () => [
  {label: financeType('unlimited')},
  {label: financeType('business'), value: 'BUSINESS'},
  {label: financeType('other'), value: 'INCOME'},
  {label: financeType('loan_in'), value: 'LOAN_IN'},
  {label: financeType('loan_out'), value: 'LOAN_OUT'},
  {label: financeType('transfer_out'), value: 'TRANSFER_OUT'},
  {label: financeType('fee'), value: 'FEE'},
  {label: financeType('cooper'), value: 'COOPER'},
  {label: financeType('transfer_in'), value: 'TRANSFER_IN'},
  {label: financeType('purchase'), value: 'PURCHASE'},
  {label: financeType('est'), value: 'EST'},
];

/** One row for each movement on an account (收支明细). */
export class XianJinYinHangShouZhiMingXiList extends DocumentList<Movement> {
  override documentName = movementText('title');
  override card = MovementItem;
  override endPoint = ServerEndpoints.xianJinYinHangShouZhiMingXiList;
  override summaryEndPoint = ServerEndpoints.xianJinYinHangShouZhiMingXiListSummary;
  override summaryTiles = [
    amountTile('receiveCostSum', movementText('summary.income'), '0'),
    debtTile('expensesCostSum', movementText('summary.expense'), '0'),
  ];
  override clickHandler = new DocumentBehind<Movement>(({billType = '', billId}) => ({
    type: billType,
    documentName: getDocumentNameWithDocumentType(billType),
    id: billId,
  }));
  override days = new ListDays({title: movementText('filter.date')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(financeType('title'), 'financeType', getFinanceTypes()),
  ];
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(movementText('filter.date')),
      choice(movementText('filter.bank_account'), 'bankAccountId', new BankAccountPicker()),
    ]);

  constructor(initialParams: Params) {
    super('XJYH_SZMX', initialParams);
  }
}
