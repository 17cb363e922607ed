import type {FormField, FormRecord} from './FormField';

/** The values by field name that a record gives. Of two fields with one key, the later wins. */
export function getFormValues(fields: FormField[], record?: FormRecord): FormRecord {
  return Object.assign({}, ...fields.map((field) => field.transformSubmitValueToFormValue(record)));
}

/** What a form began with: a record, and the values that its fields made of it. */
export type FormStart = {record: FormRecord; values: FormRecord};

/** The record that the fields make of the form's values, with what they couldn't show of the first record. */
export function getSubmitValues(fields: FormField[], values: FormRecord, start?: FormStart): FormRecord {
  const parts = fields.flatMap((field) => [
    field.transformFormValueToSubmitValue(values),
    start && getUnshownValues(field, values, start),
  ]);
  return Object.assign({}, ...parts);
}

/**
 * What the first record holds for a field that can't show it whole, such as an id without a name or a number with more
 * decimals. It stays until the field is changed, by the user or by a rule of the form.
 */
export function getUnshownValues(field: FormField, values: FormRecord, {record, values: first}: FormStart) {
  const {fieldName: name} = field;
  const value = values[name];
  const isAsItWas = value === first[name] && name in values === name in first;
  if (!isAsItWas || field.isWhole(value, record)) return undefined;
  const part = field.transformFormValueToSubmitValue(values) ?? {};
  const unshown = Object.keys(part).filter((key) => record[key] && record[key] !== part[key]);
  return unshown.length ? Object.fromEntries(unshown.map((key) => [key, record[key]])) : undefined;
}

export function isHasError(fields: FormField[], errors: Readonly<Record<string, string>>) {
  return fields.some(({fieldName}) => fieldName in errors);
}
