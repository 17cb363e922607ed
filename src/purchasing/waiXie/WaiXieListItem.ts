import {textsBelow} from '@/i18n/textsBelow';
import {billAmounts} from '@/documents/cards/billAmounts';
import {createDocumentCard} from '@/documents/cards/createCard';
import {checkedStatus, gatheredStatus, paiedStatus} from '@/documents/cards/listItemStatuses';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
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
  amounts: billAmounts(order, {amount: text('amount'), debt: text('debt_amount')}),
  status: [gatheredStatus(order.gathered), checkedStatus(order.checked), paiedStatus(order.paied)],
  badges: [DocumentContentUtils.createExaminedBadge(order.examined)],
}));
