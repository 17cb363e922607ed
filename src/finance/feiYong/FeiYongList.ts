import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {accountFilter, MoneyFilterForm} from '../money/MoneyFilterForm';
import type {ExpenseBill} from './ExpenseBill';
import {FeiYongDetail} from './FeiYongDetail';
import {FeiYongListItem} from './FeiYongListItem';
import {feiYongOperations} from './feiYongOperations';

const text = textsBelow('business:fei_yong_list');

/** Expenses (费用单). */
export class FeiYongList extends DocumentList<ExpenseBill> {
  override documentName = text('title');
  override card = FeiYongListItem;
  override documentDetail = new FeiYongDetail();
  override endPoint: string = ServerEndpoints.FeiYongDanList;
  override summaryEndPoint: string = ServerEndpoints.queryFeiYongDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = text('search_placeholder');
  override operations = feiYongOperations;
  override createModuleCode = 'XZFYD';
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      FEE_DATE: text('sort.fee_date'),
      COST: text('sort.cost'),
    }),
  ];
  override filterForm = () => createFilterForm(text('filter.creator'));
}

/** Those that the user has handed in. */
export class FeiYongListWDFYD extends FeiYongList {
  override documentListName = t('business:feiyong_list.list_name');
  override endPoint = ServerEndpoints.woDeFeiYongDanList;
  override summaryEndPoint = ServerEndpoints.woDeFeiYongDanListSummary;
  override filterForm = () => createFilterForm();
}

const createFilterForm = (creator?: string) =>
  new MoneyFilterForm(
    {
      date: text('filter.date'),
      examineDate: text('filter.examine_date'),
      manager: text('filter.manager'),
      creator,
      amount: text('filter.amount'),
      minAmount: text('filter.amount_placeholder.min'),
      maxAmount: text('filter.amount_placeholder.max'),
      description: text('filter.summary'),
    },
    () => [accountFilter(text('filter.bank_account'))],
  );
