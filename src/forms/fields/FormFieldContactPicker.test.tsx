import {screen, userEvent} from '@testing-library/react-native';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {formRoutes} from '../routes';
import {FormFieldContactPicker, type ContactValue} from './FormFieldContactPicker';

const company = sampleCompany();
beforeEach(() => logIn(company()));

class ContactForm extends Form<{contact: ContactValue}> {
  override getFields() {
    return [new FormFieldContactPicker({fieldName: 'contact', title: 'Contact', required: true})];
  }
}

test('takes a contact of the customer whole, and a typed name alone', async () => {
  const onSubmit = jest.fn();
  const form = new ContactForm({contact: {estId: 1}});
  renderScreen(<FormView form={form} onSubmitFormValues={onSubmit} />, formRoutes);
  await press('button', 'Submit');
  expect(await screen.findByRole('alert', {name: 'Contact is required!'})).toBeOnTheScreen();

  await press('button', 'Choose Contact');
  await press('checkbox', '陈总');
  await press('button', 'Submit');
  const chosen = {estId: 1, contactName: '陈总', mobile: '13810246214'};
  expect(onSubmit).toHaveBeenLastCalledWith({contact: expect.objectContaining(chosen)});

  await userEvent.type(screen.getByLabelText('Contact'), '!');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith({contact: {estId: 1, contactName: '陈总!'}});
});
