import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {creationFromDocument} from '@/documents/creation/creationFromDocument';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {billOperations} from '@/documents/operations/billOperations';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import type {DeliveryRoutes} from '../routes';
import {EditSongHuoDan, songHuoForm} from './editSongHuoDan';
import {yeWuDanModelToSongHuoDanFormValuesModel, type SongHuoDanFormValuesModel} from './songHuoDanValues';
import {YeWuListXZSHD} from './YeWuListXZSHD';

/** New deliveries: today, by the user, unless the order names somebody else. */
export class CreateSongHuoDan extends CreateNumberedDocument<SongHuoDanFormValuesModel> {
  override documentName = t('business:document_titles.delivery_note');
  protected override codeRuleKey = 'DELIVER_BILL' as const;
  protected override examineModuleCode = 'WHGL' as const;
  protected override form = songHuoForm;
  protected override operations = () => billOperations('WHGL', () => new EditSongHuoDan());

  protected override async getDefaultValues() {
    const {stafferId, stafferName} = RequestParamsUtils.getStafferParams();
    return {deliverDate: DateUtils.dateToString(new Date()), sendId: stafferId, sendName: stafferName};
  }
}

const text = textsBelow('screens:create.song_huo_dan');

export const CreateSongHuoDanScreen = creationFromDocument(
  ({bindedBusinessBill: source}: DeliveryRoutes['CreateSongHuoDan']) => ({
    title: text('title'),
    labels: {source: text('steps.select_business'), form: text('steps.confirm_info')},
    creater: new CreateSongHuoDan(),
    source,
    getList: () => new YeWuListXZSHD(),
    detail: new YeWuDetail(),
    toValues: yeWuDanModelToSongHuoDanFormValuesModel,
    nothingLeft: ({billCode}) => text('errors.no_delivery_items', {billCode}),
  }),
);
