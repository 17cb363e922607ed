import {DateUtils, type DateValue} from '@/core/dates/DateUtils';
import {NumberUtils} from '@/core/util/NumberUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {InvoiceItem} from './InvoiceBill';

/** The sales orders that an invoice is for, as its lines. */

type AnyLine = Partial<Omit<InvoiceItem, 'orderDate'>> & {orderDate?: DateValue};

/** A line as it is stored, with nothing missing. */
export const kaiPiaoDanItemModelToFormValuesModel = ({orderDate, ...line}: AnyLine): InvoiceItem => ({
  ...numbersOf(line, 'businessBillId', 'totalCost', 'remainCost', 'thisCost'),
  ...textsOf(line, 'businessBillCode', 'content', 'linkman'),
  orderDate: DateUtils.millisecondsToDateString(orderDate) ?? '',
});

/** All that is left of the order is invoiced. */
export function yeWuDanModelToKaiPiaoDanItemFormValuesModel(order: BusinessOrder) {
  const remainCost = getCostToInvoice(order);
  return kaiPiaoDanItemModelToFormValuesModel({
    businessBillId: order.id,
    businessBillCode: order.billCode,
    content: order.description,
    orderDate: order.orderDate,
    linkman: order.linkman,
    totalCost: order.cost,
    remainCost,
    thisCost: remainCost,
  });
}

/** What of an order has not been invoiced yet, paid or not. */
export function getCostToInvoice(order: BusinessOrder) {
  const {debtCost, collectedCost, invoCost} = numbersOf(order, 'debtCost', 'collectedCost', 'invoCost');
  return NumberUtils.truncateNumber(debtCost + collectedCost - invoCost);
}
