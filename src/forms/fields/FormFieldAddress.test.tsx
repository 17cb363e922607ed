import {fireEvent, screen} from '@testing-library/react-native';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {formRoutes} from '../routes';
import {FormFieldAddress, type AddressValue} from './FormFieldAddress';

const company = sampleCompany();
beforeEach(() => logIn(company()));

class AddressForm extends Form<{site: AddressValue}> {
  override getFields() {
    return [new FormFieldAddress({fieldName: 'site', title: 'Site', required: true})];
  }
}

const onSubmit = jest.fn();
const start = {estId: 1, address: 'Old Street 1', lng: '121.5', lat: '31.2'};
const open = (site: AddressValue) =>
  renderScreen(
    <FormView form={new AddressForm({site})} onSubmitFormValues={({site: sent}) => onSubmit(sent)} />,
    formRoutes,
  );

test('a changed address leaves its place on the map; the first one has it back', async () => {
  open(start);
  fireEvent.changeText(screen.getByLabelText('Site'), 'Old Street 12');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith({estId: 1, address: 'Old Street 12', lng: '', lat: ''});

  fireEvent.changeText(screen.getByLabelText('Site'), 'Old Street 1');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith(start);

  await press('button', 'Clear Site');
  await press('button', 'Submit');
  expect(await screen.findByRole('alert', {name: 'Site cannot be empty!'})).toBeOnTheScreen();
});

test('a saved address comes with its place and delivery area', async () => {
  open({estId: 1});
  await press('button', 'Choose Site');
  await press('checkbox', '上海市');
  await press('button', 'Submit');
  const picked = {estId: 1, address: expect.stringMatching('^上海市'), deliAreaId: expect.any(Number)};
  expect(onSubmit).toHaveBeenLastCalledWith(expect.objectContaining(picked));
  expect(onSubmit.mock.lastCall[0].lat).toBeTruthy();
});

test.each([
  ['offers the addresses of customer 0', 0, 1],
  ['offers none without a customer', undefined, 0],
])('%s', (_, estId, buttons) => {
  open({estId});
  expect(screen.queryAllByRole('button', {name: 'Choose Site'})).toHaveLength(buttons);
});
