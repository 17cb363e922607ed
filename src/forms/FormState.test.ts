import {FormFieldNumber} from './fields/FormFieldNumber';
import {FormFieldPicker} from './fields/FormFieldPicker';
import {Form} from './Form';
import {FormField, type FormContext, type FormRecord} from './FormField';
import {FormState} from './FormState';
import {UnitPicker} from './pickers/values/itemPickers';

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

test('of several fields under one name, the message is that of the field shown', () => {
  class PartyForm extends Form {
    override getFields() {
      return [
        new Field('kind'),
        new Field('party', {showFor: 'sale'}),
        new Field('party', {showFor: 'purchase', check: () => true}),
      ];
    }
  }
  const state = new FormState(new PartyForm({kind: 'sale'}));
  expect(state.submit()).toBeUndefined();
  expect(state.toldError('party')).toBe('party is wrong');
  state.change('kind', 'purchase');
  expect(state.toldError('party')).toBeUndefined();
  expect(state.submit()).toEqual({kind: 'purchase', party: undefined});
});

describe('what a form cannot show', () => {
  class BillForm extends Form {
    override getFields() {
      const names = {labelFieldName: 'typeName', valueFieldName: 'typeId'};
      return [
        new Field('kind'),
        new FormFieldPicker({...names, fieldName: 'type', picker: new UnitPicker(), required: true}),
        new FormFieldNumber({fieldName: 'price', fractionDigits: 4}),
        new FormFieldNumber({fieldName: 'cost', fractionDigits: 2}),
      ];
    }

    /** Each kind has types of its own. */
    override updateOtherFieldValue(values: FormRecord, fieldName: string) {
      return fieldName === 'kind' ? {...values, type: undefined} : values;
    }
  }
  const stored = {kind: 'sale', typeId: 7, typeName: '', price: 'by weight', cost: 1000.555};

  test.each<[string, FormRecord, FormRecord | undefined]>([
    ['goes back as it was stored', {}, {typeId: 7, price: 'by weight', cost: 1000.555}],
    [
      'gives way to what the user fills in',
      {type: [{label: 'Gift', value: 3}], price: '5', cost: '20.005'},
      {typeId: 3, price: '5', cost: '20.01'},
    ],
    ['can be emptied', {price: ''}, {typeId: 7, price: undefined}],
    ['is gone once a rule has emptied the field', {kind: 'purchase'}, undefined],
  ])('%s', (_, changes, sent) => {
    const state = new FormState(new BillForm(stored));
    for (const name in changes) state.change(name, changes[name]);
    expect(state.submit()).toEqual(sent && expect.objectContaining(sent));
  });

  test('does not count where a server writes 0 for nothing', () => {
    expect(new FormState(new BillForm({...stored, typeId: 0})).submit()).toBeUndefined();
  });
});
