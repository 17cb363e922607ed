import {DEFAULT_COMPLETED_VALUES, YES_OR_NO_VALUES} from '@/documents/display/segmentedValueLists';
import {choice, days, person, status, typed} from '@/forms/fields/commonFields';
import type {FormField} from '@/forms/FormField';
import {DepartmentPicker} from '@/forms/pickers/values/departmentPickers';

/** What lists of installation orders can be filtered by: `installationFilters.manager(text('manager'))`. */
export const installationFilters = {
  planStart: (title) => days(title, 'plan'),
  planComplete: (title) => days(title, 'planComplete'),
  completed: (title) => status(title, 'completed', DEFAULT_COMPLETED_VALUES()),
  overdue: (title) => status(title, 'overdued', YES_OR_NO_VALUES()),
  orderCode: (title) => typed(title, 'businessBillCode'),
  content: (title) => typed(title, 'content'),
  department: (title) => choice(title, 'departmentId', new DepartmentPicker()),
  address: (title) => typed(title, 'address'),
  manager: (title) => person(title, 'managerId'),
  installer: (title) => person(title, 'setupId'),
  creator: (title) => person(title, 'createrId'),
} satisfies Record<string, (title: string) => FormField>;
