import {DateUtils} from '@/core/dates/DateUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import type {PaymentItem} from './PaymentBill';

/** The bills that a payment pays, as its lines. */

/** A line as it is stored and sent, with nothing missing. */
export const fuKuanDanItemModelToSaveOrUpdateModel = (line: Partial<PaymentItem>): PaymentItem => ({
  ...numbersOf(line, 'purchaseBillId', 'totalCost', 'remainCost', 'thisCost', 'tallySetId', 'estaId'),
  ...textsOf(line, 'purchaseBillCode', 'content', 'purchaseDate'),
});

/** All that is owed on it is paid. What went back to the supplier lessens the payment. */
export const caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel = (bill: PurchaseBill) =>
  fuKuanDanItemModelToSaveOrUpdateModel({
    purchaseBillId: bill.id,
    purchaseBillCode: bill.billCode,
    content: bill.description,
    purchaseDate: DateUtils.millisecondsToDateString(bill.purchaseDate),
    totalCost: bill.cost,
    remainCost: bill.debtCost,
    thisCost: bill.billType === 'BACK' ? 0 - (bill.debtCost ?? 0) : bill.debtCost,
    tallySetId: bill.tallySetId,
    estaId: bill.providerId,
  });

export const waiXieDanModelToFuKuanDanItemSaveOrUpdateModel = (order: OutsourcingOrder) =>
  fuKuanDanItemModelToSaveOrUpdateModel({
    purchaseBillId: order.id,
    purchaseBillCode: order.cooperBillCode,
    content: order.description,
    purchaseDate: DateUtils.millisecondsToDateString(order.cooperDate),
    totalCost: order.cost,
    remainCost: order.debtCost,
    thisCost: order.debtCost,
    tallySetId: order.tallySetId,
    estaId: order.cooperatorId,
  });
