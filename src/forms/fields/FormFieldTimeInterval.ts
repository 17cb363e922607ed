import type {DateFlag, TimeInterval} from '@/core/dates/dateFlags';
import {toText} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import {FormField, type FormRecord} from '../FormField';
import {FormViewItemTimeInterval} from './FormViewItemTimeInterval';

export type FormFieldTimeIntervalProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  /** The ranges offered by name, as far as the limits below allow them. */
  dateFlags?: readonly DateFlag[];
  /** This one stays grey when it is selected. */
  specialValue?: DateFlag;
  startDateFieldName?: string;
  endDateFieldName?: string;
  /** Whether the user may also pick the days; with `freezeEndDate` only the first one. */
  customizable?: boolean;
  freezeEndDate?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  /** The most days from the first to the last; 0 sets no limit. */
  maxInterval?: number;
};

export const DEFAULT_DATE_FLAGS: readonly DateFlag[] = [
  'unlimited',
  'today',
  'yesterday',
  'this_week',
  'this_month',
  'last_month',
  'this_year',
];

/** From one day to another, chosen by a name such as "this week" or day by day. */
export class FormFieldTimeInterval extends FormField<TimeInterval> {
  readonly dateFlags: readonly DateFlag[];

  constructor(readonly props: FormFieldTimeIntervalProps) {
    super(props.fieldName);
    this.dateFlags = props.dateFlags ?? DEFAULT_DATE_FLAGS;
  }

  override validate(value: TimeInterval | undefined) {
    const {required, title = ''} = this.props;
    if (!required || (value?.startDate && value.endDate)) return undefined;
    return t('business:form_fields.time_interval.validation.empty_error', {title});
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const [startName, endName] = this.recordKeys;
    const startDate = toText(record?.[startName]) || undefined;
    const endDate = toText(record?.[endName]) || undefined;
    return startDate || endDate ? {[this.fieldName]: {startDate, endDate}} : undefined;
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const [startName, endName] = this.recordKeys;
    const value = values[this.fieldName] as TimeInterval | undefined;
    return {[startName]: value?.startDate, [endName]: value?.endDate};
  }

  override getFormViewItem() {
    return FormViewItemTimeInterval;
  }

  private get recordKeys() {
    const {startDateFieldName = 'startDate', endDateFieldName = 'endDate'} = this.props;
    return [startDateFieldName, endDateFieldName] as const;
  }
}
