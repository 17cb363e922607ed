import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {getDatedParams} from '../chartParams';
import {DELIVERY_DAYS, DeliveryDayFilterForm} from './DeliveryDayFilterForm';
import {WoDeSongHuoRenWuKanBanView} from './WoDeSongHuoRenWuKanBanView';

/** The user's own deliveries of a day, by area (我的送货任务). */
export class WoDeSongHuoRenWuKanBanModule extends HomeChartModule {
  protected override endPoint = ServerEndpoints.woDeSongHuoRenWuKanBan;

  get View() {
    return WoDeSongHuoRenWuKanBanView;
  }

  getInitialParams() {
    return getDatedParams('today');
  }

  getFilterForm() {
    const title = t('business:wo_de_song_huo_ren_wu_kan_ban.date');
    return new DeliveryDayFilterForm({title, dateFlags: DELIVERY_DAYS, required: true});
  }
}
