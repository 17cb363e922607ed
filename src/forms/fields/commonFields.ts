import {SystemConfigService} from '@/core/state/SystemConfigService';
import type {Picker} from '../pickers/Picker';
import {MyWorkCenterPicker} from '../pickers/values/MyWorkCenterPicker';
import {WorkCenterPicker} from '../pickers/values/WorkCenterPicker';
import {FormFieldStaffer, type FormFieldStafferProps} from '../staffers/FormFieldStaffer';
import {FormFieldPicker, type FormFieldPickerProps} from './FormFieldPicker';
import {FormFieldSegmentedValues, type SegmentedOption} from './FormFieldSegmentedValues';
import {FormFieldTimeInterval} from './FormFieldTimeInterval';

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

/** `status(text('completion'), 'completed', DEFAULT_COMPLETED_VALUES())` */
export const status = (title: string, valueFieldName: string, values: readonly SegmentedOption[]) =>
  new FormFieldSegmentedValues({title, valueFieldName, labelFieldName: nameKeyOf(valueFieldName), values});

/** `days(text('audit_date'), 'examine')` asks for "examineStartDate" and "examineEndDate". */
export const days = (title: string, name: string) =>
  new FormFieldTimeInterval({
    title,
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
