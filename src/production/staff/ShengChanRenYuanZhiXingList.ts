import {mergeParams} from '@/core/net/mergeParams';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {tallySetParams} from '@/core/state/tallySetParams';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {JieDanOperation} from './JieDanOperation';
import {ShengChanRenYuanZhiXingListItem} from './ShengChanRenYuanZhiXingListItem';
import type {ShengChanRenYuanZhiXingModel} from './ShengChanRenYuanZhiXingModel';

const text = textsBelow('business:production_staff_execution');

/** Who in the workshop does what, and who takes new tasks. */
export class ShengChanRenYuanZhiXingList extends DocumentList<ShengChanRenYuanZhiXingModel> {
  override documentName = text('title');
  override card = ShengChanRenYuanZhiXingListItem;
  override endPoint = ServerEndpoints.shengChanRenYuanZhiXingGuanLiList;
  override summaryEndPoint = ServerEndpoints.shengChanRenYuanZhiXingGuanLiListSummary;
  // People work for all tally sets, whichever the user looks at.
  override fixedParams = {
    ...RequestParamsUtils.getStafferParams(),
    ...RequestParamsUtils.getMyDepartmentParams(),
    ...tallySetParams(TLTallySetService.allTallySet),
  };
  override summaryTiles = [
    countTile('stafferCount', text('summary.staff_count'), '0'),
    countTile('taskCount', text('summary.task_count'), '0'),
  ];
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () => new FilterForm();
  override operations = () => [new JieDanOperation('Y'), new JieDanOperation('N')];

  /** People are shown with their tasks, which can be handed to others from there. */
  override restsOnOthers() {
    return true;
  }

  override getListDefaultParams() {
    return mergeParams(RequestParamsUtils.getMyDepartmentParams(), this.initialParams);
  }

  override createDocumentKey({stafferId}: ShengChanRenYuanZhiXingModel) {
    return `${stafferId}_${this.documentUniqueID}`;
  }
}

class FilterForm extends Form {
  override getFields() {
    return [choice(text('filter.department'), 'departmentId', new MyDepartmentPicker(), {required: true})];
  }
}
