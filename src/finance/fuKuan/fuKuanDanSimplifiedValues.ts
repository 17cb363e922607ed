import {DateUtils} from '@/core/dates/DateUtils';
import type {TLImageData} from '@/core/files/TLImageData';
import {
  getUploadSuccessResultWithOperType,
  imageDatasToUploadSuccessResults,
} from '@/core/files/UploadSuccessResultUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {
  caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel,
  waiXieDanModelToFuKuanDanItemSaveOrUpdateModel,
} from './fuKuanDanItemConverters';
import type {PaymentItem, PayType} from './PaymentBill';

/** What the short form holds, in which a single bill is paid. */
export type SimplePaymentValues = {
  /** Only where the company numbers payments by hand. */
  billCode?: string;
  payDate?: string;
  managerId?: number;
  managerName?: string;
  departmentId?: number | string;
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
  departmentId: RequestParamsUtils.getMyDepartmentParams().departmentId,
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
export function fuKuanDanFormValuesSimplifiedToSaveOrUpdateModel(values: SimplePaymentValues) {
  const {thisCost = 0, item, payType, billCode, accessories} = values;
  return {
    ...numbersOf(values, 'receiverId', 'managerId', 'departmentId', 'accountId', 'tallySetId'),
    ...textsOf(values, 'receiverName', 'payDate', 'managerName', 'description'),
    payType,
    remark: '',
    estaBa: '',
    cost: thisCost,
    items: [{...item, thisCost}],
    accessories: getUploadSuccessResultWithOperType(imageDatasToUploadSuccessResults(accessories)),
    billCode,
  };
}
