import {screen, userEvent} from '@testing-library/react-native';
import {customerRoutes} from '@/customers/routes';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {FormFieldRequirer} from './FormFieldRequirer';
import type {RequirerValue} from './RequirerValue';

class StockInForm extends Form<{party: RequirerValue}> {
  override getFields() {
    return [new FormFieldRequirer({fieldName: 'party', title: 'Supplier', eventType: 'offerer'})];
  }
}

const company = sampleCompany();
beforeEach(() => logIn(company()));

test('a party without a name is one; another is chosen from its kind or from another', async () => {
  const onSubmit = jest.fn();
  const form = new StockInForm({party: {type: 'DEPARTMENT', id: 3, name: ''}});
  renderScreen(<FormView form={form} onSubmitFormValues={onSubmit} />, customerRoutes);
  expect(screen.queryByText('Please select')).toBeNull();

  await press('button', 'Supplier');
  expect(await screen.findByRole('checkbox', {name: /Key Accounts/, checked: true})).toBeVisible();
  await press('tab', 'Provider Type');
  await press('checkbox', 'Work Center');
  // It has the same id as the department.
  expect(await screen.findByRole('checkbox', {name: 'Light Box Welding', checked: false})).toBeVisible();
  await press('tab', 'Provider Type');
  await press('checkbox', 'Supplier');
  await userEvent.press(await screen.findByText('佳彩墨水'));
  await press('button', 'Submit');
  const party = {type: 'PROVIDER', id: expect.any(Number), name: '佳彩墨水'};
  expect(onSubmit).toHaveBeenLastCalledWith({party});

  await press('button', 'Clear Supplier');
  expect(screen.getByText('Please select')).toBeVisible();
});
