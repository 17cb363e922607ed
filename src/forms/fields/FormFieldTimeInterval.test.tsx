import {default as DateTimePicker} from '@react-native-community/datetimepicker';
import {fireEvent, screen} from '@testing-library/react-native';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import type {FormField, FormRecord} from '../FormField';
import {FormView} from '../FormView';
import {FormFieldDate} from './FormFieldDate';
import {FormFieldTimeInterval, type FormFieldTimeIntervalProps} from './FormFieldTimeInterval';
import {FormFieldTimeIntervalLimited} from './commonFields';

beforeEach(() => jest.useFakeTimers({now: new Date('2026-03-18T10:00:00'), advanceTimers: true}));
afterEach(() => jest.useRealTimers());

const onSubmit = jest.fn();
const open = (field: FormField, record: FormRecord = {}) => {
  class FilterForm extends Form {
    override getFields() {
      return [field];
    }
  }
  renderScreen(<FormView form={new FilterForm(record)} onSubmitFormValues={onSubmit} />);
};
const sent = async () => {
  await press('button', 'Submit');
  return onSubmit.mock.lastCall?.[0] as unknown;
};
const dayBox = (name: RegExp) => screen.getByRole('button', {name});
/** Turns the wheel of the picker that is open. */
const pick = async (moment: string) => {
  fireEvent(screen.UNSAFE_getByType(DateTimePicker), 'valueChange', {}, new Date(moment));
  await press('button', 'Confirm');
};

const interval = (props: FormFieldTimeIntervalProps = {}) =>
  new FormFieldTimeInterval({title: 'Date', ...props});

test('a range chosen by name is that of the moment of the press', async () => {
  open(interval({required: true}));
  expect(screen.getByRole('radio', {name: 'Unlimited', checked: true})).toBeOnTheScreen();
  await press('radio', 'Unlimited');
  expect(screen.getByRole('alert', {name: 'Date cannot be empty!'})).toBeOnTheScreen();
  jest.setSystemTime(new Date('2026-03-19T00:01:00'));
  await press('radio', 'Today');
  expect(await sent()).toEqual({startDate: '2026-03-19', endDate: '2026-03-19'});
});

test('days picked by hand: the other end gives way, and a cross leads back to the names', async () => {
  open(interval({freezeEndDate: true, maxInterval: 31}), {startDate: '2026-03-02', endDate: '2026-03-09'});
  expect(dayBox(/^Date End Time 2026-03-09/)).toBeDisabled();
  await press('button', 'Date Start Time 2026-03-02');
  await pick('2026-03-12T08:00:00');
  expect(await sent()).toEqual({startDate: '2026-03-12', endDate: '2026-03-12'});
  await press('button', 'Date Start Time');
  await pick('2026-01-12T08:00:00');
  expect(await sent()).toEqual({startDate: '2026-01-12', endDate: '2026-02-12'});

  await press('button', 'Clear Date');
  expect(await sent()).toEqual({startDate: undefined, endDate: undefined});
  await press('radio', 'Yesterday');
  await press('button', 'Edit Date');
  expect(dayBox(/^Date Start Time 2026-03-17/)).toBeEnabled();
});

test.each<[string, FormFieldTimeIntervalProps, string[]]>([
  ['an earliest day', {minimumDate: new Date('2026-03-16T00:00:00')}, ['Today', 'Yesterday']],
  ['a latest day', {maximumDate: new Date('2026-03-17T23:59:59.999')}, ['Yesterday', 'Last Month']],
  ['a longest range', {maxInterval: 7}, ['Today', 'Yesterday', 'This Week']],
  ['a limit that no name keeps', {minimumDate: new Date('2026-03-19T00:00:00')}, []],
])('offers only names that keep %s', async (_, limits, names) => {
  open(interval(limits));
  await press('button', 'Clear Date');
  const offered = screen.queryAllByRole('radio');
  expect(offered).toHaveLength(names.length);
  names.forEach((name, place) => expect(offered[place]).toHaveTextContent(name));
  expect(screen.queryAllByRole('button', {name: /^Date/})).toHaveLength(names.length ? 0 : 2);
});

test.each<[string, number | undefined, boolean, FormFieldTimeIntervalProps, boolean, string | undefined]>([
  ['a user with a limit', 30, false, {}, true, '2026-02-16T00:00:00'],
  ['the caller', 30, false, {required: false, minimumDate: new Date(0)}, false, '1970-01-01T00:00:00Z'],
  ['a limit of 0 days', 0, false, {}, true, undefined],
  ['an administrator', 30, true, {}, false, undefined],
])('%s decides how far back a limited range goes', (_, earlDataDays, isAdmin, props, required, earliest) => {
  SystemConfigService.data = {earlDataDays};
  OperationService.load([{id: 1, pid: 0, code: 'NO_EARL_DATA', name: ''}], isAdmin);
  const field = new FormFieldTimeIntervalLimited(props);
  expect(field.props.minimumDate).toEqual(earliest && new Date(earliest));
  expect(Boolean(field.validate({}))).toBe(required);
});

test('a moment is kept to the minute, and can be cleared', async () => {
  open(new FormFieldDate({title: 'Due', fieldName: 'due', mode: 'datetime', required: true}));
  await press('button', 'Due Please select');
  await pick('2026-03-20T09:05:59');
  expect(await sent()).toEqual({due: '2026-03-20 09:05'});
  await press('button', 'Clear Due');
  expect(screen.getByRole('alert', {name: 'This field is required!'})).toBeOnTheScreen();
});
