import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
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
