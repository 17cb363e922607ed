import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {UrgeQuickFilter} from '../productionFilters';
import {MakeFilterForm, makeFilters, sortByDates} from './makeFilters';
import {MakeList} from './MakeList';
import {
  ChanLiangDengJiOperation,
  YaoZhiZuoDeYeWuDanCheckProgressOperation,
  YaoZhiZuoDeYeWuDanJiaJiOperation,
  YaoZhiZuoDeYeWuDanKaiGongOperation,
  YaoZhiZuoDeYeWuDanLingLiaoOperation,
  YaoZhiZuoDeYeWuDanWanGongOperation,
} from './makeOperations';

const text = textsBelow('business:document_list.yao_zhi_zuo_de_ye_wu_dan');

/** What the user's work centres still have to make. */
export class YaoZhiZuoDeYeWuDanList extends MakeList {
  override documentName = text('title');
  override fixedParams = {...RequestParamsUtils.getStafferParams(), completed: 'N'};
  override summaryTiles = [countTile('makeBillCount', text('summary.bill_count'), '--')];
  override searchPlaceholder = text('search.placeholder');
  override days = new ListDays({title: text('filter.order_date')}).ofWhatWaits();
  override quickFilters = () => [new UrgeQuickFilter(), sortByDates(text)];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.orderDate(text('filter.order_date')),
      makeFilters.deliveryDate(text('filter.delivery_date')),
      makeFilters.summary(text('filter.description')),
      makeFilters.paused([
        text('filter.stop_status'),
        text('filter.stop_status_all'),
        text('filter.stop_status_stopped'),
        text('filter.stop_status_normal'),
      ]),
      makeFilters.urgent([
        text('filter.urgent_status'),
        text('filter.urgent_status_all'),
        text('filter.urgent_status_urgent'),
        text('filter.urgent_status_normal'),
      ]),
      makeFilters.started([
        text('filter.work_status'),
        text('filter.work_status_all'),
        text('filter.work_status_started'),
        text('filter.work_status_not_started'),
      ]),
      makeFilters.dispatch([
        text('filter.dispatch_mode'),
        text('filter.dispatch_mode_all'),
        text('filter.dispatch_mode_manual'),
        text('filter.dispatch_mode_auto'),
      ]),
      makeFilters.manager(text('filter.sales_person')),
      makeFilters.workCenter(text('filter.work_center')),
    ]);
  override operations = () => [
    new YaoZhiZuoDeYeWuDanLingLiaoOperation(),
    new YaoZhiZuoDeYeWuDanJiaJiOperation('Y'),
    new YaoZhiZuoDeYeWuDanJiaJiOperation('N'),
    new YaoZhiZuoDeYeWuDanKaiGongOperation('Y'),
    new YaoZhiZuoDeYeWuDanKaiGongOperation('N'),
    new YaoZhiZuoDeYeWuDanWanGongOperation('COMP'),
    new ChanLiangDengJiOperation(),
    new YaoZhiZuoDeYeWuDanCheckProgressOperation(),
  ];
}
