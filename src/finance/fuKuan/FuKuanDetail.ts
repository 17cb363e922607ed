import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {PaymentBill} from './PaymentBill';

const {Accessories, TitleDesc} = GenericDetailItemUtils;
const {bankNameWithAccountName, getPayTypeName} = DocumentContentUtils;
const text = textsBelow('business:payment_detail');

export class FuKuanDetail extends DocumentDetail<PaymentBill> {
  protected override readonly endPoint = ServerEndpoints.FuKuangDanDetail;

  protected override getSections(payment: PaymentBill) {
    const {payType, cost} = payment;
    return [
      headSection(payment, payment.estName),
      cardSection([
        TitleDesc(text('payment_date'), payment.payDate),
        TitleDesc(text('payment_account'), bankNameWithAccountName(payment.bankName, payment.accountName)),
        TitleDesc(text('amount'), cost, {format: 'amount'}),
      ]),
      cardSection(DocumentItemsDetailUtil.fuKuan(payment.items, payType), {
        title: (getPayTypeName(payType) ?? '') + text('detail_title'),
        desc: `${text('total_payment')}：${StringUtils.amountToString(cost) ?? ''}`,
      }),
      cardSection(Accessories(payment.accessories), {title: text('attachments')}),
      cardSection([
        TitleDesc(text('department'), payment.departmentName),
        TitleDesc(text('manager'), payment.managerName),
        TitleDesc(text('summary'), payment.description),
        TitleDesc(text('remark'), payment.remark),
        TitleDesc(payType === 'COOPER' ? text('cooper_account') : text('supplier_account'), payment.estaBa),
      ]),
      historySection(payment, {
        created: text('create_time'),
        updated: text('update_time'),
        examined: text('audit_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
