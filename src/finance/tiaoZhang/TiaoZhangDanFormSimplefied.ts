import {textsBelow} from '@/i18n/textsBelow';
import {person, status, typed, typedMoney} from '@/forms/fields/commonFields';
import {hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {SimpleAdjustmentValues} from './tiaoZhangDanSimplifiedConverters';

const text = textsBelow('business:tiao_zhang_dan');

/** Adjusts a single bill: by how much, and in which direction. */
export class TiaoZhangDanFormSimplefied extends Form<SimpleAdjustmentValues> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {adjuestTypeValues = [], amount, item} = this.initialValues;
    return [
      ...hidden('item', 'tallySetId', 'customerId', 'departmentId', 'adjustDate', 'adjuestTypeValues'),
      status(text('adjust_type'), 'adjustType', adjuestTypeValues, {required: true}),
      typedMoney(text('current_adjustment'), 'amount', {
        required: true,
        minNumber: 0,
        submitValueType: 'number',
        autoFocus: amount === undefined,
        placeholder: item?.remainCost ? text('debt_amount', {amount: item.remainCost}) : undefined,
      }),
      typed(text('summary'), 'description'),
      person(text('manager'), 'managerId', {required: true}),
    ];
  }
}
