import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {badgeIf} from '../badgeIf';
import {showsProductionCost} from '../showsProductionCost';
import type {YaoZhiZuoDeYeWuDanModel} from './YaoZhiZuoDeYeWuDanModel';

const text = textsBelow('components:yao_zhi_zuo_ye_wu_dan_item');

const getHead = (order: YaoZhiZuoDeYeWuDanModel) => ({
  code: order.billCode,
  heading: DocumentContentUtils.nameWithLinkman(order.customerName, order.linkman),
  subheading: order.wcName,
  amounts: showsProductionCost() && [{title: text('amount'), desc: StringUtils.amountToString(order.cost)}],
});

const getDates = ({orderDate, deliverDate}: YaoZhiZuoDeYeWuDanModel) => [
  {title: text('order_date'), desc: orderDate},
  {title: text('delivery_date'), desc: deliverDate},
];

const nameDispatch = ({flowAuto}: YaoZhiZuoDeYeWuDanModel) =>
  flowAuto === 'Y' ? text('dispatch_auto') : text('dispatch_manual');

/** An order that is still to be made. */
export const YaoZhiZuoDeYeWuDanListItem = createDocumentCard<YaoZhiZuoDeYeWuDanModel>((order) => {
  const progress = `${order.progress ?? 0}%`;
  return {
    ...getHead(order),
    rows: [
      ...getDates(order),
      LoginDataServiceUtils.getHasFlowAuto()
        ? {
            leftTitle: text('dispatch_method'),
            leftDesc: nameDispatch(order),
            rightTitle: text('progress'),
            rightDesc: progress,
          }
        : {title: text('progress'), desc: progress},
      {title: text('summary'), desc: order.description},
    ],
    badges: [
      badgeIf(order.stop === 'Y', text('paused'), 'muted'),
      badgeIf(order.urgentFlag === 'Y', text('urgent'), 'danger'),
      badgeIf(isWaiting(order), text('not_started'), 'muted'),
      DocumentContentUtils.billTypeToBadge(order.billType),
    ],
  };
});

/** Nobody starts by hand what the server hands out by itself. */
export const isWaiting = ({maked, flowAuto}: YaoZhiZuoDeYeWuDanModel) => maked === 'N' && flowAuto !== 'Y';

/** One that is made. */
export const YaoZhiZuoDeYeWuDanListItemYWG = createDocumentCard<YaoZhiZuoDeYeWuDanModel>((order) => ({
  ...getHead(order),
  rows: [
    ...getDates(order),
    {title: text('completion_date'), desc: order.completeTime},
    LoginDataServiceUtils.getHasFlowAuto() && {title: text('dispatch_method'), desc: nameDispatch(order)},
    {title: text('summary'), desc: order.description},
  ],
  badges: [DocumentContentUtils.billTypeToBadge(order.billType)],
}));
