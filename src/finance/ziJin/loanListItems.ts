import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {FundLoanBill} from './FundLoanBill';

const outText = textsBelow('components:zijin_jiechu_item');
const inText = textsBelow('components:zijin_jieru_item');

/** The two cards differ in what they call things. */
const createCard = (text: typeof outText) =>
  createDocumentCard<FundLoanBill>((loan) => ({
    code: loan.billCode,
    rows: [
      {title: `${text('date')}：`, desc: loan.loanDate},
      {
        title: `${text('bank_account')}：`,
        desc: DocumentContentUtils.bankNameWithAccountName(loan.bankName, loan.accountName),
      },
      {title: `${text('borrower')}：`, desc: loan.borrower},
      {title: `${text('planned_repayment_date')}：`, desc: loan.backDate},
      {title: `${text('summary')}：`, desc: loan.remark},
    ],
    amounts: [{title: `${text('amount')}：`, desc: StringUtils.amountToString(loan.cost)}],
    badges: [DocumentContentUtils.createExaminedBadge(loan.examined)],
  }));

export const ZiJinJieChuListItem = createCard(outText);
export const ZiJinJieRuListItem = createCard(inText);
