import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {getDatedParams} from '../chartParams';
import {DeliveryDayFilterForm} from './DeliveryDayFilterForm';
import {SongHuoRenWuView} from './SongHuoRenWuView';

/** All deliveries of a day, by area (送货任务). */
export class SongHuoRenWuModule extends HomeChartModule {
  protected override endPoint = ServerEndpoints.songHuoRenWu;

  get View() {
    return SongHuoRenWuView;
  }

  getInitialParams() {
    return getDatedParams('today');
  }

  getFilterForm() {
    const title = t('business:home_stat.delivery_task.delivery_date');
    return new DeliveryDayFilterForm({title, dateFlags: ['today', 'tomorrow'], required: false});
  }
}
