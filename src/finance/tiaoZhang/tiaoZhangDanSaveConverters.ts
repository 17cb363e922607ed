import {numbersOf, textsOf} from '@/core/util/recordValues';
import type {SimpleAdjustmentValues} from './tiaoZhangDanSimplifiedConverters';

/** By what the type of an adjustment begins with: the kind of the bills that it adjusts. */
const relTypes = {
  COLLECT: 'BUSINESS_BILL',
  PAY: 'PURCHASE_BILL',
  PUR_BACK: 'PURCHASE_BILL',
  COO: 'COOPER_BILL',
};

/** None for the groups of types that lists filter by, such as "BUSI_". */
export function getRelType(adjustType = '') {
  const [, subject = ''] = /^(.+)_(?:ADD|ABATE)$/.exec(adjustType) ?? [];
  return new Map(Object.entries(relTypes)).get(subject) ?? '';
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
