import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {StockOutBill} from './StockOutBill';

const text = textsBelow('components:document_chu_ku_item');

export const ChuKuListItem = createDocumentCard<StockOutBill>((bill) => ({
  code: bill.billCode,
  rows: [
    {title: text('out_date'), desc: bill.outDate},
    {title: text('warehouse'), desc: bill.stoName},
    {title: text('out_type'), desc: bill.outTypeName},
    {title: text('business_bill_code'), desc: bill.businessBillCode},
  ],
  amounts: OperationService.showStorageCost && [
    {title: text('amount'), desc: StringUtils.amountToString(bill.cost)},
  ],
  badges: [DocumentContentUtils.createExaminedBadge(bill.examined)],
}));
