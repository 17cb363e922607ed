import {OperationService} from '@/core/state/OperationService';
import {getFormValues, getSubmitValues} from '../formValues';
import {AreaPicker} from '../pickers/values/AreaPicker';
import {
  billDate,
  billDepartment,
  billNumber,
  billTallySet,
  billTallySetUnlessGiven,
  hidden,
  sections,
} from './billFields';
import {choice, person} from './commonFields';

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
