import type {DateFlag} from '@/core/dates/dateFlags';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';

/** The days that a driver plans for or looks back at. */
export const DELIVERY_DAYS: readonly DateFlag[] = ['yesterday', 'today', 'tomorrow'];

/** The day and the tally sets of a board of deliveries. */
export class DeliveryDayFilterForm extends Form {
  constructor(private readonly days: {title: string; dateFlags: readonly DateFlag[]; required: boolean}) {
    super();
  }

  getFields() {
    return [new FormFieldTimeInterval({...this.days, customizable: false}), new FormFieldTallySet()];
  }
}
