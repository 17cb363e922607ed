import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {ReceiptItem} from './ReceiptBill';

/** The sales orders that a receipt pays, as its lines. */

/** A line as it is stored, with nothing missing. */
export const shouKuanDanItemModelToFormValuesModel = (line: Partial<ReceiptItem>): ReceiptItem => ({
  ...numbersOf(line, 'businessBillId', 'totalCost', 'thisCost', 'favCost', 'collCost'),
  ...textsOf(line, 'businessBillCode', 'linkman', 'content', 'orderDate', 'managerName'),
});

/** All that is owed on the order is received. */
export const yeWuDanModelToShouKuanDanItemFormValuesModel = (order: BusinessOrder) =>
  shouKuanDanItemModelToFormValuesModel({
    businessBillId: order.id,
    businessBillCode: order.billCode,
    linkman: order.linkman,
    content: order.description,
    orderDate: order.orderDate,
    totalCost: order.cost,
    thisCost: order.debtCost,
    collCost: order.collectedCost,
    managerName: order.managerName,
  });
