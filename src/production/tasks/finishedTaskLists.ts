import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {minimumDateOfQueryData} from '@/core/state/queryDateLimits';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {
  DEFAULT_DATE_FLAG_COMPLETED_TASK,
  DEFAULT_DATE_FLAGS_COMPLETED_TASK,
} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  typed,
  workCenters,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {flag, ownDepartment, UrgeQuickFilter} from '../productionFilters';
import {RenWuDetail} from './RenWuDetail';
import {taskKey} from './RenWuList';
import type {RenWuModel} from './RenWuModel';
import {RenWuListItemYWG} from './taskCards';

/** Tasks that are done. There is nothing left to do to them. */
abstract class FinishedTaskList extends DocumentList<RenWuModel> {
  override card = RenWuListItemYWG;
  override endPoint = ServerEndpoints.renWuListYWG;
  override summaryEndPoint = ServerEndpoints.renWuListSummaryYWG;

  override listDataToDocuments(rows: RenWuModel[]) {
    return super.listDataToDocuments(
      rows.map((task) => ({...task, takeTime: DateUtils.getTakeTime(task.distTimeLong, task.compTimeLong)})),
    );
  }
}

const completionFields = {startField: 'startCompleteTime', endField: 'endCompleteTime'};

const completionDays = (title: string) =>
  new ListDays({
    title,
    flags: DEFAULT_DATE_FLAGS_COMPLETED_TASK,
    preset: DEFAULT_DATE_FLAG_COMPLETED_TASK,
    ...completionFields,
  });

/** The server keeps what is done ready for a year. */
const completionDate = (title: string) =>
  new FormFieldTimeIntervalLimited({
    title,
    dateFlags: DEFAULT_DATE_FLAGS_COMPLETED_TASK,
    specialValue: DEFAULT_DATE_FLAG_COMPLETED_TASK,
    startDateFieldName: completionFields.startField,
    endDateFieldName: completionFields.endField,
    minimumDate: minimumDateOfQueryData() ?? dayjs().startOf('day').subtract(366, 'day').toDate(),
  });

const text = textsBelow('business:task');

/** Those of a whole department. */
export class RenWuListYWG extends FinishedTaskList {
  override documentName = text('title');
  override documentDetail = new RenWuDetail();
  override fixedParams = {
    owned: 'N',
    stafId: LoginDataServiceUtils.getStafferId(),
    ...RequestParamsUtils.getStafferParams(),
    ...RequestParamsUtils.getMyDepartmentParams(),
  };
  override summaryTiles = [countTile('taskCount', text('task_count'), '--')];
  override defaultParams = RequestParamsUtils.getMyDepartmentParams();
  override searchPlaceholder = text('search_placeholder');
  override days = completionDays(text('completion_date'));
  override filterForm = () => new FilterForm();
  override quickFilters = () => [
    new UrgeQuickFilter(),
    QuickSortConfig.of(t('business:sort.default'), {
      COMP_DATE_D: text('completion_time'),
      COMP_DATE_A: text('completion_time'),
      DIST_DATE_D: text('receive_time'),
      DIST_DATE_A: text('receive_time'),
    }),
  ];

  override createDocumentKey(task: RenWuModel) {
    return taskKey(task, this.documentUniqueID);
  }
}

class FilterForm extends Form {
  override getFields() {
    return [
      completionDate(text('completion_date')),
      flag('urge', [text('urgent_status'), t('business:form.no_limit'), text('urgent'), text('not_urgent')]),
      person(text('production_staff'), 'makerId', {labelFieldName: 'maker'}),
      ownDepartment(t('business:form.department')),
      workCenters(t('business:form.work_center')),
      typed(text('process_name'), 'processName'),
      new FormFieldTallySet(),
    ];
  }
}

const myText = textsBelow('business:document_list.my_task');

/** The user's own. */
export class WoDeRenWuListYWG extends FinishedTaskList {
  override documentName = myText('title');
  override documentDetail = new RenWuDetail({owned: 'Y'});
  override fixedParams = {
    ...RequestParamsUtils.getStafferParams(),
    owned: 'Y',
    stafId: LoginDataServiceUtils.getStafferId(),
  };
  override summaryTiles = [countTile('taskCount', myText('summary.task_count'), '--')];
  override searchPlaceholder = myText('search_placeholder');
  override days = completionDays(myText('filter.complete_date'));
  override filterForm = () => new MyFilterForm();
  override quickFilters = () => [
    QuickSortConfig.of(myText('sort.default'), {
      COMP_DATE_D: myText('sort.complete_time'),
      COMP_DATE_A: myText('sort.complete_time'),
      DELIVER_DATE_D: myText('sort.delivery_date'),
      DELIVER_DATE_A: myText('sort.delivery_date'),
    }),
  ];
}

class MyFilterForm extends Form {
  override getFields() {
    return [
      completionDate(myText('filter.complete_date')),
      workCenters(myText('filter.work_center')),
      typed(myText('filter.process_name'), 'processName'),
      typed(myText('filter.business_summary'), 'content'),
      new FormFieldTallySet(),
    ];
  }
}
