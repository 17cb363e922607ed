import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {checkedStatus, gatheredStatus, paiedStatus} from '@/documents/cards/listItemStatuses';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {OutsourcingOrder} from './OutsourcingOrder';

const text = textsBelow('components:document_list.waixie');

export const WaiXieListItem = createDocumentCard<OutsourcingOrder>((order) => ({
  code: order.cooperBillCode,
  heading: DocumentContentUtils.nameWithLinkman(order.cooperator, order.linkman),
  rows: [
    {title: text('cooper_date'), desc: order.cooperDate},
    {title: text('gather_date'), desc: order.gatherDate},
    {title: text('description'), desc: order.description},
  ],
  amounts: getAmounts(order),
  status: [gatheredStatus(order.gathered), checkedStatus(order.checked), paiedStatus(order.paied)],
  badges: [DocumentContentUtils.createExaminedBadge(order.examined)],
}));

function getAmounts({cost, debtCost, examined}: OutsourcingOrder) {
  const amount = {title: text('amount'), desc: StringUtils.amountToString(cost)};
  if (examined !== 'Y') return [amount];
  const debt = {
    title: text('debt_amount'),
    desc: StringUtils.amountToString(debtCost),
    descColor: colorSchemeToColor('danger', 500),
  };
  return [amount, debt];
}
