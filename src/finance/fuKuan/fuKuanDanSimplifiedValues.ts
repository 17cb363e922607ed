import {DateUtils} from '@/core/dates/DateUtils';
import type {TLImageData} from '@/core/files/TLImageData';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {getMyDepartmentId} from '../money/getMoneyDefaults';
import {
  caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel,
  waiXieDanModelToFuKuanDanItemSaveOrUpdateModel,
} from './fuKuanDanItemConverters';
import {fuKuanDanFormValuesToSaveOrUpdateModel} from './fuKuanDanValues';
import type {PaymentItem, PayType} from './PaymentBill';

/** What the short form holds, in which a single bill is paid. */
export type SimplePaymentValues = {
  /** Only where the company numbers payments by hand. */
  billCode?: string;
  payDate?: string;
  managerId?: number;
  managerName?: string;
  departmentId?: number;
  accountId?: number;
  accountName?: string;
  receiverId?: number;
  receiverName?: string;
  tallySetId?: number;
  description?: string;
  item: PaymentItem;
  payType: PayType;
  /** Of the bill: what it costs, and what is still owed. */
  cost?: number;
  debtCost?: number;
  /** What is paid now. */
  thisCost?: number;
  accessories?: TLImageData[];
};

const ofToday = () => ({
  payDate: DateUtils.getNowDate(),
  ...RequestParamsUtils.getDefaultManagerParams(),
  departmentId: getMyDepartmentId(),
});

export function waiXieDanModelToFuKuanDanFormValuesSimplefied(order: OutsourcingOrder): SimplePaymentValues {
  const {cooperatorId, cooperator, tallySetId, cost, debtCost} = order;
  const item = waiXieDanModelToFuKuanDanItemSaveOrUpdateModel(order);
  return {
    ...ofToday(),
    receiverId: cooperatorId,
    receiverName: cooperator,
    tallySetId,
    item,
    payType: 'COOPER',
    cost,
    debtCost,
    thisCost: item.thisCost,
  };
}

export function caiGouTuiHuoDanModelToFuKuanDanFormValuesSimplified(bill: PurchaseBill): SimplePaymentValues {
  const {providerId, provider, tallySetId, description, cost, debtCost} = bill;
  const item = caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel(bill);
  const thisCost = Math.min(item.thisCost, item.remainCost); // nobody is paid for a return
  return {
    ...ofToday(),
    receiverId: providerId,
    receiverName: provider,
    tallySetId,
    description,
    item: {...item, thisCost},
    payType: 'PURCHASE',
    cost,
    debtCost,
    thisCost,
  };
}

/** The payment that the server saves: one line, with what is paid now. */
export function fuKuanDanFormValuesSimplifiedToSaveOrUpdateModel({
  item,
  thisCost = 0,
  ...values
}: SimplePaymentValues) {
  return fuKuanDanFormValuesToSaveOrUpdateModel({...values, items: [{...item, thisCost}]});
}
