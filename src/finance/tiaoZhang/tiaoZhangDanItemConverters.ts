import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import type {AdjustmentItem, StoredAdjustmentItem} from './AdjustmentBill';

/** The bills that an adjustment is about, as its lines. */

/** A line as the form holds it: by how much a bill is adjusted is still to be typed. */
export type AdjustmentLine = Omit<AdjustmentItem, 'thisCost'> & {thisCost?: number};

const toLine = (line: Partial<AdjustmentItem>): AdjustmentLine => ({
  ...numbersOf(line, 'businessBillId', 'totalCost', 'remainCost'),
  ...textsOf(line, 'businessBillCode', 'orderDate', 'content'),
  thisCost: line.thisCost,
});

export const tiaoZhangDanItemModelToFormValuesModel = ({billId, billCode, ...line}: StoredAdjustmentItem) =>
  toLine({...line, businessBillId: billId, businessBillCode: billCode});

export const yeWuDanModelToTiaoZhangDanItemFormValuesModel = (order: BusinessOrder) =>
  toLine({...amountsOf(order), businessBillCode: order.billCode, orderDate: order.orderDate});

export const caiGouTuiHuoDanModelToTiaoZhangDanItemFormValuesModel = (bill: PurchaseBill) =>
  toLine({...amountsOf(bill), businessBillCode: bill.billCode, orderDate: bill.purchaseDate});

export const waiXieDanModelToTiaoZhangDanItemFormValuesModel = (order: OutsourcingOrder) =>
  toLine({...amountsOf(order), businessBillCode: order.cooperBillCode, orderDate: order.cooperDate});

type AdjustedBill = {id: number; description?: string; cost?: number; debtCost?: number};

const amountsOf = ({id, description, cost, debtCost}: AdjustedBill) => ({
  businessBillId: id,
  content: description,
  totalCost: cost,
  remainCost: debtCost,
});
