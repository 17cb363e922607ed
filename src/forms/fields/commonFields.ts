import type {DateFlag, TimeInterval} from '@/core/dates/dateFlags';
import type {TallySet} from '@/core/state/LoginData';
import {minimumDateOfQueryData} from '@/core/state/queryDateLimits';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {toText} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {FormRecord} from '../FormField';
import type {Picker} from '../pickers/Picker';
import {AllTallySetPicker, QueryTallySetPicker} from '../pickers/values/tallySetPickers';
import {MyWorkCenterPicker, WorkCenterPicker} from '../pickers/values/workCenterPickers';
import {FormFieldStaffer, type FormFieldStafferProps} from '../staffers/FormFieldStaffer';
import {FormFieldDate, type FormFieldDateProps} from './FormFieldDate';
import {FormFieldNumber, type FormFieldNumberProps} from './FormFieldNumber';
import {FormFieldNumberRange, type FormFieldNumberRangeProps} from './FormFieldNumberRange';
import {FormFieldPicker, type FormFieldPickerProps} from './FormFieldPicker';
import {
  FormFieldSegmentedValues,
  type FormFieldSegmentedValuesProps,
  type SegmentedOption,
} from './FormFieldSegmentedValues';
import {FormFieldTextInput, type FormFieldTextInputProps} from './FormFieldTextInput';
import {FormFieldTimeInterval, type FormFieldTimeIntervalProps} from './FormFieldTimeInterval';

/**
 * Rows that most forms and filters have, said in one line. Records keep the name of what is chosen beside its id:
 * "managerName" beside "managerId", "ladiTypeName" beside "ladiType". Where a record differs, say `labelFieldName`.
 */

const nameKeyOf = (valueFieldName: string) => `${valueFieldName.replace(/Id$/, '')}Name`;

/** `choice(text('area'), 'areaId', new AreaPicker())` */
export const choice = (
  title: string,
  valueFieldName: string,
  picker: Picker,
  options?: Partial<FormFieldPickerProps>,
) =>
  new FormFieldPicker({title, valueFieldName, labelFieldName: nameKeyOf(valueFieldName), picker, ...options});

/** `person(text('manager'), 'managerId', {required: true})` */
export const person = (title: string, valueFieldName: string, options?: Partial<FormFieldStafferProps>) =>
  new FormFieldStaffer({title, valueFieldName, labelFieldName: nameKeyOf(valueFieldName), ...options});

/** `typed(text('remark'), 'remark')` */
export const typed = (title: string, fieldName: string, options?: Partial<FormFieldTextInputProps>) =>
  new FormFieldTextInput({title, fieldName, ...options});

const MONEY_DIGITS = 2;

const typedNumber =
  (fractionDigits: number) =>
  (title: string, fieldName: string, options?: Partial<Omit<FormFieldNumberProps, 'fractionDigits'>>) =>
    new FormFieldNumber({title, fieldName, fractionDigits, ...options});

/** An amount of money, as it is paid: `typedMoney(text('discount_amount'), 'favCost')` */
export const typedMoney = typedNumber(MONEY_DIGITS);
/** What one piece, metre or hour costs. */
export const typedUnitPrice = typedNumber(4);
/** How much there is of something. */
export const typedQuantity = typedNumber(4);

/** Filters by the amount of money: "minCost" and "maxCost". */
export const moneyRange = (title: string, options?: Partial<FormFieldNumberRangeProps>) =>
  new FormFieldNumberRange({
    title,
    fromNumberFieldName: 'minCost',
    toNumberFieldName: 'maxCost',
    fractionDigits: MONEY_DIGITS,
    ...options,
  });

/** `date(text('next_time'), 'nextTime', {mode: 'datetime'})` */
export const date = (title: string, fieldName: string, options?: Partial<FormFieldDateProps>) =>
  new FormFieldDate({title, fieldName, ...options});

/** `status(text('completion'), 'completed', DEFAULT_COMPLETED_VALUES())` */
export const status = (
  title: string,
  valueFieldName: string,
  values: readonly SegmentedOption[],
  options?: Partial<FormFieldSegmentedValuesProps>,
) =>
  new FormFieldSegmentedValues({
    title,
    valueFieldName,
    labelFieldName: nameKeyOf(valueFieldName),
    values,
    ...options,
  });

/** `days(text('audit_date'), 'examine')` asks for "examineStartDate" and "examineEndDate". */
export const days = (title: string, name: string, dateFlags?: readonly DateFlag[]) =>
  new FormFieldTimeInterval({
    title,
    dateFlags,
    startDateFieldName: `${name}StartDate`,
    endDateFieldName: `${name}EndDate`,
  });

/** Several of the user's own work centres, or of all where the company assigns nobody to one. */
export const workCenters = (title: string) =>
  new FormFieldPicker({
    title,
    valueFieldName: 'wcIds',
    labelFieldName: 'wcNames',
    picker:
      SystemConfigService.data?.hasWorkCenter === 'N' ? new WorkCenterPicker() : new MyWorkCenterPicker(),
    allowMultiSelect: true,
  });

/** Filters by whether somebody has examined (审核) the documents. */
export class FormFieldExamined extends FormFieldSegmentedValues {
  constructor() {
    super({
      title: t('business:form_fields.examined.title'),
      labelFieldName: 'examinedLabel',
      valueFieldName: 'examined',
      values: [
        {label: t('business:form_fields.examined.unlimited')},
        {label: t('business:form_fields.examined.examined'), value: 'Y'},
        {label: t('business:form_fields.examined.unexamined'), value: 'N'},
      ],
    });
  }
}

/** For users who may only query recent data, the range begins no earlier and must have a first day. */
export class FormFieldTimeIntervalLimited extends FormFieldTimeInterval {
  constructor(props: FormFieldTimeIntervalProps) {
    super({
      ...props,
      minimumDate: props.minimumDate ?? minimumDateOfQueryData(),
      required: props.required ?? !OperationService.seesAllDays,
    });
  }

  /** Lists of what is still to be done have no last day. */
  override validate(value: TimeInterval | undefined) {
    return value?.startDate ? undefined : super.validate(value);
  }
}

/** The tally sets that a list covers: one or more of the user's own. */
export class FormFieldTallySet extends FormFieldPicker {
  constructor(
    required = true,
    allowMultiSelect = true,
    picker: Picker = new QueryTallySetPicker(),
    private readonly tallySets = TLTallySetService.allTallySet,
  ) {
    super({
      title: t('business:form_fields.tally_set.title'),
      labelFieldName: 'tallySet',
      valueFieldName: 'tallySetIds',
      picker,
      required,
      allowMultiSelect,
    });
  }

  /** Names of companies hold commas ("Co., Ltd."): of several, the ids tell which they are. */
  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const ids = toText(record?.tallySetIds).split(',');
    const chosen = this.tallySets.filter(({id}) => ids.includes(String(id)));
    if (ids.length === 1 || chosen.length < ids.length) return super.transformSubmitValueToFormValue(record);
    return {[this.fieldName]: chosen.map(({id, name}) => ({label: name, value: id}))};
  }
}

/** The same, from all tally sets of the company. */
export class FormFieldAllTallySet extends FormFieldTallySet {
  constructor(tallySets: TallySet[]) {
    super(true, true, new AllTallySetPicker(), tallySets);
  }
}
