import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {BusinessOrder} from './BusinessOrder';
import {YeWuDetail} from './YeWuDetail';
import {YeWuFilterForm} from './YeWuFilterForm';
import {YeWuListItem} from './YeWuListItem';
import {yeWuOperations} from './yeWuOperations';

/** All sales orders (业务单). Charts and customers open it with parameters of their own. */
export class YeWuList extends DocumentList<BusinessOrder> {
  override documentName = t('business:document_list.ye_wu.title');
  override card = YeWuListItem;
  override documentDetail = new YeWuDetail();
  override endPoint = ServerEndpoints.yeWuDanList;
  override summaryEndPoint = ServerEndpoints.yeWuDanListSummary;
  override summaryTiles = billTiles(OperationService.showBusinessBillCost);
  override searchPlaceholder = t('business:document_list.ye_wu.search_placeholder');
  override filterForm = () => new YeWuFilterForm();
  override operations = yeWuOperations;
  override days = new ListDays({title: t('business:document_list.ye_wu.filter.order_date')});
  override quickFilters = () => [
    QuickSortConfig.of(t('business:document_list.ye_wu.sort.default'), {
      BILL_CODE: t('business:document_list.ye_wu.sort.bill_number'),
      ORDER_DATE: t('business:document_list.ye_wu.sort.order_date'),
      DELIVER_DATE: t('business:document_list.ye_wu.sort.delivery_date'),
      COST: t('business:document_list.ye_wu.sort.amount'),
    }),
  ];

  constructor(code = 'YWGL', initialParams?: Params, hasCreater = false) {
    super(code, initialParams);
    if (hasCreater) this.createModuleCode = 'XZYWD';
  }
}
