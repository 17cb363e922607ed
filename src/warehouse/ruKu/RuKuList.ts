import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {AuthorizedStorehouseDropDownMenuConfig} from '../AuthorizedStorehouseDropDownMenuConfig';
import {RuKuDetail} from './RuKuDetail';
import {RuKuFilterForm} from './RuKuFilterForm';
import {RuKuListItem} from './RuKuListItem';
import {ruKuOperations} from './ruKuOperations';
import type {StockInBill} from './StockInBill';

/** Stock-in documents (入库单). */
export class RuKuList extends DocumentList<StockInBill> {
  override documentName = t('business:ru_ku_list.title');
  override card = RuKuListItem;
  override documentDetail = new RuKuDetail();
  override endPoint = ServerEndpoints.RuKuDanList;
  override summaryEndPoint = ServerEndpoints.queryRuKuDanListSummary;
  override summaryTiles = billTiles(OperationService.showStorageCost);
  override searchPlaceholder = t('business:ru_ku_list.search_placeholder');
  override filterForm = () => new RuKuFilterForm();
  override operations = ruKuOperations;
  override createModuleCode = 'XZRKD';
  override days = new ListDays({title: t('business:ru_ku_list.filter.date')});
  override quickFilters = () => [
    new AuthorizedStorehouseDropDownMenuConfig(),
    QuickSortConfig.of(t('business:ru_ku_list.sort.default'), {
      BILL_CODE: t('business:ru_ku_list.sort.bill_code'),
      IN_DATE: t('business:ru_ku_list.sort.in_date'),
      COST: t('business:ru_ku_list.sort.cost'),
    }),
  ];
}
