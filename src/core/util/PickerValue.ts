/** One choice of a picker: what the user reads, what is stored, and the server's own row behind it. */
export type PickerValue<Extra = unknown> = {
  label?: string;
  value?: number | string;
  extra?: Extra;
};
