import type {DateFlag} from '@/core/dates/dateFlags';
import {textsBelow} from '@/i18n/textsBelow';
import {DEFAULT_COMPLETED_VALUES, YES_OR_NO_VALUES} from '@/documents/display/segmentedValueLists';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';
import {createOutputDepartmentPicker, DepartmentPicker} from '@/forms/pickers/values/departmentPickers';

const text = textsBelow('business:anzhuang');

/** Who looks for work looks ahead. */
const AHEAD: readonly DateFlag[] = [
  'unlimited',
  'today',
  'yesterday',
  'this_week',
  'this_month',
  'next_month',
];

/** What lists of installation orders can be filtered by. */
const filters = {
  dispatchDate: () => new FormFieldTimeIntervalLimited({title: text('filter.dispatch_date')}),
  /** Of overdue orders, whose list has no other days. */
  startUntilToday: () =>
    new FormFieldTimeIntervalLimited({title: text('filter.plan_start'), freezeEndDate: true}),
  planStart: () => days(text('filter.plan_start'), 'plan'),
  planComplete: () => days(text('filter.plan_complete'), 'planComplete'),
  planStartAhead: () => days(text('filter.plan_start'), 'plan', AHEAD),
  planCompleteAhead: () => days(text('filter.plan_complete'), 'planComplete', AHEAD),
  completionDate: () => days(text('filter.complete_date'), 'real'),
  examined: () => new FormFieldExamined(),
  completed: () => status(text('filter.complete_status'), 'completed', DEFAULT_COMPLETED_VALUES()),
  overdue: () => status(text('filter.overdue'), 'overdued', YES_OR_NO_VALUES()),
  orderCode: () => typed(text('filter.business_bill_code'), 'businessBillCode'),
  content: () => typed(text('filter.content'), 'content'),
  department: () => choice(text('filter.department'), 'departmentId', new DepartmentPicker()),
  outputDepartment: () => choice(text('filter.department'), 'departmentId', createOutputDepartmentPicker()),
  address: () => typed(text('filter.address'), 'address'),
  manager: () => person(text('filter.manager'), 'managerId'),
  installer: () => person(text('filter.setup_staff'), 'setupId'),
  creator: () => person(text('filter.creator'), 'createrId'),
} satisfies Record<string, () => FormField>;

type Filter = keyof typeof filters;

class FilterForm extends Form {
  constructor(private readonly names: Filter[]) {
    super();
  }

  override getFields() {
    return [...this.names.map((name) => filters[name]()), new FormFieldTallySet()];
  }
}

/** The filter form of a list: `filterForm = filterBy('planStart', 'manager')`. */
export const filterBy =
  (...names: Filter[]) =>
  (): Form =>
    new FilterForm(names);

const sorts = {
  BILL_CODE: () => text('sort.bill_code'),
  EST_NAME: () => text('sort.customer'),
  BILL_DATE: () => text('sort.dispatch_date'),
  ADDRESS_D: () => text('sort.address_desc'),
  ADDRESS_A: () => text('sort.address_asc'),
};

type SortType = keyof typeof sorts;

/** The drop-down that sorts a list, by all that orders can be sorted by if it names nothing. */
export const sortBy = (...types: SortType[]) => {
  const offered = types.length ? types : (Object.keys(sorts) as SortType[]);
  const labels = Object.fromEntries(offered.map((type) => [type, sorts[type]()]));
  return QuickSortConfig.of(text('sort.default'), labels);
};
