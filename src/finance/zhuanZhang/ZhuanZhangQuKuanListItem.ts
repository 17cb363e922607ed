import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {CashTransferBill} from './CashTransferBill';

const {bankNameWithAccountName, createExaminedBadge} = DocumentContentUtils;
const text = textsBelow('components:transfer_withdrawal_item');

export const ZhuanZhangQuKuanListItem = createDocumentCard<CashTransferBill>((transfer) => ({
  code: transfer.billCode,
  rows: [
    {title: text('date'), desc: transfer.transferDate},
    {
      title: text('withdraw_account'),
      desc: bankNameWithAccountName(transfer.fromBankName, transfer.fromAccountName),
    },
    {
      title: text('deposit_account'),
      desc: bankNameWithAccountName(transfer.toBankName, transfer.toAccountName),
    },
    {title: text('summary'), desc: transfer.remark},
  ],
  amounts: [{title: text('amount'), desc: StringUtils.amountToString(transfer.cost)}],
  badges: [createExaminedBadge(transfer.examined)],
}));
