import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice} from '@/forms/fields/commonFields';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';
import {MoneyFilterForm} from '../money/MoneyFilterForm';
import type {CashTransferBill} from './CashTransferBill';
import {ZhuanZhangQuKuanDetail} from './ZhuanZhangQuKuanDetail';
import {ZhuanZhangQuKuanListItem} from './ZhuanZhangQuKuanListItem';
import {zhuanZhangQuKuanOperations} from './zhuanZhangQuKuanOperations';

const text = textsBelow('business:document_list.zhuanzhang_qukuan');

/** Transfers and withdrawals (转账取款单). */
export class ZhuanZhangQuKuanList extends DocumentList<CashTransferBill> {
  override documentName = text('title');
  override card = ZhuanZhangQuKuanListItem;
  override documentDetail = new ZhuanZhangQuKuanDetail();
  override endPoint = ServerEndpoints.ZhuanZhangQuKuangDanList;
  override summaryEndPoint = ServerEndpoints.queryZhuanZhangQuKuanDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = text('search_placeholder');
  override operations = zhuanZhangQuKuanOperations;
  override createModuleCode = 'XZZZQKD';
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      TRANSFER_DATE: text('sort.date'),
      COST: text('sort.amount'),
    }),
  ];
  override filterForm = () =>
    new MoneyFilterForm(
      {
        date: text('filter.date'),
        examineDate: text('filter.examine_date'),
        manager: text('filter.manager'),
        creator: text('filter.creator'),
        amount: text('filter.amount'),
        minAmount: text('filter.amount_min_placeholder'),
        maxAmount: text('filter.amount_max_placeholder'),
        description: text('filter.description'),
      },
      () => [
        choice(text('filter.from_account'), 'fromAccountId', new BankAccountPicker()),
        choice(text('filter.to_account'), 'toAccountId', new BankAccountPicker()),
      ],
    );
}
