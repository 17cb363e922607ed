import {getLocales} from 'expo-localization';
import {tallySetParams} from '@/core/state/tallySetParams';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {getFormValues, getSubmitValues} from '../formValues';
import {
  FormFieldAllTallySet,
  FormFieldTallySet,
  moneyRange,
  typedMoney,
  typedQuantity,
  typedUnitPrice,
} from './commonFields';
import {FormFieldNumber, type FormFieldNumberProps} from './FormFieldNumber';
import {FormFieldNumberRange} from './FormFieldNumberRange';
import {FormFieldTextInput, type FormFieldTextInputProps} from './FormFieldTextInput';

jest.mock('expo-localization', () => ({getLocales: jest.fn(() => [])}));

const NOT_A_NUMBER = 'Please enter a number';

describe('a text field', () => {
  test.each<[string, FormFieldTextInputProps, string | undefined, string | undefined, string | undefined]>([
    ['takes off the blanks', {}, ' 5 m ', undefined, '5 m'],
    ['takes off signs that nobody sees', {}, '\u202d138 1234\u202c', undefined, '138 1234'],
    ['keeps joined emoji whole', {}, '👩‍🔧', undefined, '👩‍🔧'],
    ['keeps them where they count', {required: true, avoidTrim: true}, '  ', undefined, '  '],
    ['is empty with blanks only', {required: true}, '  ', 'Name cannot be empty!', undefined],
    ['takes the longest text', {maxLength: 3}, ' abc ', undefined, 'abc'],
    ['refuses a longer one', {maxLength: 3}, 'abcd', 'Cannot exceed 3 characters!', 'abcd'],
    ['has a limit of its own', {}, 'a'.repeat(201), 'Cannot exceed 200 characters!', 'a'.repeat(201)],
    ['can do without', {maxLength: 0}, 'a'.repeat(201), undefined, 'a'.repeat(201)],
  ])('%s', (_, props, value, error, sent) => {
    const field = new FormFieldTextInput({...props, fieldName: 'name', title: 'Name'});
    expect(field.validate(value)).toBe(error);
    expect(field.transformFormValueToSubmitValue({name: value})).toEqual({name: sent});
  });

  test('holds up no save with a longer text that was stored before, also once a word of it is corrected', () => {
    const name = 'a'.repeat(300);
    const context = {initialValues: {name}, formValues: {}};
    const field = new FormFieldTextInput({fieldName: 'name'});
    expect(field.validate(name, context)).toBeUndefined();
    expect(field.validate(name.slice(1), context)).toBeUndefined();
    expect(field.validate(`${name}b`, context)).toBe('Cannot exceed 200 characters!');
  });
});

describe('a number field', () => {
  test.each<[string, string, Partial<FormFieldNumberProps>, string | number | undefined]>([
    ['rounds and drops zeros', '007.50', {fractionDigits: 2}, '7.5'],
    ['reads over a unit', '12abc', {}, '12'],
    ['gives a number where the server wants one', '.5', {submitValueType: 'number'}, 0.5],
    ['compares the rounded number', '-0.001', {fractionDigits: 2, minNumber: 0}, '0'],
    ['reads digits as wide as Chinese signs', '１２', {}, '12'],
    ['reads them among others', '-12３．5', {}, '-123.5'],
    ['keeps a long code', '6901234567890', {}, '6901234567890'],
    ['reads over signs that nobody sees', '\u202d88.5\u202c', {}, '88.5'],
    ['gives nothing for an empty box', '', {submitValueType: 'number'}, undefined],
  ])('%s', (_, text, props, sent) => {
    const field = new FormFieldNumber({fractionDigits: 4, ...props, fieldName: 'cost'});
    expect(field.validate(text)).toBeUndefined();
    expect(field.transformFormValueToSubmitValue({cost: text})).toEqual({cost: sent});
  });

  test.each<[string, Partial<FormFieldNumberProps>, string]>([
    ['1,200', {}, NOT_A_NUMBER], // not 1
    ['1.200.000', {}, NOT_A_NUMBER],
    ['1.5万', {}, NOT_A_NUMBER], // 15,000, not 1.5
    ['-', {}, NOT_A_NUMBER],
    ['e5', {}, NOT_A_NUMBER],
    ['  ', {}, NOT_A_NUMBER],
    ['1e999', {}, NOT_A_NUMBER],
    ['12345678901234567890', {}, NOT_A_NUMBER], // it would end in other digits
    ['1234567890123.4567', {}, NOT_A_NUMBER],
    ['0', {minNumber: 1}, 'Cannot be less than 1'],
    ['11', {maxNumber: 10}, 'Cannot be greater than 10'],
  ])('refuses "%s"', (text, props, error) => {
    expect(new FormFieldNumber({fractionDigits: 4, ...props}).validate(text)).toBe(error);
  });

  test.each([
    ['12,5', ',', '12.5'],
    ['1,200,000', ',', '1,200,000'],
    ['1.200,5', ',', '1.200,5'],
    ['12,5', '.', '12,5'],
  ])('takes a typed "%s" where "%s" begins the decimals for %s', (text, decimalSeparator, value) => {
    jest.mocked(getLocales).mockReturnValue([{decimalSeparator}] as never);
    expect(new FormFieldNumber({fractionDigits: 4}).readTyped(text)).toBe(value);
  });

  test.each([
    ['an amount of money', typedMoney, '1000.555', '1000.56'],
    ['a unit price', typedUnitPrice, '0.12345', '0.1235'],
    ['a quantity', typedQuantity, '2.12345', '2.1235'],
  ])('for %s rounds when the user leaves it, for the sums that follow it', (_, create, text, value) => {
    expect(create('', 'number').readTyped(text)).toBe(value);
  });

  test('two of them open and keep their values beside each other', () => {
    const fields = ['price', 'amount'].map(
      (name) => new FormFieldNumber({fieldName: name, fractionDigits: 2}),
    );
    const values = getFormValues(fields, {price: 3.14159, amount: '2.50', unit: 'm'});
    expect(values).toEqual({price: '3.14', amount: '2.5'});
    expect(getSubmitValues(fields, values)).toEqual({price: '3.14', amount: '2.5'});
  });
});

describe('a number range', () => {
  const range = (required = false, fractionDigits = 0) =>
    new FormFieldNumberRange({
      fromNumberFieldName: 'min',
      toNumberFieldName: 'max',
      title: 'Amount',
      required,
      fractionDigits,
    });

  test.each([
    ['both ends', {fromNumber: '5', toNumber: '12.5'}, undefined, {min: '5', max: '13'}],
    ['one end', {toNumber: '50'}, undefined, {min: undefined, max: '50'}],
    [
      'ends the wrong way round',
      {fromNumber: '100', toNumber: '50'},
      '50 cannot be less than 100!',
      undefined,
    ],
    ['an end that is misread', {fromNumber: '1,200'}, NOT_A_NUMBER, undefined],
    ['no end where one is needed', {fromNumber: ' '}, 'Amount cannot be empty!', undefined],
  ])('with %s', (_, value, error, sent) => {
    const field = range(true);
    expect(field.validate(value)).toBe(error);
    if (sent) expect(field.transformFormValueToSubmitValue({[field.fieldName]: value})).toEqual(sent);
  });

  test('of money finds a bill by its exact amount', () => {
    const field = moneyRange('Amount');
    const value = {fromNumber: '88.56', toNumber: '88.56'};
    expect(getSubmitValues([field], {[field.fieldName]: value})).toEqual({
      minCost: '88.56',
      maxCost: '88.56',
    });
  });

  test('is read as people write decimals', () => {
    jest.mocked(getLocales).mockReturnValueOnce([{decimalSeparator: ','}] as never);
    const field = range(false, 2);
    const values = {[field.fieldName]: {fromNumber: '12,5'}};
    expect(field.transformFormValueToSubmitValue(values)).toEqual({min: '12.50', max: undefined});
  });

  test('comes back from the record as it went, with its decimals', () => {
    const field = range(false, 2);
    const values = getFormValues([field], {min: '12.50', max: undefined});
    expect(getSubmitValues([field], values)).toEqual({min: '12.50', max: undefined});
  });
});

test('of several tally sets each can be taken away again, also where a name has a comma', async () => {
  const sets = [
    {id: 1, name: 'Signs Co., Ltd.'},
    {id: 12, name: 'Branch'},
  ];
  await TLTallySetService.load('user', [...sets, {id: 2, name: 'Shop'}]);
  const ofOthers = [{id: 3, name: 'Prints Co., Ltd.'}, ...sets];
  for (const [field, chosen] of [
    [new FormFieldTallySet(), sets],
    [new FormFieldAllTallySet(ofOthers), ofOthers],
  ] as const) {
    const values = getFormValues([field], tallySetParams(chosen));
    expect(Object.values(values)).toEqual([chosen.map(({id, name}) => ({label: name, value: id}))]);
    expect(getSubmitValues([field], values)).toEqual(tallySetParams(chosen));
  }
});
