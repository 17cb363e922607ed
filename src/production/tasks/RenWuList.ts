import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {FormFieldTallySet, person, status, typed, workCenters} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {flag, ownDepartment, UrgeQuickFilter} from '../productionFilters';
import {RenWuDetail} from './RenWuDetail';
import type {RenWuModel} from './RenWuModel';
import {RenWuListItem} from './taskCards';
import {taskOperations} from './taskOperations';

const text = textsBelow('business:task_list');

/** The same task has a key of its own at each work centre, and in each list. */
export const taskKey = ({id, wcId}: RenWuModel, list: string) => `${id}_${wcId}_${list}`;

/** The tasks that a department still has to do, for whoever heads it. */
export class RenWuList extends DocumentList<RenWuModel> {
  override documentName = text('task');
  override card = RenWuListItem;
  override documentDetail = new RenWuDetail();
  override endPoint = ServerEndpoints.renWuList;
  override summaryEndPoint = ServerEndpoints.renWuListSummary;
  override fixedParams = RequestParamsUtils.getStafferParams();
  override summaryTiles = [countTile('taskCount', text('task_count'), '--')];
  override defaultParams = RequestParamsUtils.getMyDepartmentParams();
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override operations = taskOperations;
  override quickFilters = () => [
    new UrgeQuickFilter(),
    new SegmentedValuesQuickFilter(text('task_status'), 'taskStatus', getStatuses()),
    QuickSortConfig.of(text('sort.default'), {
      DELIVER_DATE_D: text('sort.delivery_date_desc'),
      DELIVER_DATE_A: text('sort.delivery_date_asc'),
    }),
  ];

  override createDocumentKey(task: RenWuModel) {
    return taskKey(task, this.documentUniqueID);
  }
}

const getStatuses = () => [
  {label: text('status.all')},
  {label: text('status.in_production'), value: 'D'},
  {label: text('status.pending'), value: 'N'},
  {label: text('status.paused'), value: 'P'},
];

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('order_date')}),
      flag('urge', [
        text('urgent_status'),
        text('urgent.all'),
        text('urgent.urgent'),
        text('urgent.not_urgent'),
      ]),
      status(text('task_status'), 'taskStatus', getStatuses(), {specialValue: text('status.all')}),
      person(text('maker'), 'makerId', {labelFieldName: 'maker'}),
      ownDepartment(text('department')),
      workCenters(text('work_center')),
      typed(text('process_name'), 'processName'),
      new FormFieldTallySet(),
    ];
  }
}
