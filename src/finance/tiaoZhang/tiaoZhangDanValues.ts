import {numbersOf, sumOf, textsOf} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {AdjustmentBill} from './AdjustmentBill';
import {getRelType} from './adjustSubjects';
import {tiaoZhangDanItemModelToFormValuesModel, type AdjustmentLine} from './tiaoZhangDanItemConverters';

/** What the form of an adjustment holds. */
export type AdjustmentFormValues = Partial<Omit<AdjustmentBill, 'items'>> & {
  adjustTypeName?: string;
  items?: AdjustmentLine[];
};

export const tiaoZhangDanModelToFormValuesModel = (adjustment: AdjustmentBill): AdjustmentFormValues => ({
  ...adjustment,
  adjustTypeName: DocumentContentUtils.getAdjustTypeName(adjustment.adjustType),
  items: adjustment.items?.map(tiaoZhangDanItemModelToFormValuesModel),
});

/** What the server saves. Every save sends all lines. */
export function tiaoZhangDanFormValuesToSaveOrUpdateModel(values: AdjustmentFormValues) {
  const items = (values.items ?? []).map((line) => ({...line, ...numbersOf(line, 'thisCost')}));
  return {
    id: values.id,
    billCode: values.billCode,
    ...numbersOf(values, 'tallySetId', 'managerId', 'customerId', 'departmentId'),
    ...textsOf(values, 'managerName', 'adjustDate', 'adjustType', 'remark', 'description'),
    items,
    cost: sumOf(items, 'thisCost'),
    relType: getRelType(values.adjustType),
  };
}
