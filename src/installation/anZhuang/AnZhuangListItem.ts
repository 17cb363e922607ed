import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {installationBadges, plannedTime} from './installationTexts';
import type {InstallationOrder} from './InstallationOrder';

const text = textsBelow('components:installation_item');

export const AnZhuangListItem = createDocumentCard<InstallationOrder>((order) => ({
  ...getCardHead(order),
  rows: [
    {title: text('dispatch_date'), desc: order.billDate},
    {title: text('planned_time'), desc: plannedTime(order)},
    {title: text('installation_address'), desc: order.address},
    {title: text('installation_personnel'), desc: order.setupNameStr},
  ],
  badges: installationBadges(order),
}));

/** Which order it is, for whom, and for how much where the user may know. */
export const getCardHead = ({setupBillCode, customerName, linkman, cost}: InstallationOrder) => ({
  code: setupBillCode,
  heading: DocumentContentUtils.nameWithLinkman(customerName, linkman),
  headingAmount: OperationService.showSetupBillCost ? StringUtils.amountToString(cost) : undefined,
});
