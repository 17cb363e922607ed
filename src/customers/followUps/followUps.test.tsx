import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CreateCustomerCommunicate} from './CreateCustomerCommunicate';
import {CustomerCommunicateForm} from './CustomerCommunicateForm';
import {CustomerCommunicateList} from './CustomerCommunicateList';

const company = sampleCompany();
const customer = {id: 7, customerName: 'Lamp & Co.', documentKey: '7_CustomerListSelect'};

test('a talk with a supplier is saved as one with them, and read again with the others', async () => {
  await logIn(company());
  const creater = new CreateCustomerCommunicate({estType: 'PROVIDER', estTypeName: 'Supplier', customer});
  const close = jest.fn();
  renderScreen(<CreateDocumentScreenView creater={creater} onRequestClose={close} />, documentRoutes);
  await userEvent.type(await screen.findByLabelText(/^Title/), 'Visit');
  await press('button', 'Save');
  await waitFor(() => expect(close).toHaveBeenCalled());
  expect(company().requests(ServerEndpoints.customerCommunicateSaveOrUpdate)).toMatchObject([
    {
      body: {
        title: 'Visit',
        estType: 'PROVIDER',
        estId: 7,
        estName: 'Lamp & Co.',
        communicateType: 'LOG',
        eventType: 'SCHEDULE',
        communicateTime: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d$/),
        nextTime: '',
        attachFile: '',
      },
    },
  ]);
  const {data} = await new CustomerCommunicateList('KHLXJL', 7).getListData({}).promise;
  expect(data[0]).toMatchObject({title: 'Visit', estName: 'Lamp & Co.'});
});

test('a talk whose answer was lost is not written down twice, though a colleague wrote meanwhile', async () => {
  await logIn(company());
  const creater = new CreateCustomerCommunicate({estType: 'CLIENT', customer});
  const close = jest.fn();
  renderScreen(<CreateDocumentScreenView creater={creater} onRequestClose={close} />, documentRoutes);
  await userEvent.type(await screen.findByLabelText(/^Title/), 'Visit');
  const {customerCommunicateSaveOrUpdate: path} = ServerEndpoints;
  await createHTTPTask(path, {estId: 7, title: 'Call', content: ''}).promise;
  company().addFault({path, drop: true, times: 1});
  await press('button', 'Save');
  expect(await screen.findByText(/no change so far/)).toBeVisible();
  await press('button', 'OK');
  company().addFault({path, isCarriedOut: true, drop: true, times: 1});
  await press('button', 'Save');
  await waitFor(() => expect(close).toHaveBeenCalled());
  expect(company().requests(path)).toHaveLength(3);
});

test('a talk is shown also where the server writes null for all that it has not', async () => {
  await logIn(company());
  const nothing = {content: null, estType: null, estName: null, nextTime: null, attachFile: null};
  company().addFault({
    path: ServerEndpoints.customerCommunicateList,
    status: 200,
    envelope: {code: 200, data: {rows: [{id: 1, title: 'Visit', ...nothing}], hasNextPage: false}},
  });
  const documentList = new CustomerCommunicateList('KHLXJL', 7);
  renderScreen(<DocumentListContainer documentList={documentList} />, documentRoutes);
  expect(await screen.findByText('Visit')).toBeOnTheScreen();
});

test('another kind of partner needs another partner', () => {
  const form = new FormState(
    new CustomerCommunicateForm({title: 'Visit', communicateTime: '2026-12-01 10:00'}),
  );
  const fields = () => form.read().fields.filter(({fieldName}) => fieldName === 'customer').length;
  expect(fields()).toBe(0);
  form.change('partnerType', {label: 'Customer', value: 'CLIENT'});
  form.change('customer', customer);
  expect(fields()).toBe(1);
  expect(form.submit()).toMatchObject({estType: 'CLIENT', customer});
  form.change('partnerType', {label: 'Supplier', value: 'PROVIDER'});
  expect(form.submit()).toBeUndefined();
});

test('the talks come page by page, counted from 1', async () => {
  await logIn(company());
  const list = new CustomerCommunicateList('KHLXJL', 7);
  const first = await list.getListData(list.getListDefaultParams()).promise;
  await list.getListData({}, {lastPage: first, allPages: [first]}).promise;
  const asked = company().requests(ServerEndpoints.customerCommunicateList);
  expect(asked.map(({query}) => query)).toEqual([
    {estId: '7', pageNum: '1', pageSize: '10'},
    {estId: '7', pageNum: '2', pageSize: '10'},
  ]);
});
