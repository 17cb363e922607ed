import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {Form} from '@/forms/Form';
import type {OutsourcingOrder} from './OutsourcingOrder';
import {WaiXieDetail} from './WaiXieDetail';
import {WaiXieFilterForm} from './WaiXieFilterForm';
import {WaiXieListItem} from './WaiXieListItem';
import {waiXieOperations} from './waiXieOperations';

const text = textsBelow('business:waixie');

/** Outsourcing orders (外协单). */
export class WaiXieList extends DocumentList<OutsourcingOrder> {
  override documentName = text('document_name');
  override card = WaiXieListItem;
  override documentDetail = new WaiXieDetail();
  override endPoint = ServerEndpoints.WaiXieDanList;
  override summaryEndPoint = ServerEndpoints.queryWaiXieDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = text('search.placeholder');
  override filterForm = (): Form => new WaiXieFilterForm();
  override operations = waiXieOperations;
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.est_name'),
      COOPER_DATE: text('sort.cooper_date'),
    }),
  ];

  constructor(code: string, initialParams?: Params, hasCreater = true) {
    super(code, initialParams);
    if (hasCreater) this.createModuleCode = 'XZWXD';
  }
}
