import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {
  days,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
  typed,
  workCenters,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';
import {flag, type FlagTexts} from '../productionFilters';

/** What orders to produce are filtered by: `makeFilters.manager(text('manager'))`. */
export const makeFilters = {
  orderDate: (title: string) => new FormFieldTimeIntervalLimited({title}),
  deliveryDate: (title: string) => days(title, 'deliver'),
  summary: (title: string) => typed(title, 'description'),
  paused: (texts: FlagTexts) => flag('stop', texts, {labelFieldName: 'stopLabelFieldName'}),
  urgent: (texts: FlagTexts) => flag('urge', texts),
  started: (texts: FlagTexts) => flag('make', texts),
  /** Older servers hand nothing out by themselves. */
  dispatch: ([title, all, manual, automatic]: FlagTexts) =>
    LoginDataServiceUtils.getHasFlowAuto() &&
    status(title, 'flowAuto', [{label: all}, {label: manual, value: 'N'}, {label: automatic, value: 'Y'}], {
      specialValue: all,
    }),
  manager: (title: string) => person(title, 'managerId'),
  workCenter: workCenters,
} satisfies Record<string, (texts: never) => FormField | false>;

/** The filter of a list: its own fields, then the tally sets. */
export class MakeFilterForm extends Form {
  constructor(private readonly fields: (FormField | false)[]) {
    super();
  }

  override getFields() {
    return [...this.fields.filter((field) => field !== false), new FormFieldTallySet()];
  }
}

type SortText = 'default' | `${'order_date' | 'delivery_date'}_${'desc' | 'asc'}`;

/** Sorts by either date, up and down: `sortByDates(text)`, where the texts of the list have a "sort" below them. */
export const sortByDates = (text: (path: `sort.${SortText}`) => string) =>
  QuickSortConfig.of(text('sort.default'), {
    ORDER_DATE_D: text('sort.order_date_desc'),
    ORDER_DATE_A: text('sort.order_date_asc'),
    DELIVER_DATE_D: text('sort.delivery_date_desc'),
    DELIVER_DATE_A: text('sort.delivery_date_asc'),
  });
