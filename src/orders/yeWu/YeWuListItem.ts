import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {billAmounts} from '@/documents/cards/billAmounts';
import {createDocumentCard} from '@/documents/cards/createCard';
import {
  closedStatus,
  collectedStatus,
  completedStatus,
  deliveredStatus,
  invoedStatus,
  setupedStatus,
} from '@/documents/cards/listItemStatuses';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {BusinessOrder} from './BusinessOrder';
import {orderBadges} from './orderBadges';

export const YeWuListItem = createDocumentCard<BusinessOrder>((order) => ({
  code: order.billCode,
  heading: DocumentContentUtils.nameWithLinkman(order.customerName, order.linkman),
  rows: [
    {title: t('components:ye_wu_item.order_date'), desc: order.orderDate},
    {title: t('components:ye_wu_item.delivery_date'), desc: order.deliverDate},
    {title: t('components:ye_wu_item.summary'), desc: order.description},
  ],
  amounts:
    OperationService.showBusinessBillCost &&
    billAmounts(order, {amount: t('components:ye_wu_item.amount'), debt: t('components:ye_wu_item.debt')}),
  status: getStatus(order),
  badges: orderBadges(order),
}));

/** A stage in which there is nothing to do is left out. */
function getStatus({completed, delivered, setuped, collected, invoed, closed}: BusinessOrder) {
  return [
    completedStatus(completed),
    delivered !== 'E' && deliveredStatus(delivered),
    setuped !== 'E' && setupedStatus(setuped),
    collectedStatus(collected),
    invoed !== 'E' && invoedStatus(invoed),
    closedStatus(closed),
  ].filter((status) => status !== false);
}
