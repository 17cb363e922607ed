import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {DocumentListSearchConfig} from '@/documents/lists/listConfigs';
import {AnZhuangChanZhiMingXiListItem} from './AnZhuangChanZhiMingXiListItem';
import {ChanZhiMingXiList, outputTiles} from './ChanZhiMingXiList';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';
import type {ChanZhiMingXiEventType} from './outputKinds';

const text = textsBelow('business:form.anzhuang_chanzhi_mingxi');

/** What people have earned by installations. Its parameters say in which way: `eventType`. */
export class AnZhuangChanZhiMingXiList extends ChanZhiMingXiList {
  override documentName = text('title');
  override card = AnZhuangChanZhiMingXiListItem;
  override endPoint = ServerEndpoints.anZhuangChanZhiMingXiList;
  override summaryEndPoint = ServerEndpoints.anZhuangChanZhiMingXiListSummary;
  override summaryTiles = outputTiles(text('summary.output_count'), text('summary.output_value'));

  constructor(roleCode: string) {
    super(`CZMX${roleCode}`, roleCode, text('completion_date'));
  }

  protected override getFilters() {
    return this.getFiltersOfHeads(text('setup_staff'), 'setup', text('department'));
  }

  override getSearchConfig() {
    return new SearchConfig('');
  }

  /** An answer can come when the user has gone to the other tab: each row says what it is. */
  override listDataToDocuments(rows: ChanZhiMingXiModel[], requestParams?: Params) {
    const eventType = requestParams?.eventType as ChanZhiMingXiEventType | undefined;
    return super.listDataToDocuments(rows.map((row) => ({...row, eventType})));
  }
}

class SearchConfig extends DocumentListSearchConfig {
  override getPlaceholder({params}: {params: Params}) {
    return params.eventType === 'MANUAL_ASSIGN'
      ? text('search_placeholder.manual_assign')
      : text('search_placeholder.default');
  }
}
