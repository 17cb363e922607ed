import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ReceiptBill} from './ReceiptBill';

const text = textsBelow('components:document_list.items');

export const ShouKuanListItem = createDocumentCard<ReceiptBill>((receipt) => ({
  code: receipt.billCode,
  heading: receipt.estName,
  rows: [
    {title: text('receive_date'), desc: receipt.receiveDate},
    {
      title: text('bank_account'),
      desc: DocumentContentUtils.bankNameWithAccountName(receipt.bankName, receipt.accountName),
    },
    {title: text('summary'), desc: receipt.description},
  ],
  amounts: [{title: text('amount'), desc: StringUtils.amountToString(receipt.cost)}],
  badges: [DocumentContentUtils.createExaminedBadge(receipt.examined)],
}));
