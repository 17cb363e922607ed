import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import type {LoadedPages} from '@/documents/lists/DocumentList';
import {choice, person} from '@/forms/fields/commonFields';
import {createOutputDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {ChanZhiMingXiList, outputTiles} from './ChanZhiMingXiList';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';
import type {ChanZhiMingXiEventType} from './outputKinds';
import {SongHuoChanZhiMingXiListItem} from './SongHuoChanZhiMingXiListItem';
import {XiaoShouChanZhiMingXiListItem} from './XiaoShouChanZhiMingXiListItem';

const text = textsBelow('business:xsczmx');

/** What people have earned by selling, in one of two ways. */
export class XiaoShouChanZhiMingXiList extends ChanZhiMingXiList {
  override documentName = text('document_name');
  override card;
  override endPoint = ServerEndpoints.xiaoShouChanZhiMingXiList;
  override summaryEndPoint = ServerEndpoints.xiaoShouChanZhiMingXiListSummary;
  override summaryTiles = outputTiles(text('output_count'), text('output_value'), '0');

  constructor(kind: ChanZhiMingXiEventType, roleCode: string) {
    super(`XSCZMX${kind}${roleCode}`, roleCode, text('date'));
    const isManual = kind === 'MANUAL_ASSIGN';
    this.fixedParams = {...this.fixedParams, eventType: kind};
    this.defaultParams = undefined; // this month, of all departments
    this.card = isManual ? SongHuoChanZhiMingXiListItem : XiaoShouChanZhiMingXiListItem;
    this.searchPlaceholder = text(
      isManual ? 'search_placeholder_manual_assign' : 'search_placeholder_amount_ratio',
    );
  }

  protected override getFilters() {
    if (!this.isHead) return [];
    return [
      choice(text('department'), 'departmentId', createOutputDepartmentPicker()),
      person(text('business_manager'), 'businessManagerId'),
    ];
  }

  /** Here the server counts pages. */
  override getListDataPageParams(loaded?: LoadedPages<ChanZhiMingXiModel>) {
    return {pageSize: 10, pageNum: (loaded?.allPages.length ?? 0) + 1};
  }
}
