import {screen, userEvent, waitFor, within} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import type {Customer} from '../Customer';
import {customerRoutes} from '../routes';
import {CustomerList, CustomerListGHKH, CustomerListWDKH} from './CustomerList';
import {CustomerListKHYSK} from './CustomerListKHYSK';
import {CustomerListCEDTX, CustomerListGJTX, CustomerListLSYJ} from './reminderLists';
import {CustomerListGYSGL, CustomerListWXSGL} from './supplierLists';

const company = sampleCompany();
const routes = [...documentRoutes, ...customerRoutes];
const {KeHuDetail, KeHuList, queryKeHuListSummary, setLabel, transferCustomer} = ServerEndpoints;

const day = expect.stringMatching(/^\d{4}-\d\d-\d\d$/);
const official = {eventType: 'OFFICIAL', status: 'Y'};
const reminder = {roleType: 'XSY', startDate: day, endDate: day};

test.each<[string, () => DocumentList, string, object, object?]>([
  ['all', () => new CustomerList('KHGL'), KeHuList, {...official, privilegeType: 'ALL_CLIE'}],
  ['my', () => new CustomerListWDKH('WDKH'), KeHuList, {...official, privilegeType: 'MY_CLIE'}],
  ['pool', () => new CustomerListGHKH('GHKH'), KeHuList, {eventType: 'BLUE', status: 'Y'}],
  ['suppliers', () => new CustomerListGYSGL(), KeHuList, {estType: 'PROVIDER', status: 'Y'}],
  ['outsourcing', () => new CustomerListWXSGL(), KeHuList, {estType: 'COOPERATOR', status: 'Y'}],
  [
    'churn',
    () => new CustomerListLSYJ('LSYJ', 'XSY'),
    ServerEndpoints.KeHuLiuShiYuJingList,
    reminder,
    {...reminder, eventType: 'LOST_WARNING'},
  ],
  [
    'follow-up',
    () => new CustomerListGJTX('GJTX', 'XSY'),
    ServerEndpoints.KeHuGenJinTiXingList,
    reminder,
    {...reminder, eventType: 'FOLLOW_UP_REMINDER'},
  ],
  [
    'credit',
    () => new CustomerListCEDTX('CEDTX', 'XSY'),
    ServerEndpoints.KeHuChaoXinYongEDuList,
    reminder,
    {...reminder, eventType: 'CREDIT_REMINDER'},
  ],
  [
    'receivables',
    () => new CustomerListKHYSK(),
    ServerEndpoints.KeHuYingShouKuanList,
    {originType: 'HOME'},
    {originType: 'HOME', eventType: 'CUSTOMER_RECEIVABLE'},
  ],
])(
  'the list "%s" asks for its customers, and for the sums of the same',
  async (_, getList, path, asked, summed = asked) => {
    await logIn(company(), 'sales');
    const list = getList();
    const params = list.getListDefaultParams();
    const {data} = await list.getListData(params).promise;
    expect(data.length).toBeGreaterThan(0);
    const [sum] = await list.getListSummaryData(params).promise;
    expect(Number(sum?.value)).toBeGreaterThanOrEqual(data.length);
    expect(company().requests(path)[0]?.body).toMatchObject({...asked, tallySetIds: '1,2,3'});
    expect(company().requests(queryKeHuListSummary)[0]?.body).toMatchObject({
      ...summed,
      tallySetIds: '1,2,3',
    });
  },
);

test('only the churn warning heeds the limit on old data', async () => {
  await logIn(company(), 'worker');
  const since = (list: DocumentList) => Date.parse(list.getListDefaultParams().startDate as string);
  const days = (since(new CustomerListLSYJ('')) - since(new CustomerListGJTX(''))) / 86_400_000;
  expect(Math.round(days)).toBe(90);
});

test('a salesman is reminded of their own customers, and has no owner to choose', async () => {
  await logIn(company());
  const rows = (role?: string) => {
    const form = new CustomerListGJTX('', role).getFilterConfig()!.getForm({});
    return new FormState(form).read().fields.length;
  };
  expect(rows('LB') - rows('XSY')).toBe(1);
});

/** Each card has a button to copy its code, too. */
const firstCard = async () => (await screen.findAllByRole('button', {name: /^KH/}))[0]!;
const nameOf = (card: ReactTestInstance) => card.props.accessibilityLabel as string;
const takeOver = (card: ReactTestInstance) =>
  userEvent.press(within(card).getAllByRole('button', {name: 'Take Over'}).at(-1)!);
const waitUntilGone = (name: string) =>
  waitFor(() =>
    expect(screen.queryByRole('button', {name, includeHiddenElements: true})).not.toBeOnTheScreen(),
  );

test('who takes a customer over finds them no more in the public pool', async () => {
  await logIn(company(), 'sales');
  renderScreen(<DocumentListContainer documentList={new CustomerListGHKH('GHKH')} />, routes);
  const card = await firstCard();
  const name = nameOf(card);
  await takeOver(card);
  await waitUntilGone(name);
  expect(company().requests(transferCustomer)).toMatchObject([{body: {managerName: '李强'}}]);
});

test('a customer whom a colleague has taken over since the pool was read stays theirs', async () => {
  await logIn(company(), 'sales');
  renderScreen(<DocumentListContainer documentList={new CustomerListGHKH('GHKH')} />, routes);
  const card = await firstCard();
  const name = nameOf(card);
  const {rows} = await createHTTPTask<{rows: Customer[]}>(KeHuList, {eventType: 'BLUE', status: 'Y'}).promise;
  await createHTTPTask(transferCustomer, {id: rows[0]?.id, managerId: 2, managerName: '王芳'}).promise;
  await takeOver(card);
  expect(await screen.findByText('Somebody else has already taken this customer over')).toBeVisible();
  await press('button', 'OK');
  await waitUntilGone(name);
  expect(company().requests(transferCustomer)).toHaveLength(1);
});

test.each([
  ['has left its last owner in charge', {code: 200, data: {managerId: 9, managerName: '陈浩'}}],
  ['does not show them', {code: 403, msg: 'No permission'}],
])('customers of the pool can be taken over where the server %s', async (_, envelope) => {
  await logIn(company(), 'sales');
  company().addFault({path: `${KeHuDetail}/*`, envelope});
  renderScreen(<DocumentListContainer documentList={new CustomerListGHKH('GHKH')} />, routes);
  await takeOver(await firstCard());
  await waitFor(() => expect(company().requests(transferCustomer)).toHaveLength(1));
});

test.each([
  ['the line is down', {drop: true}, /^No connection/],
  ['a gateway lets no more through', {status: 429, body: '<html>'}, /^Too Many Requests/],
])('while %s, nobody is taken over unseen', async (_, fault, message) => {
  await logIn(company(), 'sales');
  company().addFault({path: `${KeHuDetail}/*`, ...fault});
  renderScreen(<DocumentListContainer documentList={new CustomerListGHKH('GHKH')} />, routes);
  await takeOver(await firstCard());
  expect(await screen.findByText(message)).toBeVisible();
  expect(company().requests(transferCustomer)).toEqual([]);
});

test('labels that a colleague puts on a customer meanwhile stay; a lost answer is looked after', async () => {
  await logIn(company(), 'sales');
  renderScreen(<DocumentListContainer documentList={new CustomerListGHKH('GHKH')} />, routes);
  await userEvent.press(await firstCard());
  await screen.findByRole('button', {name: 'Customer Label'});
  const {rows} = await createHTTPTask<{rows: Customer[]}>(KeHuList, {eventType: 'BLUE', status: 'Y'}).promise;
  const putByColleague = (labelItemIds: string) =>
    createHTTPTask(setLabel, {id: rows[0]?.id, labelItemIds}).promise;
  await putByColleague('2');
  await press('button', 'Customer Label');
  await press('checkbox', 'Long-Term');
  await putByColleague('2,4');
  company().addFault({path: setLabel, isCarriedOut: true, drop: true});
  await press('button', 'Save');
  await waitFor(() => expect(screen.queryByRole('button', {name: 'Save'})).not.toBeOnTheScreen()); // it has closed
  expect(company().requests(setLabel).slice(2)).toMatchObject([{body: {labelItemIds: '2,1,4'}}]);
});

test('one press gives a customer away, who leaves the list of my own', async () => {
  await logIn(company(), 'sales');
  renderScreen(<DocumentListContainer documentList={new CustomerListWDKH('WDKH')} />, routes);
  const card = await firstCard();
  const name = nameOf(card);
  await userEvent.press(card);
  await press('button', 'Transfer');
  await press('button', 'Sales');
  await press('checkbox', '王芳');
  await waitUntilGone(name);
  expect(company().requests(transferCustomer)).toMatchObject([{body: {managerName: '王芳'}}]);
});

test('what a customer owes leads to their unpaid orders of any day', async () => {
  await logIn(company());
  renderScreen(<DocumentListContainer documentList={new CustomerListKHYSK()} />, routes);
  await userEvent.press(await firstCard());
  await screen.findAllByRole('button', {name: /^YW/});
  const [orders] = company().requests(ServerEndpoints.yeWuDanList);
  expect(orders?.body).toMatchObject({estId: expect.any(Number), examined: 'Y', collected: 'N'});
  expect(orders?.body).not.toHaveProperty('startDate');
});
