import {OperationService} from '@/core/state/OperationService';
import {Form} from '../Form';
import {FormState} from '../FormState';
import {getFormValues, getSubmitValues} from '../formValues';
import {AreaPicker} from '../pickers/values/customerPickers';
import type {BankAccountPicker} from '../pickers/values/tallySetPickers';
import {
  billAccount,
  billDate,
  billDepartment,
  billNumber,
  billTallySet,
  billTallySetUnlessGiven,
} from './billFields';
import {choice, person} from './commonFields';
import {hidden, sections} from './layoutFields';

afterEach(() => OperationService.load([], false));

test.each([
  ['anybody', [], false, {date: true, department: true}],
  ['a user without these rights', ['NO_BILL_DATE', 'NO_BILL_DEPA'], false, {date: false, department: false}],
  ['an administrator without them', ['NO_BILL_DATE', 'NO_BILL_DEPA'], true, {date: true, department: false}],
])('what %s may change', (_, codes, isAdmin, editable) => {
  OperationService.load(
    codes.map((code, id) => ({code, id, pid: 0, name: code})),
    isAdmin,
  );
  const date = billDate('Date', 'inDate').props.editable;
  expect({date, department: billDepartment('Department').props.editable}).toEqual(editable);
});

test.each([
  ['is shown once there is one', 'RK7', true, ['FormFieldTitleDesc']],
  ['is typed where the company numbers by hand', undefined, true, ['FormFieldTextInput']],
  ['has no row where the server makes it', undefined, false, []],
])('a number %s', (_, billCode, isNumberedByHand, rows) => {
  const fields = billNumber('Number', billCode, isNumberedByHand);
  expect(fields.map((field) => field.constructor.name)).toEqual(rows);
});

test('a tally set that lines brought along is kept, also without its name', () => {
  const fields = billTallySetUnlessGiven('Tally set', 3);
  expect(getSubmitValues(fields, getFormValues(fields, {tallySetId: 3}))).toMatchObject({tallySetId: 3});
});

test('an account is one of the tally set chosen last', () => {
  const account = billAccount('Account', 'accountId', 3);
  class PaymentForm extends Form {
    override getFields() {
      return [account, billTallySet('Tally set')];
    }
  }
  const offered = () => (account.props.picker as BankAccountPicker).tallySetId;
  const state = new FormState(new PaymentForm());
  expect(offered()).toBe(3);
  state.change('tallySet', [{label: 'Branch', value: '7'}]);
  expect(offered()).toBe(7);
  state.change('tallySet', undefined);
  expect(offered()).toBe(7);
});

test('a gap stands between groups that show something', () => {
  const fields = sections(
    hidden('id'),
    [billDate('Date', 'inDate')],
    billTallySetUnlessGiven('Tally set', 3),
    [billTallySet('Tally set')],
  );
  const kinds = fields.map((field) => field.constructor.name.replace('FormField', ''));
  expect(kinds).toEqual(['Value', 'Date', 'Value', 'Value', 'SectionSegmentation', 'Picker']);
});

test('a record keeps the name of what is chosen beside its id', () => {
  const record = {
    areaId: 1,
    areaName: 'East',
    ladiType: 'SH',
    ladiTypeName: 'Delivery',
    createrId: 2,
    creater: 'Li',
  };
  const fields = [
    choice('Area', 'areaId', new AreaPicker()),
    choice('Pick-up', 'ladiType', new AreaPicker()),
    person('Creator', 'createrId', {labelFieldName: 'creater'}),
  ];
  expect(getSubmitValues(fields, getFormValues(fields, record))).toEqual(record);
});
