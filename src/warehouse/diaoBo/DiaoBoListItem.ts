import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {StockTransferBill} from './StockTransferBill';

const text = textsBelow('components:diao_bo_item');

export const DiaoBoListItem = createDocumentCard<StockTransferBill>((bill) => ({
  code: bill.billCode,
  rows: [
    {title: text('allo_date'), desc: bill.alloDate},
    {title: text('from_storehouse'), desc: bill.fromStoName},
    {title: text('to_storehouse'), desc: bill.toStoName},
  ],
  amounts: OperationService.showStorageCost && [
    {title: text('amount'), desc: StringUtils.amountToString(bill.cost)},
  ],
  badges: [DocumentContentUtils.createExaminedBadge(bill.examined)],
}));
