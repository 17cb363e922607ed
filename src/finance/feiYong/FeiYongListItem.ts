import {DateUtils} from '@/core/dates/DateUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ExpenseBill} from './ExpenseBill';

const text = textsBelow('components:document_list');

export const FeiYongListItem = createDocumentCard<ExpenseBill>((expense) => ({
  code: expense.billCode,
  rows: [
    {title: text('receiver'), desc: expense.receiverName},
    {title: text('fee_date'), desc: DateUtils.millisecondsToDateString(expense.feeDate)},
    {
      title: text('payment_account'),
      desc: DocumentContentUtils.bankNameWithAccountName(expense.bankName, expense.accountName),
    },
    {title: text('summary'), desc: expense.description},
  ],
  amounts: [{title: text('amount'), desc: StringUtils.amountToString(expense.cost)}],
  badges: [DocumentContentUtils.createExaminedBadge(expense.examined)],
}));
