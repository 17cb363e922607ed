import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {moneyRange, person, typed} from '@/forms/fields/commonFields';
import {ChanZhiMingXiList, outputTiles} from './ChanZhiMingXiList';
import {SongHuoChanZhiMingXiListItem} from './SongHuoChanZhiMingXiListItem';

const text = textsBelow('business:document_list.song_huo_chan_zhi_ming_xi');

/** What people have earned by deliveries. It is always credited by hand. */
export class SongHuoChanZhiMingXiList extends ChanZhiMingXiList {
  override documentName = text('title');
  override documentListName = text('list_title');
  override card = SongHuoChanZhiMingXiListItem;
  override endPoint = ServerEndpoints.songHuoChanZhiMingXiList;
  override summaryEndPoint = ServerEndpoints.songHuoChanZhiMingXiListSummary;
  override summaryTiles = outputTiles(text('summary.output_count'), text('summary.output_value'));
  override searchPlaceholder = text('search.placeholder');

  constructor(roleCode: string) {
    super(`CZMX${roleCode}`, roleCode, text('filter.date'));
    this.fixedParams = {...this.fixedParams, eventType: 'MANUAL_ASSIGN'};
  }

  protected override getFilters() {
    return [
      ...this.getFiltersOfHeads(text('filter.value_person'), 'maker', text('filter.department')),
      new FormFieldFilterCustomer({title: text('filter.customer'), customerType: 'CLIENT'}),
      person(text('filter.creator'), 'createrId'),
      moneyRange(text('filter.amount')),
      typed(text('filter.business_bill_code'), 'businessBillCode'),
      typed(text('filter.description'), 'description'),
    ];
  }

  protected override getUnusedParams() {
    return this.getParamsOfHeads();
  }
}
