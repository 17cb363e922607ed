import {DateUtils} from '@/core/dates/DateUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {deliveryBadges, getRouteText} from '../songHuo/deliveryTexts';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';

const text = textsBelow('components:song_huo_item');

/** The year and the seconds of a signature say nothing in a list. */
const toShortTime = (time: string) => DateUtils.dateToString(time, 'MM-DD HH:mm');

const createCard = ({hasSender = true, showTime = toShortTime} = {}) =>
  createDocumentCard<SongHuoDanModel>((delivery) => ({
    code: delivery.billCode,
    heading: DocumentContentUtils.nameWithLinkman(delivery.customerName, delivery.linkman),
    subheading: getRouteText(delivery, text('unspecified_area')),
    rows: [
      {
        title: text('delivery_date'),
        desc: StringUtils.join(
          ' / ',
          delivery.deliverDate,
          delivery.signTime && text('sign_time') + showTime(delivery.signTime),
          delivery.businessBillCode,
        ),
      },
      {title: text('delivery_address'), place: delivery},
      hasSender && {
        title: text('delivery_person'),
        desc: StringUtils.join(' ', delivery.sendName, delivery.deliComp, delivery.deliCode),
        numberOfLines: 1,
      },
      {title: text('remark'), desc: delivery.remark},
    ],
    badges: deliveryBadges(delivery),
  }));

export const SongHuoListItem = createCard();

/** In the lists of one's own deliveries nobody has to be told who delivers them. */
export const SongHuoListItemWD = createCard({hasSender: false});

/** Among those that wait for a signature, a new one is told to the second. */
export const SongHuoListItemWWQS = createCard({hasSender: false, showTime: (time) => time});
