import {Form} from './Form';
import {FormField, type FormContext, type FormRecord} from './FormField';
import {FormState} from './FormState';

/** A required text; a change of the order's kind shows or hides some of them. */
class Field extends FormField<string> {
  constructor(
    name: string,
    private readonly rules: {
      check?: (value: string | undefined, values: FormRecord) => boolean;
      showFor?: string;
    } = {},
  ) {
    super(name);
  }

  override validate(value: string | undefined, {formValues}: FormContext) {
    const {check = Boolean} = this.rules;
    return check(value, formValues) ? undefined : `${this.fieldName} is wrong`;
  }

  override isValid({formValues}: FormContext) {
    return !this.rules.showFor || formValues.kind === this.rules.showFor;
  }

  override getFormViewItem() {
    return () => null;
  }
}

class OrderForm extends Form {
  override getFields() {
    return [
      new Field('kind'),
      new Field('supplier', {showFor: 'purchase'}),
      new Field('product'),
      new Field('unit'),
      new Field('password', {check: () => true}),
      new Field('repeated', {check: (value, {password}) => value === password}),
    ];
  }

  /** A product brings its unit. */
  override updateOtherFieldValue(values: FormRecord, fieldName: string) {
    return fieldName === 'product' ? {...values, unit: values.product && 'piece'} : values;
  }
}

const filled = {kind: 'sale', product: 'sign', unit: 'piece'};
const start = (record: FormRecord) => new FormState(new OrderForm(record));
const shownNames = (state: FormState) => state.read().fields.map(({fieldName}) => fieldName);

test('submits what the shown fields hold, and nothing of hidden ones', () => {
  const state = start({...filled, supplier: 'old', comment: 'no field holds this'});
  expect(shownNames(state)).not.toContain('supplier');
  expect(state.submit()).toEqual({...filled, password: undefined, repeated: undefined});

  state.change('kind', 'purchase');
  expect(shownNames(state)).toContain('supplier');
  expect(state.submit()).toMatchObject({kind: 'purchase', supplier: 'old'});
});

test('may be tried once; refused, it must be corrected first', () => {
  const state = start({...filled, unit: undefined});
  expect(state.canSubmit).toBe(true);
  expect(state.submit()).toBeUndefined();
  expect(state.canSubmit).toBe(false);
  state.change('unit', 'metre');
  expect(state.canSubmit).toBe(true);
});

test.each([
  ['a field that another one fills', {...filled, product: undefined, unit: undefined}, 'product', 'sign'],
  ['a repeated value whose first one is corrected', {...filled, repeated: 'secret'}, 'password', 'secret'],
  [
    'a wrong field that another one hides',
    {kind: 'purchase', product: 'sign', unit: 'piece'},
    'kind',
    'sale',
  ],
])('a refused form becomes valid with %s', (_, record, fieldName, value) => {
  const state = start(record);
  expect(state.submit()).toBeUndefined();
  state.change(fieldName, value);
  expect(state.canSubmit).toBe(true);
  expect(state.submit()).toBeDefined();
});

test('a row tells no error of a field that appears after the submit', () => {
  const state = start({...filled, unit: undefined});
  state.submit();
  state.change('unit', 'piece');
  state.change('kind', 'purchase');
  expect(state.canSubmit).toBe(true);
  expect(state.submit()).toBeUndefined();
  expect(state.read().errors).toEqual({supplier: 'supplier is wrong'});
});

test('the same value again changes nothing and draws nothing', () => {
  const state = start({...filled, unit: 'box'});
  const draw = jest.fn();
  state.subscribe(draw);
  state.change('product', 'sign'); // the rule would replace the unit
  state.touch('product');
  state.touch('product');
  expect(draw).toHaveBeenCalledTimes(1);
  expect(state.read().context.formValues.unit).toBe('box');
});
