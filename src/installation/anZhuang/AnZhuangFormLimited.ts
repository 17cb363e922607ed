import {textsBelow} from '@/i18n/textsBelow';
import {person, typed, typedMoney} from '@/forms/fields/commonFields';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {installers, timeOfWork} from './installationFields';
import type {InstallationOrder} from './InstallationOrder';

const text = textsBelow('business:an_zhuang_form');

export type LimitedValues = Partial<Omit<InstallationOrder, 'cost'>> & {cost?: string | number};

/** What can still be changed once an order is examined: when, who and for how much. */
export class AnZhuangFormLimited extends Form<LimitedValues> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      fact(text('business_bill_code'), 'businessBillCode'),
      fact(text('customer_name'), 'customerName'),
      fact(text('bill_code'), 'billCode'),
      fact(text('bill_date'), 'billDate'),
      timeOfWork(text('plan_start'), 'planStar'),
      timeOfWork(text('plan_completion'), 'planDate'),
      person(text('manager'), 'managerId'),
      installers(text('staff')),
      typedMoney(text('project_amount'), 'cost'),
      typed(text('remark'), 'remark'),
    ];
  }
}
