import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {NotificationHasNewTask} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList, type DocumentListPage, type LoadedPages} from '@/documents/lists/DocumentList';
import {
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  status,
  typed,
  workCenters,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {flag, UrgeQuickFilter} from '../productionFilters';
import {finishOperations} from './finishOperations';
import {RenWuDetail} from './RenWuDetail';
import type {RenWuModel} from './RenWuModel';
import {RenWuListItem} from './taskCards';

const text = textsBelow('business:document_list.my_task');

/** The tasks that the user still has to do. */
export class WoDeRenWuList extends DocumentList<RenWuModel> {
  override documentName = text('document_name');
  override card = RenWuListItem;
  override documentDetail = new RenWuDetail({owned: 'Y'});
  override endPoint = ServerEndpoints.woDeRenWuList;
  override summaryEndPoint = ServerEndpoints.woDeRenWuListSummary;
  override fixedParams = RequestParamsUtils.getStafferParams();
  override summaryTiles = [countTile('taskCount', text('summary.task_count'), '--')];
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () => new FilterForm();
  override operations = finishOperations;
  override quickFilters = () => [
    new UrgeQuickFilter(),
    new SegmentedValuesQuickFilter(
      text('filter.task_status'),
      'taskStatus',
      getStatuses(text('status.all_status')),
    ),
    QuickSortConfig.of(text('sort.default'), {
      DELIVER_DATE_D: text('sort.delivery_date'),
      DELIVER_DATE_A: text('sort.delivery_date'),
    }),
  ];

  /** Whatever page it answers, the server tells whether the user has got new tasks since they last asked. */
  override getListData(params: Params, loaded?: LoadedPages<RenWuModel>) {
    const {canceler, promise} = super.getListData(params, loaded);
    return {canceler, promise: promise.then(tellOfNewTasks)};
  }
}

function tellOfNewTasks(page: DocumentListPage<RenWuModel>) {
  const {hasNew} = Object(page.extra ?? {}) as {hasNew?: string};
  if (hasNew === 'Y') NotificationService.send(new NotificationHasNewTask());
  return page;
}

const getStatuses = (all: string) => [
  {label: all},
  {label: text('status.in_production'), value: 'D'},
  {label: text('status.paused'), value: 'P'},
];

class FilterForm extends Form {
  override getFields() {
    const all = text('status.all');
    return [
      // The list itself has the tasks of all orders, however old.
      new FormFieldTimeIntervalLimited({title: text('filter.order_date'), required: false}),
      flag('urge', [text('filter.urgent_status'), all, text('status.urgent'), text('status.not_urgent')]),
      status(text('filter.task_status'), 'taskStatus', getStatuses(all), {specialValue: all}),
      workCenters(text('filter.work_center')),
      typed(text('filter.process_name'), 'processName'),
      typed(text('filter.business_summary'), 'content'),
      new FormFieldTallySet(),
    ];
  }
}
