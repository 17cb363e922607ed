import {EventEmitter} from '@/core/util/EventEmitter';
import type {Form} from './Form';
import type {FormContext, FormField, FormRecord} from './FormField';
import {getFormValues, getSubmitValues, getUnshownValues, isHasError, type FormStart} from './formValues';

type Errors = Readonly<Record<string, string>>;

/** Everything that the form view draws. A step makes a new one, so what is drawn never changes under it. */
type Shown = {
  context: FormContext;
  fields: FormField[];
  /** Messages by field name, also of rows that don't tell them yet. */
  errors: Errors;
  touched: ReadonlySet<string>;
  /** The row in which the user types: its message waits until the text is whole. */
  typedField?: string;
  hasBeenSubmitted: boolean;
};

/**
 * The rules of a form at work: which rows show, what they hold, what is wrong with it and what is sent. It knows
 * nothing of how a form is drawn.
 */
export class FormState extends EventEmitter<{changed: void; edited: void}> {
  private readonly allFields: FormField[];
  private readonly start: FormStart;
  private held: Shown;

  constructor(readonly form: Form<object, object>) {
    super();
    const record = form.initialValues as FormRecord;
    this.allFields = form.getFields();
    this.start = {record, values: getFormValues(this.allFields, record)};
    const context = this.contextOf(this.start.values);
    const fields = this.shownFields(context);
    const errors = this.check(this.allFields, {context, fields, errors: {}});
    this.held = {context, fields, errors, touched: new Set(), hasBeenSubmitted: false};
  }

  readonly read = () => this.held;

  readonly subscribe = (listener: () => void) => {
    this.addListener('changed', listener);
    return () => this.removeListener('changed', listener);
  };

  /** A form that has not been sent yet may be tried; a refused one must be corrected first. */
  get canSubmit() {
    const {fields, errors, typedField, hasBeenSubmitted} = this.held;
    const corrected = fields.filter(({fieldName}) => fieldName !== typedField);
    return !hasBeenSubmitted || !isHasError(corrected, errors);
  }

  /** The message that a row tells: none before the user has been there, and none while the user corrects it. */
  toldError(fieldName: string) {
    const {errors, touched, typedField} = this.held;
    return touched.has(fieldName) && fieldName !== typedField ? errors[fieldName] : undefined;
  }

  change(fieldName: string, value: unknown) {
    const {context: before, errors} = this.held;
    if (before.formValues[fieldName] === value) return;
    const changed = {...before.formValues, [fieldName]: value};
    const formValues = this.form.updateOtherFieldValue(changed, fieldName, before.formValues);
    const context = this.contextOf(formValues as FormRecord);
    const fields = this.shownFields(context);
    // A change may also cure other rows: one that this field's rule has filled, or a password typed twice.
    const concerned = this.allFields.filter(
      ({fieldName: name}) => name in errors || context.formValues[name] !== before.formValues[name],
    );
    this.show({context, fields, errors: this.check(concerned, {context, fields, errors})});
    this.emit('edited');
  }

  /** The user types in a row that hands its text over later. */
  type(fieldName: string) {
    if (this.toldError(fieldName)) this.show({typedField: fieldName});
  }

  touch(fieldName: string) {
    const {touched, typedField} = this.held;
    const hasTyped = typedField === fieldName;
    if (touched.has(fieldName) && !hasTyped) return;
    this.show({touched: new Set([...touched, fieldName]), typedField: hasTyped ? undefined : typedField});
  }

  /** What would be sent now, right or wrong. */
  get record() {
    const {context, fields} = this.held;
    return getSubmitValues(fields, context.formValues, this.start);
  }

  /** The record to send, or nothing when a shown row has an error. From now on every row tells its error. */
  submit(): FormRecord | undefined {
    const {context, fields} = this.held;
    const errors = this.check(fields, {context, fields, errors: {}});
    const touched = new Set(this.allFields.map(({fieldName}) => fieldName));
    this.show({errors, touched, typedField: undefined, hasBeenSubmitted: true});
    return isHasError(fields, errors) ? undefined : this.record;
  }

  private show(changes: Partial<Shown>) {
    this.held = {...this.held, ...changes};
    this.emit('changed');
  }

  private contextOf(formValues: FormRecord): FormContext {
    return {initialValues: this.start.record, formValues};
  }

  private shownFields(context: FormContext) {
    return this.allFields.filter((field) => field.isValid(context));
  }

  /** The messages, with those of the given fields made anew. */
  private check(
    concerned: FormField[],
    {context, fields, errors}: Pick<Shown, 'context' | 'fields' | 'errors'>,
  ): Errors {
    const {formValues} = context;
    const shown = new Map(fields.map((field) => [field.fieldName, field]));
    const next = {...errors};
    for (const field of concerned) {
      const {fieldName} = field;
      if ((shown.get(fieldName) ?? field) !== field) continue; // of several under one name, the one shown counts
      const isKept = getUnshownValues(field, formValues, this.start);
      const error = isKept ? undefined : field.validate(formValues[fieldName], context);
      if (error) next[fieldName] = error;
      else delete next[fieldName];
    }
    return next;
  }
}
