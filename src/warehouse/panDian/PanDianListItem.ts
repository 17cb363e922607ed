import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import type {Badge} from '@/documents/display/badges';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {StockCountBill} from './StockCountBill';

const text = textsBelow('components:pan_dian_item');

/** How far the count is: once it is completed, nobody asks whether it was examined. */
export const getCountBadge = ({completed, examined}: StockCountBill): Badge =>
  completed === 'Y'
    ? {value: text('completed'), colorScheme: 'success'}
    : DocumentContentUtils.createExaminedBadge(examined);

export const PanDianListItem = createDocumentCard<StockCountBill>((bill) => ({
  code: bill.billCode,
  rows: [
    {title: text('check_date'), desc: bill.checkDate},
    {title: text('warehouse'), desc: bill.stoName},
    {title: text('manager'), desc: bill.managerName},
    {title: text('remark'), desc: bill.remark},
  ],
  badges: [getCountBadge(bill)],
}));
