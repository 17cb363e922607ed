import {DateUtils, type DateValue} from '@/core/dates/DateUtils';
import {t} from '@/i18n/translate';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {detailText, headline, itemRows, money, moneyOrZero, small, titled} from './itemRows';

type ExpenseLine = {feeTypeName?: string; cost?: number; businessBillCode?: string; remark?: string};

export const feiYong = itemRows((line: ExpenseLine) => ({
  title: line.feeTypeName,
  desc: headline(detailText('amount'), moneyOrZero(line.cost)),
  items: [small('business_bill_code', line.businessBillCode), small('remark', line.remark)],
}));

/** A bill that is settled, as a whole or in part: `thisCost` is what this document does to it. */
type SettledBill = {
  content?: string;
  thisCost?: number;
  totalCost?: number;
  remainCost?: number;
};

type PurchaseBill = SettledBill & {purchaseBillCode?: string; purchaseDate?: string};

/** `payType` tells whether outsourcing orders or purchases are paid. */
export const fuKuan = itemRows((line: PurchaseBill, payType: string | undefined) => {
  const kind = DocumentContentUtils.getPayTypeName(payType);
  return {
    title: line.purchaseBillCode,
    desc: headline(detailText('payment.current_payment'), moneyOrZero(line.thisCost)),
    expandItems: [
      small('summary', line.content),
      kind
        ? titled(kind + detailText('date'), line.purchaseDate)
        : {type: 'titleDesc', title: '', desc: line.purchaseDate},
      small('amount', moneyOrZero(line.totalCost)),
      small('balance', moneyOrZero(line.remainCost)),
    ],
  };
});

type BusinessBill = SettledBill & {businessBillCode?: string; orderDate?: DateValue; linkman?: string};

export const kaiPiao = itemRows((line: BusinessBill) => ({
  title: line.businessBillCode,
  desc: headline(detailText('invoice.current_invoice'), money(line.thisCost)),
  expandItems: [
    small('summary', line.content),
    small('order_date', DateUtils.millisecondsToDateString(line.orderDate)),
    small('contact_person', line.linkman),
    small('amount', moneyOrZero(line.totalCost)),
    small('balance', moneyOrZero(line.remainCost)),
  ],
}));

type CollectedBill = BusinessBill & {managerName?: string; favCost?: number; collCost?: number};

export const shouKuan = itemRows((line: CollectedBill) => ({
  title: line.businessBillCode,
  desc: headline(t('business:form.this_cost'), money(line.thisCost)),
  expandItems: [
    small('summary', line.content),
    small('order_date', DateUtils.millisecondsToDateString(line.orderDate)),
    small('contact_person', line.linkman),
    small('sales_person', line.managerName),
    small('amount', moneyOrZero(line.totalCost)),
    small('discount', moneyOrZero(line.favCost)),
    small('received', moneyOrZero(line.collCost)),
    small('balance', moneyOrZero(line.remainCost)),
  ],
}));

type AdjustedBill = SettledBill & {billCode?: string; orderDate?: string};

/** `relType` tells of which kind the bills are. */
export const tiaoZhang = itemRows((line: AdjustedBill, relType: string | undefined) => ({
  title: line.content,
  desc: headline(detailText('adjustment.current_adjustment'), money(line.thisCost)),
  items: [
    titled((DocumentContentUtils.getRelTypeName(relType) ?? '') + detailText('bill_number'), line.billCode),
    small('order_date', line.orderDate),
    small('amount', moneyOrZero(line.totalCost)),
    small('balance', moneyOrZero(line.remainCost)),
  ],
}));
