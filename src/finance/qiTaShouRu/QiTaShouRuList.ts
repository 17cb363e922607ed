import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice} from '@/forms/fields/commonFields';
import {accountFilter, MoneyFilterForm} from '../money/MoneyFilterForm';
import {IncomeTypePicker} from './IncomeTypePicker';
import type {OtherIncomeBill} from './OtherIncomeBill';
import {QiTaShouRuDetail} from './QiTaShouRuDetail';
import {QiTaShouRuListItem} from './QiTaShouRuListItem';
import {qiTaShouRuOperations} from './qiTaShouRuOperations';

const text = textsBelow('business:document_list.other_income');

/** Other income (其他收入单). */
export class QiTaShouRuList extends DocumentList<OtherIncomeBill> {
  override documentName = text('document_name');
  override card = QiTaShouRuListItem;
  override documentDetail = new QiTaShouRuDetail();
  override endPoint = ServerEndpoints.QiTaShouRuDanList;
  override summaryEndPoint = ServerEndpoints.queryQiTaShouRuDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = text('search_placeholder');
  override operations = qiTaShouRuOperations;
  override createModuleCode = 'XZQTSKD';
  override days = new ListDays({title: text('date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      INCOME_DATE: text('sort.income_date'),
      COST: text('sort.amount'),
    }),
  ];
  override filterForm = () =>
    new MoneyFilterForm(
      {
        date: text('date'),
        examineDate: text('examine_date'),
        manager: text('manager'),
        creator: text('creator'),
        amount: text('amount.title'),
        minAmount: text('amount.min'),
        maxAmount: text('amount.max'),
        description: text('description'),
      },
      () => [
        choice(text('income_type'), 'incomeTypeId', new IncomeTypePicker()),
        accountFilter(text('bank_account')),
      ],
    );
}
