import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {SummarizedDetail} from '../money/SummarizedDetail';
import type {FundLoanBill} from './FundLoanBill';

const {Accessories, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:document_detail.zijin_jie_chu_jie_ru');

export class ZiJinJieChuJieRuDetail extends SummarizedDetail<FundLoanBill> {
  protected override readonly endPoint = ServerEndpoints.ZiJinJieRuJieChuJieRuDanDetail;

  protected override getSections(loan: FundLoanBill) {
    const isOut = loan.billType === 'OUT';
    return [
      headSection(loan, loan.borrower),
      cardSection([
        TitleDesc(isOut ? text('loan_date_out') : text('loan_date_in'), loan.loanDate),
        TitleDesc(
          isOut ? text('payment_account') : text('receiving_account'),
          DocumentContentUtils.bankNameWithAccountName(loan.bankName, loan.accountName),
        ),
        TitleDesc(text('amount'), loan.cost, {format: 'amount'}),
      ]),
      cardSection(Accessories(loan.accessories), {title: text('attachments')}),
      cardSection([
        TitleDesc(text('planned_repayment_date'), loan.backDate),
        TitleDesc(text('department'), loan.departmentName),
        TitleDesc(text('manager'), loan.managerName),
        TitleDesc(text('summary'), loan.description),
        TitleDesc(text('voucher'), loan.attachFile, {format: 'attachFile'}),
      ]),
      historySection(loan, {
        created: text('creation_time'),
        updated: text('update_time'),
        examined: text('audit_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
