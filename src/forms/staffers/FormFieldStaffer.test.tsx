import {screen} from '@testing-library/react-native';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {formRoutes} from '../routes';
import {FormFieldStaffer} from './FormFieldStaffer';

const company = sampleCompany();

class OrderForm extends Form {
  override getFields() {
    return [
      new FormFieldStaffer({
        fieldName: 'manager',
        title: 'Manager',
        required: true,
        valueFieldName: 'managerId',
        labelFieldName: 'managerName',
      }),
    ];
  }
}

test('takes the staff member that is pressed, and clears it', async () => {
  await logIn(company());
  const onSubmit = jest.fn();
  renderScreen(<FormView form={new OrderForm()} onSubmitFormValues={onSubmit} />, formRoutes);
  await press('button', 'Manager Please select');
  await press('button', 'Accounting');
  await press('checkbox', '许晴');
  await press('button', 'Manager 许晴');
  await press('button', 'Back');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenCalledWith({managerId: 129, managerName: '许晴'});
  await press('button', 'Clear Manager');
  expect(await screen.findByRole('button', {name: 'Manager Please select'})).toBeOnTheScreen();
});

test.each([
  ['a name without an id', {managerId: null, managerName: 'Ann'}, 'Ann'],
  ['somebody whose name nobody knows', {managerId: 5, managerName: ''}, 'Anonymous'],
  ['nobody', {managerId: 0, managerName: ''}, 'Please select'],
  ['nobody, as some servers write it', {managerId: null, managerName: ''}, 'Please select'],
])('shows %s, and hands it back as it came', async (_, record, shown) => {
  const onSubmit = jest.fn();
  renderScreen(<FormView form={new OrderForm(record)} onSubmitFormValues={onSubmit} />, formRoutes);
  expect(await screen.findByRole('button', {name: `Manager ${shown}`})).toBeVisible();
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenCalledWith(record);
});
