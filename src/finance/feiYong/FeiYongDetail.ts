import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ExpenseBill} from './ExpenseBill';

const {Accessories, TitleDesc} = GenericDetailItemUtils;
const {bankNameWithAccountName} = DocumentContentUtils;
const text = textsBelow('business:fee_document');

export class FeiYongDetail extends DocumentDetail<ExpenseBill> {
  protected override readonly endPoint = ServerEndpoints.FeiYongDanDetail;

  protected override getSections(expense: ExpenseBill) {
    const {feeDate, cost} = expense;
    return [
      headSection(expense),
      cardSection([
        TitleDesc(text('receiver_unit'), expense.receiverName),
        TitleDesc(text('fee_date'), DateUtils.millisecondsToDateString(feeDate)),
        TitleDesc(text('payment_account'), bankNameWithAccountName(expense.bankName, expense.accountName)),
        TitleDesc(text('amount'), cost, {format: 'amount'}),
      ]),
      cardSection(DocumentItemsDetailUtil.feiYong(expense.items), {
        title: text('fee_details'),
        desc: `${text('amount_total')}：${StringUtils.amountToString(cost) ?? ''}`,
      }),
      cardSection(Accessories(expense.accessories), {title: text('fee_voucher')}),
      cardSection([
        TitleDesc(t('business:form.department'), expense.departmentName),
        TitleDesc(t('business:document_common.manager'), expense.managerName),
        TitleDesc(t('business:form.summary'), expense.description),
      ]),
      historySection(expense, {
        created: t('business:document_common.billing_time'),
        updated: t('business:document_common.update_time'),
        examined: t('business:document_common.examine_time'),
        tallySet: t('business:form.billing_tally_set'),
      }),
    ];
  }
}
