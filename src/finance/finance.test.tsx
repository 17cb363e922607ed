import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import type {CreateDocument} from '@/documents/creation/CreateDocument';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {press, renderScreen} from '../../tests/renderScreen';
import {CreateFeiYongDan} from './feiYong/CreateFeiYongDan';
import type {ExpenseBill} from './feiYong/ExpenseBill';
import type {ExpenseFormValues} from './feiYong/feiYongDanValues';
import {feiYongForm} from './feiYong/feiYongOperations';
import {CreateFuKuanDan, CreateFuKuanDanScreen} from './fuKuan/CreateFuKuanDan';
import {caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel} from './fuKuan/fuKuanDanItemConverters';
import {PaymentQRCodeScreen} from './paymentCode/PaymentQRCodeScreen';
import {financeRoutes} from './routes';
import {CreateShouKuanDan, CreateShouKuanDanScreen} from './shouKuan/CreateShouKuanDan';
import {yeWuDanModelToShouKuanDanItemFormValuesModel} from './shouKuan/shouKuanDanItemConverters';

const company = sampleCompany();
const bodyOf = (path: string) => company().requests(path)[0]?.body;

const routes = [...documentRoutes, ...formRoutes, ...financeRoutes];
const show = (creater: CreateDocument) =>
  renderScreen(<CreateDocumentScreenView creater={creater} onRequestClose={jest.fn()} />, routes);

const order = {
  id: 1,
  billCode: 'YW1',
  cost: 1000,
  collectedCost: 300,
  debtCost: 700,
  tallySetId: 1,
} satisfies BusinessOrder;

test('the discount on one of two equal orders lessens what is received for that one', async () => {
  await logIn(company());
  const items = [order, order].map(yeWuDanModelToShouKuanDanItemFormValuesModel);
  show(new CreateShouKuanDan({estId: 1, estName: 'Cafe', tallySetId: 1, items}));
  await press('button', 'YW1'); // the second
  await userEvent.type(await screen.findByLabelText(/^Favorable/), '.5');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  expect(bodyOf(ServerEndpoints.saveOrUpdateShouKuan)).toMatchObject({
    cost: 1399.5,
    items: [
      {businessBillId: 1, thisCost: 700, favCost: 0},
      {businessBillId: 1, thisCost: 699.5, favCost: 0.5, totalCost: 1000, collCost: 300},
    ],
  });
});

test('the discount on an adjusted order is taken off what is owed, not off the amount before', async () => {
  await logIn(company());
  const adjusted = {...order, debtCost: 900}; // 200 more than its amount and what was collected leave
  const envelope = {code: 200, data: {rows: [adjusted], hasNextPage: false}};
  company().addFault({path: ServerEndpoints.yeWuDanList, envelope});
  renderScreen(<CreateShouKuanDanScreen route={{params: undefined}} />, routes);
  await press('button', 'KH');
  await press('checkbox', 'YW1');
  await press('button', 'Confirm');
  await press('button', 'YW1');
  await userEvent.type(await screen.findByLabelText(/^Favorable/), '.5');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  const {items} = bodyOf(ServerEndpoints.saveOrUpdateShouKuan) as {items: object[]};
  expect(items).toEqual([expect.objectContaining({thisCost: 899.5, favCost: 0.5, totalCost: 1000})]);
  expect(items[0]).not.toHaveProperty('remainCost');
});

test('a return lessens a payment, which waits for its examination', async () => {
  await logIn(company());
  const bill: PurchaseBill = {id: 1, billCode: 'CG1', billType: 'BUY', debtCost: 300.6, tallySetId: 1};
  const items = [bill, {...bill, id: 2, billType: 'BACK' as const, debtCost: 100.2}].map(
    caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel,
  );
  show(new CreateFuKuanDan({payType: 'PURCHASE', receiverId: 1, tallySetId: 1, items}));
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  expect(bodyOf(ServerEndpoints.saveOrUpdateFuKuanDan)).toMatchObject({
    payType: 'PURCHASE',
    cost: 200.4,
    items: [{thisCost: 300.6}, {thisCost: -100.2, remainCost: 100.2}],
  });
});

test('an outsourcing supplier is paid for the order that was ticked', async () => {
  await logIn(company());
  const params = {examined: 'Y', paied: 'N', tallySetIds: '1', pageSize: 100, offset: 0};
  type Orders = {rows: OutsourcingOrder[]};
  const {rows} = await createHTTPTask<Orders>(ServerEndpoints.WaiXieDanList, params).promise;
  const [order] = rows as [OutsourcingOrder];
  renderScreen(<CreateFuKuanDanScreen route={{params: undefined}} />, routes);
  await press('checkbox', 'Outsourcing Payment');
  await press('button', `KH\\w+ ${order.cooperator}`);
  await press('checkbox', order.cooperBillCode);
  await press('button', 'Confirm');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  expect(bodyOf(ServerEndpoints.saveOrUpdateFuKuanDan)).toMatchObject({
    payType: 'COOPER',
    receiverId: order.cooperatorId,
    items: [{purchaseBillCode: order.cooperBillCode, thisCost: order.debtCost}],
  });
});

test('an expense for an order is paid from the account of that order, and examined with it', async () => {
  await logIn(company());
  const bound = {id: 7, billCode: 'YW7', accountId: 3, bankName: 'HSBC', accountName: 'Main'};
  show(new CreateFeiYongDan({bindedBusinessBill: bound}));
  await press('button', 'Add Expense Details');
  await press('checkbox', 'Office');
  await userEvent.type(await screen.findByLabelText(/^Fee(?! Type)/), '12.50');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  expect(bodyOf(ServerEndpoints.saveOrUpdateFeiYong)).toMatchObject({
    operType: 'NEW',
    accountId: 3,
    cost: 12.5,
    items: [{businessBillId: 7, businessBillCode: 'YW7', cost: 12.5, feeTypeId: 2}],
  });
  expect(bodyOf('/v1/api/fee/bill/to/examine')).toMatchObject({accountId: 3, accessories: []});
});

test('an edited expense keeps its day, and sends no photo that nobody has touched', async () => {
  await logIn(company());
  const photo = {id: 4, fileName: 'a.jpg', filePath: '/a.jpg', smallImg: null, fileDesc: null, accType: ''};
  const unshown = {id: 5, fileName: 'b.jpg', filePath: null};
  const expense = {
    id: 9,
    billCode: 'FY9',
    feeDate: new Date(2026, 11, 1).getTime(),
    managerId: 5,
    managerName: 'Lin',
    departmentId: 2,
    departmentName: 'Office',
    accountId: 1,
    bankName: 'HSBC',
    tallySetId: 1,
    tallySetName: 'Main',
    items: [{feeTypeId: 2, feeTypeName: 'Taxi', cost: 12.5, businessBillId: 0, businessBillCode: ''}],
    accessories: [photo, unshown],
    documentKey: '9_FYGL',
  } as unknown as DocumentRecord<ExpenseBill>;
  const form = new FormState(feiYongForm.getForm(feiYongForm.toValues(expense)));
  expect(feiYongForm.toSaveBody(form.submit() as ExpenseFormValues)).toMatchObject({
    id: 9,
    operType: 'EDIT',
    feeDate: '2026-12-01',
    cost: 12.5,
    items: [{feeTypeId: 2, businessBillId: 0}],
    accessories: [],
  });
});

test('a payment code stays until the server knows of the money', async () => {
  await logIn(company());
  const params = {examined: 'Y', collected: 'N', tallySetIds: '1', pageSize: 1, offset: 0};
  type Orders = {rows: BusinessOrder[]};
  const {rows} = await createHTTPTask<Orders>(ServerEndpoints.yeWuDanList, params).promise;
  const target = {...rows[0]!, documentKey: 'KEY'};
  renderScreen(
    <PaymentQRCodeScreen
      navigation={undefined as never}
      route={{
        key: '',
        name: 'PaymentQRCode',
        params: {businessBillId: target.id, target, targetDetail: new YeWuDetail()},
      }}
    />,
  );
  await press('button', 'Confirm Payment');
  expect(await screen.findByText('Payment Incomplete')).toBeVisible();
  await press('button', 'OK');
  const {id: businessBillId, cost: totalCost} = target;
  const thisCost = Number(target.debtCost) + 1; // the customer has rounded it up
  const items = [{businessBillId, thisCost, totalCost, favCost: 0, collCost: 0}];
  await createHTTPTask(ServerEndpoints.saveOrUpdateShouKuan, {items}).promise;
  await press('button', 'Confirm Payment');
  await waitFor(() => expect(screen.queryByText('Payment Incomplete')).not.toBeOnTheScreen());
});
