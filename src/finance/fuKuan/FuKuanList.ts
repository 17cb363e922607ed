import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {accountFilter, MoneyFilterForm} from '../money/MoneyFilterForm';
import {FuKuanDetail} from './FuKuanDetail';
import {FuKuanListItem} from './FuKuanListItem';
import {fuKuanOperations} from './fuKuanOperations';
import type {PaymentBill} from './PaymentBill';

/** Payments (付款单). A supplier's own are found with `providerId`, and with the dates taken away. */
export class FuKuanList extends DocumentList<PaymentBill> {
  override documentName = t('business:fu_kuan_list_document_name');
  override card = FuKuanListItem;
  override documentDetail = new FuKuanDetail();
  override endPoint = ServerEndpoints.FuKuangDanList;
  override summaryEndPoint = ServerEndpoints.queryFuKuanDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = t('business:fu_kuan_list_search_placeholder');
  override operations = fuKuanOperations;
  override createModuleCode = 'XZFKD';
  override days = new ListDays({title: t('business:fu_kuan_list_date')});
  override quickFilters = () => [
    QuickSortConfig.of(t('business:fu_kuan_list_sort_default'), {
      BILL_CODE: t('business:fu_kuan_list_sort_bill_code'),
      PAY_DATE: t('business:fu_kuan_list_sort_pay_date'),
      COST: t('business:fu_kuan_list_sort_cost'),
    }),
  ];
  override filterForm = () =>
    new MoneyFilterForm(
      {
        date: t('business:fu_kuan_list_date'),
        examineDate: t('business:fu_kuan_list_examine_date'),
        manager: t('business:fu_kuan_list_manager'),
        creator: t('business:fu_kuan_list_creator'),
        amount: t('business:fu_kuan_list_cost'),
        minAmount: t('business:fu_kuan_list_min_cost_placeholder'),
        maxAmount: t('business:fu_kuan_list_max_cost_placeholder'),
        description: t('business:fu_kuan_list_description'),
      },
      () => [accountFilter(t('business:fu_kuan_list_bank_account'))],
    );
}
