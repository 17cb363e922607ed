import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {PaymentBill} from './PaymentBill';

const text = textsBelow('components:fukuan_item');

export const FuKuanListItem = createDocumentCard<PaymentBill>((payment) => {
  const type = DocumentContentUtils.getPayTypeName(payment.payType);
  return {
    code: payment.billCode,
    heading: payment.estName,
    rows: [
      {title: text('payment_date'), desc: payment.payDate},
      {title: text('payment_type'), desc: type && type + text('payment_type_suffix')},
      {
        title: text('bank_account'),
        desc: DocumentContentUtils.bankNameWithAccountName(payment.bankName, payment.accountName),
      },
      {title: text('summary'), desc: payment.description},
    ],
    amounts: [{title: text('amount'), desc: StringUtils.amountToString(payment.cost)}],
    badges: [DocumentContentUtils.createExaminedBadge(payment.examined)],
  };
});
