import {textsBelow} from '@/i18n/textsBelow';
import {billAmounts} from '@/documents/cards/billAmounts';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {PurchaseBill} from './PurchaseBill';

const text = textsBelow('components:document_list');

export const CaiGouTuiHuoListItem = createDocumentCard<PurchaseBill>((bill) => ({
  code: bill.billCode,
  heading: bill.provider,
  rows: [
    {title: bill.billType === 'BUY' ? text('purchase_date') : text('return_date'), desc: bill.purchaseDate},
    {title: text('summary'), desc: bill.description},
    {title: text('contract_number'), desc: bill.contractCode},
  ],
  amounts: billAmounts(bill, {amount: text('amount'), debt: text('debt')}),
  badges: purchaseBadges(bill),
}));

export const purchaseBadges = ({billType, examined, stocked}: PurchaseBill) => [
  DocumentContentUtils.createExaminedBadge(examined),
  DocumentContentUtils.createCaiGouTuiHuoStockedBadge(billType, examined, stocked),
];
