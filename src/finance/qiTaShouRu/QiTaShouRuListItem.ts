import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {OtherIncomeBill} from './OtherIncomeBill';

const text = textsBelow('components:document_list.items');

export const QiTaShouRuListItem = createDocumentCard<OtherIncomeBill>((income) => ({
  code: income.billCode,
  rows: [
    {title: text('payer'), desc: income.payerName},
    {title: text('document_date'), desc: income.incomeDate},
    {title: text('income_type'), desc: income.typeName},
    {
      title: text('bank_account'),
      desc: DocumentContentUtils.bankNameWithAccountName(income.bankName, income.accountName),
    },
    {title: text('summary'), desc: income.description},
  ],
  amounts: [{title: text('amount'), desc: StringUtils.amountToString(income.cost)}],
  badges: [DocumentContentUtils.createExaminedBadge(income.examined)],
}));
