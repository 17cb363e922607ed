import {textsBelow} from '@/i18n/textsBelow';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {choice, status} from '@/forms/fields/commonFields';
import type {FormFieldSegmentedValuesProps} from '@/forms/fields/FormFieldSegmentedValues';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';

/** What the lists of tasks and of orders to produce are filtered by. */

/** The title of a flag, and what no condition, "Y" and "N" are called. */
export type FlagTexts = [title: string, all: string, yes: string, no: string];

/** `flag('urge', [text('urgent_status'), text('unlimited'), text('urgent'), text('not_urgent')])` */
export const flag = (
  field: string,
  [title, all, yes, no]: FlagTexts,
  options?: Partial<FormFieldSegmentedValuesProps>,
) =>
  status(title, field, [{label: all}, {label: yes, value: 'Y'}, {label: no, value: 'N'}], {
    specialValue: all,
    ...options,
  });

/** One of the departments that the user heads. */
export const ownDepartment = (title: string) => choice(title, 'departmentId', new MyDepartmentPicker());

const text = textsBelow('business:urge_filter');

/** Whether the work is urgent. */
export class UrgeQuickFilter extends SegmentedValuesQuickFilter {
  constructor() {
    const values = [
      {label: text('unlimited')},
      {label: text('urgent'), value: 'Y'},
      {label: text('not_urgent'), value: 'N'},
    ];
    super(text('title'), 'urge', values);
  }
}
