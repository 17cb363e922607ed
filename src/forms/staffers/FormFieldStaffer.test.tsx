import {screen} from '@testing-library/react-native';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {getFormValues, getSubmitValues} from '../formValues';
import {formRoutes} from '../routes';
import {FormFieldStaffer} from './FormFieldStaffer';

const company = sampleCompany();

const getFields = (required: boolean) => [
  new FormFieldStaffer({
    fieldName: 'manager',
    title: 'Manager',
    required,
    valueFieldName: 'managerId',
    labelFieldName: 'managerName',
  }),
];

class OrderForm extends Form {
  override getFields = () => getFields(true);
}

test('takes the staff member that is pressed, and clears it', async () => {
  await logIn(company());
  const onSubmit = jest.fn();
  renderScreen(<FormView form={new OrderForm()} onSubmitFormValues={onSubmit} />, formRoutes);
  await press('button', 'Manager Please select');
  await press('button', '财务部');
  await press('checkbox', '许晴');
  await press('button', 'Manager 许晴');
  await press('button', 'Back');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenCalledWith({managerId: 129, managerName: '许晴'});
  await press('button', 'Clear Manager');
  expect(await screen.findByRole('button', {name: 'Manager Please select'})).toBeOnTheScreen();
});

test.each<[string, Record<string, unknown>, boolean, boolean?]>([
  ['a user who is not on the staff', {managerId: 0, managerName: ''}, true],
  ['nobody, where nobody has to be chosen', {managerId: 0, managerName: ''}, false, false],
  ['a name without an id', {managerId: null, managerName: 'Ann'}, true],
  ['nobody', {managerId: null, managerName: null}, false],
  ['a record that says nothing', {}, false],
])('reads %s', (_, record, isSomebody, required = true) => {
  const fields = getFields(required);
  const values = getFormValues(fields, record);
  expect(Boolean(values['manager'])).toBe(isSomebody);
  if (isSomebody) expect(getSubmitValues(fields, values)).toEqual(record);
});
