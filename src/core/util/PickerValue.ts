/** One choice of a picker: what the user reads, what is stored, and the server's own row behind it. */
export type PickerValue<Extra = unknown> = {
  label?: string;
  value?: number | string;
  /** What a list shows in place of the label: trees indent it. */
  labelWithPrefix?: string;
  extra?: Extra;
};

/** Forms read ids back from records as texts, while the lists of the server have numbers: 12 and "12" are the same. */
export function isSamePickerValue(one: PickerValue['value'], other: PickerValue['value']) {
  if (typeof one === typeof other) return one === other;
  if (one === undefined || other === undefined) return false;
  return one !== '' && other !== '' && Number(one) === Number(other);
}

export const joinLabels = (values: PickerValue[]) => values.map(({label}) => label).join(',');
