import type {FormField, FormRecord} from './FormField';

/** The values by field name that a record gives. Of two fields with one key, the later wins. */
export function getFormValues(fields: FormField[], record?: FormRecord): FormRecord {
  return Object.assign({}, ...fields.map((field) => field.transformSubmitValueToFormValue(record)));
}

/** The record that the fields make of the form's values. */
export function getSubmitValues(fields: FormField[], values: FormRecord): FormRecord {
  return Object.assign({}, ...fields.map((field) => field.transformFormValueToSubmitValue(values)));
}

export function isHasError(fields: FormField[], errors: Readonly<Record<string, string>>) {
  return fields.some(({fieldName}) => fieldName in errors);
}
