import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {MakeFilterForm, makeFilters, sortByDates} from './makeFilters';
import {MakeList} from './MakeList';
import {
  YaoZhiZuoDeYeWuDanCheckProgressOperation,
  YaoZhiZuoDeYeWuDanJiaJiOperation,
  YaoZhiZuoDeYeWuDanKaiGongOperation,
  YaoZhiZuoDeYeWuDanLingLiaoOperation,
} from './makeOperations';

/** The orders to produce that the counters of the home screen have counted. */

const operations = () => [
  new YaoZhiZuoDeYeWuDanLingLiaoOperation(),
  new YaoZhiZuoDeYeWuDanKaiGongOperation('Y'),
  new YaoZhiZuoDeYeWuDanKaiGongOperation('N'),
  new YaoZhiZuoDeYeWuDanJiaJiOperation('Y'),
  new YaoZhiZuoDeYeWuDanJiaJiOperation('N'),
  new YaoZhiZuoDeYeWuDanCheckProgressOperation(),
];

/** Where both directions have the same name. */
const sortByEitherDate = (defaultLabel: string, orderDate: string, deliveryDate: string) =>
  QuickSortConfig.of(defaultLabel, {
    ORDER_DATE_D: orderDate,
    ORDER_DATE_A: orderDate,
    DELIVER_DATE_D: deliveryDate,
    DELIVER_DATE_A: deliveryDate,
  });

const overdueText = textsBelow('business:yao_zhi_zuo_de_yewu');

/** Overdue and not made yet, of whichever work centre. */
export class YaoZhiZuoDeYeWuDanListCQWWG extends MakeList {
  override documentName = overdueText('title');
  override fixedParams = {overdued: 'Y'};
  override defaultParams = {examined: 'Y'};
  override summaryTiles = [countTile('makeBillCount', overdueText('summary_items.order_count'), '--')];
  override searchPlaceholder = overdueText('search_placeholder');
  override days = new ListDays({title: overdueText('order_date')});
  override operations = operations;
  override quickFilters = () => [
    QuickSortConfig.of(overdueText('sort.default'), {
      BILL_CODE: overdueText('sort.bill_code'),
      ORDER_DATE: overdueText('sort.order_date'),
      DELIVER_DATE: overdueText('sort.delivery_date'),
      COST: overdueText('sort.amount'),
    }),
  ];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.orderDate(overdueText('order_date')),
      makeFilters.deliveryDate(overdueText('delivery_date')),
      makeFilters.summary(overdueText('summary')),
      makeFilters.paused([
        overdueText('stop_status.title'),
        overdueText('stop_status.all'),
        overdueText('stop_status.stopped'),
        overdueText('stop_status.normal'),
      ]),
      makeFilters.urgent([
        overdueText('urgent_status.title'),
        overdueText('urgent_status.all'),
        overdueText('urgent_status.urgent'),
        overdueText('urgent_status.normal'),
      ]),
      makeFilters.started([
        overdueText('work_status.title'),
        overdueText('work_status.all'),
        overdueText('work_status.started'),
        overdueText('work_status.not_started'),
      ]),
      makeFilters.manager(overdueText('business_manager')),
      makeFilters.workCenter(overdueText('work_center')),
    ]);
}

const formText = textsBelow('business:form');

/** Urgent: an order that no longer is leaves the list. */
export class YaoZhiZuoDeYeWuDanListJJ extends MakeList {
  override documentName = t('business:document_titles.make_order');
  override fixedParams = {...RequestParamsUtils.getStafferParams(), urge: 'Y'};
  override summaryTiles = [countTile('makeBillCount', formText('make_bill_count'), '--')];
  override searchPlaceholder = formText('search_placeholder.business_code_customer_contact');
  override days = new ListDays({title: formText('order_date')}).ofWhatWaits();
  override quickFilters = () => [
    sortByEitherDate(formText('default_sort'), formText('order_date'), formText('delivery_date')),
  ];
  override operations = () => [
    new YaoZhiZuoDeYeWuDanLingLiaoOperation(),
    new YaoZhiZuoDeYeWuDanJiaJiOperation('N', 'delete'),
    new YaoZhiZuoDeYeWuDanCheckProgressOperation(),
  ];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.orderDate(formText('order_date')),
      makeFilters.deliveryDate(formText('delivery_date')),
      makeFilters.summary(formText('summary')),
      makeFilters.paused([
        formText('stop_status'),
        formText('no_limit'),
        formText('stopped'),
        formText('normal'),
      ]),
      makeFilters.started([
        formText('work_status'),
        formText('no_limit'),
        formText('started'),
        formText('not_started'),
      ]),
      makeFilters.manager(formText('manager_name')),
      makeFilters.workCenter(formText('work_center')),
    ]);
}

const waitingText = textsBelow('business:yao_zhi_zuo_ye_wu_dan');

/** Not begun: an order that somebody begins leaves the list. */
export class YaoZhiZuoDeYeWuDanListWKG extends MakeList {
  override documentName = waitingText('title');
  override fixedParams = {...RequestParamsUtils.getStafferParams(), make: 'N'};
  override summaryTiles = [countTile('makeBillCount', waitingText('summary.make_bill_count'), '--')];
  override searchPlaceholder = waitingText('search.placeholder');
  override days = new ListDays({title: waitingText('filter.order_date')}).ofWhatWaits();
  override quickFilters = () => [sortByDates(waitingText)];
  override operations = () => [
    new YaoZhiZuoDeYeWuDanLingLiaoOperation(),
    new YaoZhiZuoDeYeWuDanJiaJiOperation('Y'),
    new YaoZhiZuoDeYeWuDanJiaJiOperation('N'),
    new YaoZhiZuoDeYeWuDanKaiGongOperation('Y', 'delete'),
  ];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.orderDate(waitingText('filter.order_date')),
      makeFilters.deliveryDate(waitingText('filter.delivery_date')),
      makeFilters.summary(waitingText('filter.summary')),
      makeFilters.paused([
        waitingText('filter.stop_status'),
        waitingText('filter.stop_status_unlimited'),
        waitingText('filter.stop_status_stopped'),
        waitingText('filter.stop_status_normal'),
      ]),
      makeFilters.urgent([
        waitingText('filter.urgent_status'),
        waitingText('filter.urgent_status_unlimited'),
        waitingText('filter.urgent_status_urgent'),
        waitingText('filter.urgent_status_normal'),
      ]),
      makeFilters.manager(waitingText('filter.sales_person')),
      makeFilters.workCenter(waitingText('filter.work_center')),
    ]);
}

const dueText = textsBelow('business:document_list');

/** Due soon, and not made yet. */
export class YaoZhiZuoDeYeWuDanListSCJJCQ extends MakeList {
  override documentName = dueText('production_order');
  override fixedParams = {
    ...RequestParamsUtils.getStafferParams(),
    eventType: 'PRODUCT_ALMOST_OVERDUE',
    completed: 'N',
  };
  override summaryTiles = [countTile('makeBillCount', dueText('production_order_count'), '--')];
  override searchPlaceholder = `${dueText('search_placeholder')}（${dueText('business_order_delivery_days', {days: 1})}）`;
  override operations = operations;
  override quickFilters = () => [
    sortByEitherDate(dueText('default_sort'), dueText('order_date'), dueText('delivery_date')),
  ];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.summary(dueText('summary')),
      makeFilters.paused([
        dueText('stop_status'),
        dueText('unlimited'),
        dueText('stopped'),
        dueText('normal'),
      ]),
      makeFilters.urgent([
        dueText('urgent_status'),
        dueText('unlimited'),
        dueText('urgent'),
        dueText('not_urgent'),
      ]),
      makeFilters.manager(dueText('business_person')),
      makeFilters.workCenter(dueText('work_center')),
    ]);
}

const todayText = textsBelow('business:yao_zhi_zuo_de_ye_wu_dan');

/** To be delivered today. */
export class YaoZhiZuoDeYeWuDanListDTJH extends MakeList {
  override documentName = todayText('title');
  override fixedParams = {...RequestParamsUtils.getStafferParams(), eventType: 'TODAY_DELIVERY'};
  override summaryTiles = [countTile('makeBillCount', todayText('summary.make_bill_count'), '--')];
  override searchPlaceholder = todayText('search.placeholder');
  override operations = operations;
  override quickFilters = () => [
    sortByEitherDate(
      todayText('sort.default'),
      todayText('sort.order_date'),
      todayText('sort.delivery_date'),
    ),
  ];
  override filterForm = () =>
    new MakeFilterForm([
      makeFilters.summary(todayText('filter.description')),
      makeFilters.paused([
        todayText('filter.stop_status'),
        todayText('filter.stop_status_all'),
        todayText('filter.stop_status_stopped'),
        todayText('filter.stop_status_normal'),
      ]),
      makeFilters.urgent([
        todayText('filter.urgent_status'),
        todayText('filter.urgent_status_all'),
        todayText('filter.urgent_status_urgent'),
        todayText('filter.urgent_status_normal'),
      ]),
      makeFilters.manager(todayText('filter.business_staff')),
      makeFilters.workCenter(todayText('filter.work_center')),
    ]);
}
