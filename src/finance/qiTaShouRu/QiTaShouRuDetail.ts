import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {OtherIncomeBill} from './OtherIncomeBill';

const {TitleDesc} = GenericDetailItemUtils;
const {bankNameWithAccountName} = DocumentContentUtils;
const text = textsBelow('business:qi_ta_shou_ru.detail');

export class QiTaShouRuDetail extends DocumentDetail<OtherIncomeBill> {
  protected override readonly endPoint = ServerEndpoints.QiTaShouRuDanDetail;

  protected override getSections(income: OtherIncomeBill) {
    return [
      headSection(income),
      cardSection([
        TitleDesc(text('payer_unit'), income.payerName),
        TitleDesc(text('document_date'), income.incomeDate),
        TitleDesc(text('income_type'), income.typeName),
        TitleDesc(text('bank_account'), bankNameWithAccountName(income.bankName, income.accountName)),
        TitleDesc(text('amount'), income.cost, {format: 'amount'}),
        TitleDesc(text('voucher'), income.attachFile, {format: 'attachFile'}),
      ]),
      cardSection([
        TitleDesc(text('department'), income.departmentName),
        TitleDesc(text('manager'), income.managerName),
        TitleDesc(text('summary'), income.description),
      ]),
      historySection(income, {
        created: text('create_time'),
        updated: text('update_time'),
        examined: text('audit_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
