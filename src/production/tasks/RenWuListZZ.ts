import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DEFAULT_DATE_FLAGS} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentList} from '@/documents/lists/DocumentList';
import {FormFieldTallySet, person, typed, workCenters} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {ownDepartment} from '../productionFilters';
import {RenWuDetail} from './RenWuDetail';
import {taskKey} from './RenWuList';
import type {RenWuModel} from './RenWuModel';
import {RenWuListItemZZ} from './taskCards';

const text = textsBelow('business:ren_wu_list_zz');

/** The tasks of a department that somebody has ended before they were done. */
export class RenWuListZZ extends DocumentList<RenWuModel> {
  override documentName = text('document_name');
  override card = RenWuListItemZZ;
  override documentDetail = new RenWuDetail({type: 'TERM'});
  override endPoint = ServerEndpoints.renWuLogList;
  override summaryEndPoint = ServerEndpoints.renWuLogListSummary;
  override fixedParams = {operType: 'TERM'};
  override summaryTiles = [countTile('taskCount', text('summary.task_count'), '--')];
  override defaultParams = RequestParamsUtils.getMyDepartmentParams();
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () => new FilterForm();
  override days = new ListDays({
    title: text('filter.end_time'),
    flags: DEFAULT_DATE_FLAGS,
    preset: 'today',
    isLimited: false,
  });
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      OPER_DATE_D: text('filter.end_time'),
      OPER_DATE_A: text('filter.end_time'),
    }),
  ];

  override createDocumentKey(task: RenWuModel) {
    return taskKey(task, this.documentUniqueID);
  }

  /** Here the server answers with the bare number. */
  override listSummaryDataToSummaryItems(taskCount: unknown) {
    return super.listSummaryDataToSummaryItems({taskCount});
  }
}

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('filter.end_time'), specialValue: 'today'}),
      person(text('filter.operator'), 'operId', {labelFieldName: 'oper'}),
      ownDepartment(text('filter.department')),
      workCenters(text('filter.work_center')),
      typed(text('filter.process_name'), 'processName'),
      new FormFieldTallySet(),
    ];
  }
}
