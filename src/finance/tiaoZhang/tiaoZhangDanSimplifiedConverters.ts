import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {textsBelow} from '@/i18n/textsBelow';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {getMyDepartmentId} from '../money/getMoneyDefaults';
import type {AdjustType} from './AdjustmentBill';
import {getRelType} from './adjustSubjects';
import {
  caiGouTuiHuoDanModelToTiaoZhangDanItemFormValuesModel,
  waiXieDanModelToTiaoZhangDanItemFormValuesModel,
  yeWuDanModelToTiaoZhangDanItemFormValuesModel,
  type AdjustmentLine,
} from './tiaoZhangDanItemConverters';

type AdjustTypeValue = {label: string; value: AdjustType};

/** What the short form holds, in which a single bill is adjusted. */
export type SimpleAdjustmentValues = {
  item: AdjustmentLine;
  tallySetId: number;
  customerId: number;
  departmentId: number;
  adjustDate: string;
  /** The two types that fit the bill: more, and less. */
  adjuestTypeValues: AdjustTypeValue[];
  adjustType: AdjustType;
  adjustTypeName: string;
  amount?: number;
  description: string;
  managerId: number;
  managerName: string;
};

const text = textsBelow('business:adjustment.type');

export const yeWuDanModelToTiaoZhangDanFormValuesSimplefied = (order: BusinessOrder) =>
  adjustmentOf(order, order.customerId, yeWuDanModelToTiaoZhangDanItemFormValuesModel(order), [
    {label: text('receivable_increase'), value: 'COLLECT_ADD'},
    {label: text('receivable_decrease'), value: 'COLLECT_ABATE'},
  ]);

export const caiGouTuiHuoDanModelToTiaoZhangDanFormValuesSimplefied = (bill: PurchaseBill) =>
  adjustmentOf(
    bill,
    bill.providerId,
    caiGouTuiHuoDanModelToTiaoZhangDanItemFormValuesModel(bill),
    bill.billType === 'BUY'
      ? [
          {label: text('purchase_payment_increase'), value: 'PAY_ADD'},
          {label: text('purchase_payment_decrease'), value: 'PAY_ABATE'},
        ]
      : [
          {label: text('purchase_return_increase'), value: 'PUR_BACK_ADD'},
          {label: text('purchase_return_decrease'), value: 'PUR_BACK_ABATE'},
        ],
  );

export const waiXieDanModelToTiaoZhangDanFormValuesSimplefied = (order: OutsourcingOrder) =>
  adjustmentOf(order, order.cooperatorId, waiXieDanModelToTiaoZhangDanItemFormValuesModel(order), [
    {label: text('outsourcing_increase'), value: 'COO_ADD'},
    {label: text('outsourcing_decrease'), value: 'COO_ABATE'},
  ]);

function adjustmentOf(
  {tallySetId = 0, debtCost}: {tallySetId?: number; debtCost?: number},
  customerId = 0,
  item: AdjustmentLine,
  adjuestTypeValues: [more: AdjustTypeValue, less: AdjustTypeValue],
): SimpleAdjustmentValues {
  const [more, less] = adjuestTypeValues;
  const {value: adjustType, label: adjustTypeName} = debtCost ? less : more; // mostly, somebody is let off a debt
  const {managerId = 0, managerName = ''} = RequestParamsUtils.getDefaultManagerParams();
  return {
    item,
    tallySetId,
    customerId,
    departmentId: getMyDepartmentId(),
    adjustDate: DateUtils.getNowDate(),
    adjuestTypeValues,
    adjustType,
    adjustTypeName,
    description: '',
    managerId,
    managerName,
  };
}

/** An adjustment of a single bill. */
export function tiaoZhangDanFormValuesSimplefiedToSaveOrUpdateModel(values: SimpleAdjustmentValues) {
  const {item, amount = 0, adjustType} = values;
  return {
    ...numbersOf(values, 'tallySetId', 'managerId', 'customerId', 'departmentId'),
    ...textsOf(values, 'managerName', 'adjustDate', 'adjustType', 'description'),
    remark: '',
    cost: amount,
    items: [{...item, thisCost: amount}],
    relType: getRelType(adjustType),
  };
}
