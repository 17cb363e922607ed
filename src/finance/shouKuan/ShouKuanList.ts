import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {typed} from '@/forms/fields/commonFields';
import {accountFilter, MoneyFilterForm} from '../money/MoneyFilterForm';
import type {ReceiptBill} from './ReceiptBill';
import {ShouKuanDetail} from './ShouKuanDetail';
import {ShouKuanListItem} from './ShouKuanListItem';
import {shouKuanOperations} from './shouKuanOperations';

const text = textsBelow('business:shou_kuan');

/** Receipts (收款单). */
export class ShouKuanList extends DocumentList<ReceiptBill> {
  override documentName = text('title');
  override card = ShouKuanListItem;
  override documentDetail = new ShouKuanDetail();
  override endPoint = ServerEndpoints.ShouKuangDanList;
  override summaryEndPoint = ServerEndpoints.queryShouKuanDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = text('search.placeholder');
  override operations = shouKuanOperations;
  override createModuleCode = 'XZSKD';
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.customer'),
      RECEIVE_DATE: text('sort.receive_date'),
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
        minAmount: text('filter.min_amount'),
        maxAmount: text('filter.max_amount'),
        description: text('filter.description'),
      },
      () => [accountFilter(text('filter.bank_account'))],
      () => [
        typed(text('filter.business_bill_code'), 'businessBillCode'),
        typed(text('filter.business_content'), 'content'),
      ],
    );
}
