import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {UrgeQuickFilter} from '../productionFilters';
import {YaoZhiZuoDeYeWuDanListItemYWG} from './makeCards';
import {MakeFilterForm, makeFilters, sortByDates} from './makeFilters';
import {MakeList} from './MakeList';
import {
  ChanLiangDengJiOperation,
  YaoZhiZuoDeYeWuDanCheckProgressOperation,
  YaoZhiZuoDeYeWuDanWanGongOperation,
} from './makeOperations';

const text = textsBelow('business:yao_zhi_zuo_ye_wu_dan');

/** What the user's work centres have made. */
export class YaoZhiZuoDeYeWuDanListYWG extends MakeList {
  override documentName = text('document_name');
  override card = YaoZhiZuoDeYeWuDanListItemYWG;
  override fixedParams = {completed: 'Y', ...RequestParamsUtils.getStafferParams()};
  override summaryTiles = [countTile('makeBillCount', text('summary.order_count'), '--')];
  override searchPlaceholder = text('search.placeholder');
  override days = new ListDays({title: text('quick_filter.order_date')});
  override quickFilters = () => [new UrgeQuickFilter(), sortByDates(text)];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.orderDate(text('filter.order_date')),
      makeFilters.deliveryDate(text('filter.delivery_date')),
      makeFilters.summary(text('filter.summary')),
      makeFilters.urgent([
        text('filter.urgent_status'),
        text('filter.status.unlimited'),
        text('filter.status.urgent'),
        text('filter.status.not_urgent'),
      ]),
      makeFilters.dispatch([
        text('filter.dispatch_method'),
        text('filter.status.unlimited'),
        text('filter.status.manual'),
        text('filter.status.automatic'),
      ]),
      makeFilters.manager(text('filter.salesperson')),
      makeFilters.workCenter(text('filter.work_center')),
    ]);
  override operations = () => [
    new YaoZhiZuoDeYeWuDanCheckProgressOperation(),
    new YaoZhiZuoDeYeWuDanWanGongOperation('UNCOMP'),
    new ChanLiangDengJiOperation(),
  ];
}
