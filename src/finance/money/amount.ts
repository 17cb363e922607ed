import {FormFieldNumber, type FormFieldNumberProps} from '@/forms/fields/FormFieldNumber';

/** A sum of money that has to be typed: `amount(text('this_cost'), 'thisCost')`. It may be less than 0. */
export const amount = (title: string, fieldName: string, options?: Partial<FormFieldNumberProps>) =>
  new FormFieldNumber({title, fieldName, required: true, submitValueType: 'number', ...options});
