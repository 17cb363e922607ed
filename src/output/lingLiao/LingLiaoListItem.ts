import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {LingLiaoDanModel} from './LingLiaoDanModel';

const {createExaminedBadge, createOutedBadge} = DocumentContentUtils;
const text = textsBelow('components:document_list.material_requisition');

export const LingLiaoListItem = createDocumentCard<LingLiaoDanModel>((bill) => ({
  code: bill.billCode,
  rows: [
    {title: text('apply_date'), desc: bill.getStuffDate},
    {title: text('warehouse'), desc: bill.storehouseName},
    {title: text('business_code'), desc: bill.businessBillCode},
    {title: text('manager'), desc: bill.managerName},
  ],
  badges: [createExaminedBadge(bill.examined), createOutedBadge(bill.outed)],
}));
