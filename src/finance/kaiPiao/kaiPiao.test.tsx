import {screen, userEvent} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Customer} from '@/customers/Customer';
import {documentRoutes} from '@/documents/routes';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CreateKaiPiaoDanScreen} from './CreateKaiPiaoDan';
import {yeWuDanModelToKaiPiaoDanItemFormValuesModel} from './kaiPiaoDanItemConverters';
import {KaiPiaoDetail} from './KaiPiaoDetail';

const company = sampleCompany();

test.each([
  ['not yet examined', {examined: 'N', cost: 100.1, notesCost: 0.2}, ['¥100.1', '¥0.2']],
  ['owed in part', {examined: 'Y', cost: 100.1, notesCost: 0.2}, ['¥100.1', '¥0.2', '¥99.9']],
  ['paid', {examined: 'Y', cost: 100.1, notesCost: 100.1}, ['¥100.1', '¥100.1']],
  ['paid too much', {examined: 'Y', cost: 100, notesCost: 120}, ['¥100', '¥120', '¥-20']],
  ['without anything paid', {examined: 'Y', cost: 100}, ['¥100']],
] as const)('the amounts of an invoice: %s', (_, amounts, expected) => {
  const invoice = {id: 1, billCode: 'KP1', documentKey: '', ...amounts};
  const rows = new KaiPiaoDetail().documentToGenericDetail(invoice).sections.flatMap(({data}) => data);
  expect(rows.flatMap((row) => (row.type === 'TitleDesc' ? [row.desc] : []))).toEqual(expected);
});

test.each([
  ['', {debtCost: 100, collectedCost: 20.125, invoCost: 30}],
  [', also where the server writes texts', {debtCost: '100', collectedCost: '20.125', invoCost: '30'}],
])('all that is left of an order is invoiced, paid or not%s', (_, amounts) => {
  const order = {id: 1, billCode: 'YW1', ...amounts} as BusinessOrder;
  const line = yeWuDanModelToKaiPiaoDanItemFormValuesModel(order);
  expect(line).toMatchObject({businessBillId: 1, remainCost: 90.13, thisCost: 90.13});
});

test('another customer takes the tax data of the first one away', async () => {
  await logIn(company());
  const params = {estType: 'CLIENT', status: 'Y', pageNum: 0, pageSize: 200, offset: 0};
  const {rows} = await createHTTPTask<{rows: Customer[]}>(ServerEndpoints.KeHuList, params).promise;
  const [known, unknown] = [true, false].map((isKnown) =>
    rows.slice(0, 10).find(({invoCode}) => Boolean(invoCode) === isKnown),
  );
  renderScreen(<CreateKaiPiaoDanScreen route={{params: undefined}} />, documentRoutes);
  await press('checkbox', 'Other Invoice');
  await press('button', known!.customerCode!);
  await screen.findByLabelText(/^Invoice Amount/);
  await press('tab', 'Customer');
  await press('button', unknown!.customerCode!);
  await userEvent.type(await screen.findByLabelText(/^Invoice Amount/), '250');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  const saves = company().requests(ServerEndpoints.saveOrUpdateKaiPiaoDan);
  expect(saves.map(({body}) => body)).toEqual([
    expect.objectContaining({
      customerId: unknown!.id,
      compName: unknown!.customerName,
      compCode: '',
      bankCode: '',
      cost: 250,
      generateRule: 'AUTO',
    }),
  ]);
});

test('who picks the type of an invoice anew picks its customer anew, too', async () => {
  await logIn(company());
  renderScreen(<CreateKaiPiaoDanScreen route={{params: undefined}} />, documentRoutes);
  await press('checkbox', 'Other Invoice');
  await press('button', 'KH');
  await userEvent.type(await screen.findByLabelText(/^Invoice Amount/), '250');
  await press('button', 'Submit');
  await press('tab', 'Registration Type');
  await press('checkbox', 'Other Invoice');
  expect(await screen.findByRole('tab', {name: /^Invoice Amount/})).toBeDisabled();
});
