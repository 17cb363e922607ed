import {textsBelow} from '@/i18n/textsBelow';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import type {OrderChangeLog} from './YeWuDanGaiDanLiShiList';

const {BaseInfo, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:ye_wu_dan_gai_dan_li_shi');

/** One change. The list knows all of it. */
export class YeWuDanGaiDanLiShiDetail extends DocumentDetail<OrderChangeLog> {
  protected override getSections(log: OrderChangeLog) {
    const change = (title: string, value?: string) =>
      TitleDesc(title, value, {descColorScheme: 'primary', numberOfLines: 0});
    return [
      cardSection([BaseInfo(log.billCode, log.customerName)]),
      cardSection([
        TitleDesc(text('update_time'), log.updateName),
        TitleDesc(text('order_date'), log.orderDate),
      ]),
      cardSection([
        change(text('discounted_amount'), log.cost),
        change(text('discount_amount'), log.favCost),
        change(text('piece_count'), log.opAmouStr),
        change(text('area'), log.areaStr),
        change(text('perimeter'), log.circStr),
        change(text('length'), log.lengStr),
      ]),
    ];
  }
}
