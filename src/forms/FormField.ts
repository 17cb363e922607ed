import type {ReactNode} from 'react';

/** A record in the server's shape, or the values of a form by field name. */
export type FormRecord = Record<string, unknown>;

/** What the rules of a form, its header and its footer may look at. */
export type FormContext<Values extends object = FormRecord> = {
  initialValues: FormRecord;
  formValues: Values;
};

type ValueOf<Field> = Field extends FormField<infer Value> ? Value : never;

/** What the form view gives to a row: `FormViewItemProps<FormFieldTextInput>`. */
export type FormViewItemProps<Field extends FormField = FormField> = {
  formField: Field;
  value: ValueOf<Field> | undefined;
  /** Given once the user has been at the row, or has tried to submit. */
  error?: string;
  /**
   * For a press that needs what other rows hold, as a row isn't drawn again for them. What is being typed is handed over
   * first: the keyboard goes, and the row's own value may change.
   */
  takeFormValues: () => FormRecord;
  /** Takes the whole new value: a new list, never the old one changed. */
  onChangeValue: (value: ValueOf<Field> | undefined) => void;
  /** The user has finished with the row for now. */
  onTouched: () => void;
  /**
   * A row that hands its text over only when the user leaves it tells so while it has the keyboard. Leaving, it
   * calls `onLazyTextInputBlur`, `onChangeValue` and `onTouched`, in this order: a submit may wait for the text.
   * `handOver` does the same, should the row never hear that it was left.
   */
  onLazyTextInputFocus: (handOver?: () => void) => void;
  /** Such a row tells of each key, so that its error goes while it is corrected. */
  onLazyTextInputChange: () => void;
  onLazyTextInputBlur: () => void;
};

/**
 * One row of a form: it takes its value from the server's record, checks it, and gives it back. The base keeps the
 * record's value under the field's name, accepts everything and is always shown.
 */
export abstract class FormField<Value = unknown> {
  /** Counts the generated names of all kinds of fields. */
  static fieldIndex = 0;

  static _createFieldName() {
    return `${FormField.fieldIndex++}_${Math.round(Math.random() * 1_000_000)}`;
  }

  readonly fieldName: string;

  /** Without a name, the value lives under record keys of the field's own choosing. */
  constructor(fieldName?: string) {
    this.fieldName = fieldName ?? FormField._createFieldName();
  }

  /** The message that tells what is wrong with the value, or nothing. */
  validate(_value: Value | undefined, _context: FormContext): string | undefined {
    return undefined;
  }

  /** This field's part of the form values. */
  transformSubmitValueToFormValue(record: FormRecord | undefined): FormRecord | undefined {
    return {[this.fieldName]: record?.[this.fieldName]};
  }

  /** This field's part of the record to send. */
  transformFormValueToSubmitValue(values: FormRecord): FormRecord | undefined {
    return {[this.fieldName]: values[this.fieldName]};
  }

  /** Whether the value says all that the record holds here. What it leaves out stays until somebody changes it. */
  isWhole(value: Value | undefined, _record: FormRecord) {
    return value !== undefined && !(Array.isArray(value) && value.length === 0);
  }

  /** Whether the row shows. A hidden field is neither checked nor sent. */
  isValid(_context: FormContext): boolean {
    return true;
  }

  /** The component that draws the row; it receives the `FormViewItemProps` of its field. */
  abstract getFormViewItem(): (props: never) => ReactNode;
}
