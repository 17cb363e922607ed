import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {typed, workCenters} from '@/forms/fields/commonFields';
import {ChanZhiMingXiList, outputTiles} from './ChanZhiMingXiList';
import type {ChanZhiMingXiEventType} from './outputKinds';
import {ShengChanChanZhiMingXiListItem, ShengChanChanZhiMingXiListItemSLJJ} from './productionCards';
import {SongHuoChanZhiMingXiListItem} from './SongHuoChanZhiMingXiListItem';

const text = textsBelow('business:shengchan_chanzhi_mingxi');

const cards = {
  AMOUNT_RATIO: ShengChanChanZhiMingXiListItem,
  COUNT_PIECE: ShengChanChanZhiMingXiListItemSLJJ,
  MANUAL_ASSIGN: SongHuoChanZhiMingXiListItem,
};

/** What people have earned in production, in one of the three ways. */
export class ShengChanChanZhiMingXiList extends ChanZhiMingXiList {
  override documentName = text('document_name');
  override documentListName = text('title');
  override card;
  override endPoint = ServerEndpoints.chanZhiMingXiList;
  override summaryEndPoint = ServerEndpoints.chanZhiMingXiListSummary;
  override summaryTiles = outputTiles(text('summary.output_count'), text('summary.output_value'));

  private readonly isManual: boolean;

  constructor(roleCode: string, kind: ChanZhiMingXiEventType) {
    super(`CZMX${roleCode}${kind}`, roleCode, text('filter.date'));
    this.fixedParams = {...this.fixedParams, eventType: kind};
    this.card = cards[kind];
    this.isManual = kind === 'MANUAL_ASSIGN';
    this.searchPlaceholder = text(
      this.isManual ? 'search.placeholder.manual_assign' : 'search.placeholder.default',
    );
  }

  protected override getFilters() {
    const ofTasks = [typed(text('filter.content'), 'content'), workCenters(text('filter.work_center'))];
    return [
      ...this.getFiltersOfHeads(text('filter.maker'), 'maker', text('filter.department')),
      ...(this.isManual ? [] : ofTasks),
    ];
  }

  protected override getUnusedParams() {
    return [...this.getParamsOfHeads(), ...(this.isManual ? ['content', 'wcIds', 'wcNames'] : [])];
  }
}
