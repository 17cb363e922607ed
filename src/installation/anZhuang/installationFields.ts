import {date} from '@/forms/fields/commonFields';
import {FormFieldStafferAndRatio} from '@/forms/staffers/FormFieldStafferAndRatio';

/** Rows that several forms of installation orders have. */

export const timeOfWork = (title: string, fieldName: string) =>
  date(title, fieldName, {mode: 'datetime', required: true});

export const installers = (title: string, required = false) =>
  new FormFieldStafferAndRatio({
    title,
    required,
    fieldName: 'setupPerson',
    idFieldName: 'setupIdStr',
    nameFieldName: 'setupNameStr',
    allowMultiSelect: true,
  });
