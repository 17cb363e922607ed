import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {ChanZhiDanModel} from './ChanZhiDanModel';
import {ChanZhiDetail} from './ChanZhiDetail';
import {ChanZhiFilterForm} from './ChanZhiFilterForm';
import {ChanZhiListItem} from './ChanZhiListItem';
import {chanZhiOperations} from './chanZhiOperations';

/** Output records (产值单). */
export class ChanZhiList extends DocumentList<ChanZhiDanModel> {
  override documentName = t('business:chanzhi_list_name');
  override card = ChanZhiListItem;
  override documentDetail = new ChanZhiDetail();
  override endPoint: string = ServerEndpoints.ChanZhiDanList;
  override summaryEndPoint: string = ServerEndpoints.queryChanZhiDanListSummary;
  override summaryTiles = [
    countTile('billCount', t('business:chanzhi_list_total_count'), '0'),
    amountTile('costSum', t('business:chanzhi_list_total_amount'), '0'),
  ];
  override searchPlaceholder = t('business:chanzhi_list_search_placeholder');
  override filterForm = () => new ChanZhiFilterForm();
  override operations = chanZhiOperations;
  override createModuleCode = 'XZCZ';
  override days = new ListDays({title: t('business:chanzhi_list_date'), preset: 'unlimited'});
  override quickFilters = () => [
    QuickSortConfig.of(t('business:chanzhi_list_sort_default'), {
      BILL_CODE: t('business:chanzhi_list_sort_code'),
      OUT_DATE: t('business:chanzhi_list_sort_date'),
      COST: t('business:chanzhi_list_sort_amount'),
    }),
  ];
}

const myText = textsBelow('business:document_list.chan_zhi_dan');
const sortText = textsBelow('business:document_list.sort');

/** The user's own ones. */
export class ChanZhiListWDCZD extends ChanZhiList {
  override documentName = myText('title');
  override documentListName = myText('my_list');
  override endPoint = ServerEndpoints.woDeChanZhiDanList;
  override summaryEndPoint = ServerEndpoints.woDeChanZhiDanListSummary;
  override summaryTiles = [
    countTile('billCount', myText('count'), '0'),
    amountTile('costSum', myText('amount_sum'), '0'),
  ];
  override searchPlaceholder = myText('search_placeholder');
  override filterForm = () => new ChanZhiFilterForm(false);
  override days = new ListDays({title: t('business:form_fields.time_interval.title')});
  override quickFilters = () => [
    QuickSortConfig.of(sortText('default'), {
      BILL_CODE: sortText('bill_code'),
      OUT_DATE: sortText('out_date'),
      COST: sortText('cost'),
    }),
  ];
}
