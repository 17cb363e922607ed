import {screen, userEvent} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import type {Customer, CustomerType} from '../Customer';
import {customerRoutes} from '../routes';
import {CreateCustomerScreen} from './CreateCustomerScreen';
import type {CustomerFormValues} from './customerValues';
import {EditCustomer} from './EditCustomer';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...customerRoutes];

const stored: Customer = {
  id: 7,
  customerCode: 'KH7',
  customerName: 'Lamp & Co.',
  estTypeId: 2,
  estTypeName: 'Hotel',
  estLevelId: 0,
  estLevelName: 'left over',
  ntId: 3,
  noteTypeName: 'VAT',
  invoName: 'Lamp Ltd.',
  payModeId: 4,
  bankId: 5,
  bankName: 'ICBC',
  ladiType: 'SH',
  deliAreaId: 6,
  deliAreaName: 'North',
  bankName1: 'HSBC',
  bankAccCode1: '123',
  address: 'Lamp St. 1',
  lat: 31,
  lng: 121,
  managerId: 8,
  managerName: 'Lin',
  tallySetId: 1,
  tallySetName: 'Main',
  contacts: [{id: 1, contactName: 'Ann', mobile: '138'}],
};

function save(estType: CustomerType, typed: Partial<CustomerFormValues> = {}) {
  const editor = new EditCustomer(estType);
  const customer = {...stored, estType, documentKey: ''};
  const form = new FormState(editor.getForm(editor.getFormInitialData(customer)));
  for (const [name, value] of Object.entries(typed)) form.change(name, value);
  return editor.getDocumentDataToSave(form.submit() as CustomerFormValues, customer);
}

test.each<[string, CustomerType, boolean]>([
  ['of a customer', 'CLIENT', true],
  ['of a customer, by a user without the right to their credit', 'CLIENT', false],
  ['of a supplier', 'PROVIDER', true],
])('an edit %s keeps all that it does not change, also what the form has no row for', (_, type, isAdmin) => {
  OperationService.load([], isAdmin);
  expect(save(type)).toMatchObject({
    id: 7,
    customerCode: 'KH7',
    estType: type,
    estTypeId: 2,
    estLevelId: 0,
    ntId: 3,
    invoName: 'Lamp Ltd.',
    payModeId: 4,
    bankAccountId: 5,
    ladiType: 'SH',
    deliAreaId: 6,
    bankName1: 'HSBC',
    bankAccCode1: '123',
    address: 'Lamp St. 1',
    lat: 31,
    contacts: [{id: 1, contactName: 'Ann', estId: 7}],
  });
});

test('what the user empties is empty', () => {
  OperationService.load([], true);
  expect(save('PROVIDER', {bank1: undefined, phone: ''})).toMatchObject({bankName1: '', bankAccCode1: ''});
  expect(save('CLIENT', {invoName: '', contacts: []})).toMatchObject({invoName: '', contacts: []});
});

const createRoute = (customerType: CustomerType) => ({
  route: {key: '', name: 'CreateCustomer' as const, params: {customerType}},
  navigation: undefined as never,
});

/** On the screen in front. */
const type = async (name: RegExp, text: string) => {
  const boxes = await screen.findAllByLabelText(name);
  await userEvent.type(boxes.at(-1)!, text);
};

test('a salesman adds a customer with contacts, changes one of them, and puts labels on the customer', async () => {
  await logIn(company(), 'sales');
  renderScreen(<CreateCustomerScreen {...createRoute('CLIENT')} />, routes);
  await type(/^Customer Name/, 'Lamp & Co.');
  for (const [name, mobile] of [
    ['Ann', '1'],
    ['Bo', '2'],
  ] as const) {
    await press('button', 'Add Contact');
    await type(/^Name/, name);
    await type(/^Mobile/, mobile);
    await press('button', 'Add$');
  }
  await press('button', 'Ann');
  await type(/^Position/, 'Head');
  await press('button', 'Save');
  await screen.findByText('Head');
  await press('button', 'Save');
  await press('button', 'Customer Label');
  await press('checkbox', 'New Customer');
  await press('checkbox', 'Long-Term');
  await press('button', 'Save');
  expect(await screen.findByText('New Customer')).toBeVisible();

  const [saved, ...more] = company().requests(ServerEndpoints.saveOrUpdateCustomer);
  expect(more).toEqual([]);
  expect(saved?.body).toMatchObject({
    generateRule: 'AUTO',
    estType: 'CLIENT',
    customerName: 'Lamp & Co.',
    managerName: '李强',
    contacts: [
      {id: 0, contactName: 'Ann', mobile: '1', possie: 'Head', isMain: 'Y', sex: 'MAN'},
      {id: 0, contactName: 'Bo', mobile: '2', isMain: 'Y', sex: 'MAN'},
    ],
  });
  expect(company().requests(ServerEndpoints.setLabel)[0]?.body).toMatchObject({labelItemIds: '2,1'});
});

test('where numbers are typed by hand, the user learns whom to ask', async () => {
  await logIn(company());
  company().company.codeRules.PROVIDER = 'MANUAL';
  renderScreen(<CreateCustomerScreen {...createRoute('PROVIDER')} />, routes);
  expect(await screen.findByText(/新增Supplier功能不支持手工录入编号模式/)).toBeVisible();
});
