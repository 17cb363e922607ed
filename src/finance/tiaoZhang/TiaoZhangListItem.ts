import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {AdjustmentBill} from './AdjustmentBill';

const text = textsBelow('components:tiao_zhang_item');

export const TiaoZhangListItem = createDocumentCard<AdjustmentBill>((adjustment) => ({
  code: adjustment.billCode,
  heading: adjustment.customerName,
  rows: [
    {title: text('adjust_date'), desc: adjustment.adjustDate},
    {title: text('adjust_type'), desc: DocumentContentUtils.getAdjustTypeName(adjustment.adjustType)},
    {title: text('summary'), desc: adjustment.description},
  ],
  amounts: [{title: text('amount'), desc: StringUtils.amountToString(adjustment.cost)}],
  badges: [DocumentContentUtils.createExaminedBadge(adjustment.examined)],
}));
