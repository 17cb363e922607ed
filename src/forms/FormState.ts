import {EventEmitter} from '@/core/util/EventEmitter';
import type {Form} from './Form';
import type {FormContext, FormField, FormRecord} from './FormField';
import {getFormValues, getSubmitValues, isHasError} from './formValues';

type Errors = Readonly<Record<string, string>>;

/** Everything that the form view draws. A step makes a new one, so what is drawn never changes under it. */
type Shown = {
  context: FormContext;
  fields: FormField[];
  /** Messages by field name, also of rows that don't tell them yet. */
  errors: Errors;
  touched: ReadonlySet<string>;
  hasBeenSubmitted: boolean;
};

/**
 * The rules of a form at work: which rows show, what they hold, what is wrong with it and what is sent. It knows
 * nothing of how a form is drawn.
 */
export class FormState extends EventEmitter {
  private readonly allFields: FormField[];
  private held: Shown;

  constructor(readonly form: Form<object, object>) {
    super();
    this.allFields = form.getFields();
    const context = this.contextOf(getFormValues(this.allFields, this.initialValues));
    this.held = {
      context,
      fields: this.shownFields(context),
      errors: withErrorsOf(this.allFields, context, {}),
      touched: new Set(),
      hasBeenSubmitted: false,
    };
  }

  readonly read = () => this.held;

  readonly subscribe = (listener: () => void) => {
    this.addListener('changed', listener);
    return () => this.removeListener('changed', listener);
  };

  /** A form that has not been sent yet may be tried; a refused one must be corrected first. */
  get canSubmit() {
    return !this.held.hasBeenSubmitted || !isHasError(this.held.fields, this.held.errors);
  }

  change(fieldName: string, value: unknown) {
    const {context: before, errors} = this.held;
    if (before.formValues[fieldName] === value) return;
    const formValues = this.form.updateOtherFieldValue({...before.formValues, [fieldName]: value}, fieldName);
    const context = this.contextOf(formValues as FormRecord);
    // A change may also cure other rows: one that this field's rule has filled, or a password typed twice.
    const concerned = this.allFields.filter(
      ({fieldName: name}) => name in errors || context.formValues[name] !== before.formValues[name],
    );
    this.show({context, fields: this.shownFields(context), errors: withErrorsOf(concerned, context, errors)});
  }

  touch(fieldName: string) {
    const {touched} = this.held;
    if (!touched.has(fieldName)) this.show({touched: new Set([...touched, fieldName])});
  }

  /** The record to send, or nothing when a shown row has an error. From now on every row tells its error. */
  submit(): FormRecord | undefined {
    const {context, fields} = this.held;
    const errors = withErrorsOf(fields, context, {});
    const touched = new Set(this.allFields.map(({fieldName}) => fieldName));
    this.show({errors, touched, hasBeenSubmitted: true});
    return isHasError(fields, errors) ? undefined : getSubmitValues(fields, context.formValues);
  }

  private show(changes: Partial<Shown>) {
    this.held = {...this.held, ...changes};
    this.emit('changed');
  }

  private get initialValues() {
    return this.form.initialValues as FormRecord;
  }

  private contextOf(formValues: FormRecord): FormContext {
    return {initialValues: this.initialValues, formValues};
  }

  private shownFields(context: FormContext) {
    return this.allFields.filter((field) => field.isValid(context));
  }
}

/** The messages, with those of the given fields made anew. */
function withErrorsOf(fields: FormField[], context: FormContext, errors: Errors): Errors {
  const next = {...errors};
  for (const field of fields) {
    const error = field.validate(context.formValues[field.fieldName], context);
    if (error) next[field.fieldName] = error;
    else delete next[field.fieldName];
  }
  return next;
}
