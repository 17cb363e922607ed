import {screen} from '@testing-library/react-native';
import {TLRoleService} from '@/core/state/TLRoleService';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import type {FormRecord} from '../FormField';
import {FormView} from '../FormView';
import {FormFieldExamined} from './commonFields';
import {FormFieldRoleCode, pickRoleCode} from './FormFieldRoleCode';
import {FormFieldSegmentedValues} from './FormFieldSegmentedValues';

const onSubmit = jest.fn();
const submit = () => press('button', 'Submit');
const selected = () => screen.queryAllByRole('radio', {checked: true});
const segment = (name: string) => screen.getByRole('radio', {name});

function open(field: FormFieldSegmentedValues, record: FormRecord = {}) {
  class FilterForm extends Form {
    override getFields() {
      return [field];
    }
  }
  renderScreen(<FormView form={new FilterForm(record)} onSubmitFormValues={onSubmit} />);
}

test.each<[string, FormRecord, string, FormRecord]>([
  ['a record without the field', {}, 'Unlimited', {}],
  ['a known value', {examinedLabel: '已审核', examined: 'Y'}, 'Examined', {}],
  ['a value without its label', {examined: 'N'}, 'Not Examined', {examinedLabel: ''}],
  ['a value that is no choice', {examinedLabel: 'Partly', examined: 'P'}, 'Unlimited', {}],
])('shows %s and gives back the same', async (_, record, shown, added) => {
  open(new FormFieldExamined(), record);
  expect(selected()).toEqual([segment(shown)]);
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({...record, ...added});
});

test('is empty until the user chooses, be it no limit', async () => {
  const values = [{label: 'All'}, {label: 'None', value: 0}];
  const names = {labelFieldName: 'stockName', valueFieldName: 'stock'};
  open(new FormFieldSegmentedValues({title: 'Stock', required: true, values, ...names}));
  await submit();
  expect(screen.getByRole('alert', {name: 'Stock cannot be empty!'})).toBeOnTheScreen();
  await press('radio', 'All');
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({stockName: 'All', stock: undefined});
  await press('radio', 'None');
  expect(selected()).toEqual([segment('None')]);
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({stockName: 'None', stock: 0});
});

test('offers the roles that the user has, in the given order', async () => {
  await TLRoleService.load('user', [{code: 'XSY'}, {code: 'LB'}, {code: 'CW'}]);
  const labels = (required: boolean) =>
    new FormFieldRoleCode({
      required,
      roleCodes: ['XSY', 'XSFZR', 'LB'],
      labelFieldName: 'roleTypeName',
      valueFieldName: 'roleType',
    }).props.values.map(({label}) => label);
  expect(labels(true)).toEqual(['Sales Staff', 'Boss']);
  expect(labels(false)).toEqual(['Unlimited', 'Sales Staff', 'Boss']);

  await TLRoleService.setActiveRole('user', {code: 'CW'});
  expect([['LB', 'CW'], ['XSFZR', 'XSY', 'LB'], ['GDY'], []].map(pickRoleCode)).toEqual([
    'CW',
    'XSY',
    undefined,
    undefined,
  ]);
});
