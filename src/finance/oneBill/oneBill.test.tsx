import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {NotificationDocumentOperationSuccess} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {TLMyDepartmentService} from '@/core/state/TLMyDepartmentService';
import type {CreateDocument} from '@/documents/creation/CreateDocument';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {yeWu} from '../../../tests/sampleDocuments';
import {CreateFuKuanDanCGTHFK} from '../fuKuan/CreateFuKuanDanSimplified';
import {CreateShouKuanDanYWSK} from '../shouKuan/CreateShouKuanDanYWSK';
import {CreateTiaoZhangDanYWTZ} from '../tiaoZhang/CreateTiaoZhangDanSimplefied';

const company = sampleCompany();
const {saveOrUpdateShouKuan, saveOrUpdateFuKuanDan, saveOrUpdateTiaoZhang} = ServerEndpoints;

class PurchaseDetail extends DocumentDetail<PurchaseBill> {
  protected override endPoint = ServerEndpoints.CaiGouTuiHuoDanDetail;
  protected override getSections() {
    return [];
  }
}

/** The first bill of a list with something owed on it, under the key of that list. */
async function findBill<Row extends {id: number; debtCost?: number}>(endPoint: string, params: object) {
  const wanted = {pageNum: 0, pageSize: 200, offset: 0, examined: 'Y', ...params};
  const {rows} = await createHTTPTask<{rows: Row[]}>(endPoint, wanted).promise;
  const bill = rows.find(({debtCost = 0}) => debtCost > 0);
  return {...bill!, documentKey: `${bill!.id}_LIST`} satisfies DocumentRecord<Row>;
}
const findOrder = () => findBill<BusinessOrder>(ServerEndpoints.yeWuDanList, {closed: 'N'});
const findPurchase = (billType: 'BUY' | 'BACK') =>
  findBill<PurchaseBill>(ServerEndpoints.CaiGouTuiHuoDanList, {billType});

const bodyOf = (path: string) => company().requests(path)[0]?.body;

/** What others are told of while something runs. */
function listen() {
  const told: DocumentRecord<{debtCost?: number}>[] = [];
  NotificationService.addListener('notification', (notification: unknown) => {
    if (notification instanceof NotificationDocumentOperationSuccess) told.push(notification.updatedDocument);
  });
  return told;
}

async function create(creater: CreateDocument) {
  const onRequestClose = jest.fn();
  renderScreen(<CreateDocumentScreenView creater={creater} onRequestClose={onRequestClose} />);
  await screen.findByRole('button', {name: 'Save'});
  return async () => {
    await press('button', 'Save');
    await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  };
}

test('all that is owed on an order is received and examined, and the order shows it', async () => {
  await logIn(company());
  const order = await findOrder();
  yeWu.change(company().company, order.id, () => ({favCost: null})); // no discount
  const told = listen();
  const save = await create(new CreateShouKuanDanYWSK(order, new YeWuDetail()));
  await save();
  const body = bodyOf(saveOrUpdateShouKuan);
  expect(body).toMatchObject({cost: order.debtCost, estId: order.customerId, tallySetId: order.tallySetId});
  expect(body).toMatchObject({items: [{businessBillId: order.id, thisCost: order.debtCost, favCost: 0}]});
  expect(body).not.toHaveProperty('description');
  await waitFor(() =>
    expect(told).toEqual([expect.objectContaining({documentKey: order.documentKey, debtCost: 0})]),
  );
});

test('a receipt whose examination got no answer is shown: nobody should receive the money once more', async () => {
  await logIn(company());
  const creater = new CreateShouKuanDanYWSK(await findOrder(), new YeWuDetail());
  renderScreen(<CreateDocumentScreenView creater={creater} onRequestClose={jest.fn()} />);
  company().addFault({path: '/v1/api/receive/bill/to/examine', drop: true});
  await press('button', 'Save');
  expect(await screen.findByText(/^Saved, not examined yet/)).toBeVisible();
  await press('button', 'OK');
  expect(await screen.findByRole('button', {name: 'Examine'})).toBeVisible();
});

/** A colleague receives or pays this much of a bill, or all that is owed on it. */
async function settle(bill: {id: number; debtCost?: number}, thisCost = bill.debtCost) {
  const items = [
    {businessBillId: bill.id, purchaseBillId: bill.id, totalCost: 0, collCost: 0, favCost: 0, thisCost},
  ];
  const path = 'customerId' in bill ? saveOrUpdateShouKuan : saveOrUpdateFuKuanDan;
  await createHTTPTask(path, {payType: 'PURCHASE', items}).promise;
}

const bills = {
  receipt: async () => {
    const order = await findOrder();
    return {bill: order, creater: new CreateShouKuanDanYWSK(order, new YeWuDetail())};
  },
  payment: async () => {
    const bill = await findPurchase('BUY');
    return {bill, creater: new CreateFuKuanDanCGTHFK(bill, new PurchaseDetail())};
  },
  adjustment: async () => {
    const order = await findOrder();
    return {bill: order, creater: new CreateTiaoZhangDanYWTZ(order, new YeWuDetail())};
  },
};

test('an order that is paid in parts keeps its discount', async () => {
  await logIn(company());
  const order = await findOrder();
  yeWu.change(company().company, order.id, () => ({favCost: 5}));
  for (const part of ['1', '2']) {
    const save = await create(new CreateShouKuanDanYWSK(order, new YeWuDetail()));
    await userEvent.clear(screen.getByLabelText(/^Receipt Amount/));
    await userEvent.type(screen.getByLabelText(/^Receipt Amount/), part);
    await save();
    expect(yeWu.get(company().company, order.id)).toMatchObject({favCost: 5});
  }
});

test('what a colleague has received meanwhile is not asked for again', async () => {
  await logIn(company());
  const {bill, creater} = await bills.receipt();
  await settle(bill, 1);
  const save = await create(creater);
  await save();
  const [, body] = company()
    .requests(saveOrUpdateShouKuan)
    .map((request) => request.body);
  const thisCost = bill.debtCost! - 1;
  const collCost = bill.collectedCost! + 1;
  expect(body).toMatchObject({cost: thisCost, items: [{thisCost, collCost}]});
});

test.each(['receipt', 'payment'] as const)(
  'no %s is offered once nothing is owed any more, and the bill shows that',
  async (kind) => {
    await logIn(company());
    const {bill, creater} = await bills[kind]();
    await settle(bill);
    const told = listen();
    renderScreen(<CreateDocumentScreenView creater={creater} onRequestClose={() => {}} />);
    expect(await screen.findByText('Nothing is owed on this document')).toBeVisible();
    expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();
    expect(told).toEqual([expect.objectContaining({documentKey: bill.documentKey, debtCost: 0})]);
  },
);

test.each(['receipt', 'payment', 'adjustment'] as const)(
  'a %s that the user may not examine shows on its bill all the same',
  async (kind) => {
    company().changeAccount({userName: 'boss', privileges: {RECE_EXAM: 'N', PAY_EXAM: 'N', ADJU_EXAM: 'N'}});
    await logIn(company());
    const {bill, creater} = await bills[kind]();
    const told = listen();
    const save = await create(creater);
    if (kind === 'adjustment')
      await userEvent.type(screen.getByLabelText(/^Current Adjustment/), `${bill.debtCost}`);
    await save();
    expect(
      company()
        .requests()
        .filter(({path}) => path.endsWith('/to/examine')),
    ).toEqual([]);
    await waitFor(() =>
      expect(told).toEqual([expect.objectContaining({documentKey: bill.documentKey, debtCost: 0})]),
    );
  },
);

test('a receipt counts also where its order can not be read again', async () => {
  await logIn(company());
  const order = await findOrder();
  const told = listen();
  const save = await create(new CreateShouKuanDanYWSK(order, new YeWuDetail()));
  company().addFault({path: `${ServerEndpoints.YeWuDanDetail}/*`, envelope: {code: 500, msg: 'Too busy'}});
  await save();
  await waitFor(() => expect(told).toEqual([order]));
  expect(screen.queryByText('Too busy')).toBeNull();
});

test('an order shows what was received for it also where its examination was done without an answer', async () => {
  await logIn(company());
  const told = listen();
  const save = await create(new CreateShouKuanDanYWSK(await findOrder(), new YeWuDetail()));
  company().addFault({path: '/v1/api/receive/bill/to/examine', isCarriedOut: true, drop: true});
  await save();
  await waitFor(() => expect(told).toEqual([expect.objectContaining({debtCost: 0})]));
});

test.each([
  ['BUY', 1, 'numeric'],
  ['BACK', -1, 'numbers-and-punctuation'], // an iPhone's number pad has no minus sign
] as const)(
  'a bill of the type %s is paid from the account of its form',
  async (billType, sign, keyboardType) => {
    await logIn(company());
    const bill = await findPurchase(billType);
    const save = await create(new CreateFuKuanDanCGTHFK(bill, new PurchaseDetail()));
    expect(screen.getByLabelText(/^Payment Amount/).props).toMatchObject({keyboardType});
    await save();
    const thisCost = sign * bill.debtCost!;
    const body = bodyOf(saveOrUpdateFuKuanDan);
    expect(body).toMatchObject({payType: 'PURCHASE', cost: thisCost, accountId: bill.bankAccountId});
    expect(body).toMatchObject({
      items: [
        {
          purchaseBillId: bill.id,
          thisCost,
          remainCost: bill.debtCost,
          purchaseDate: bill.purchaseDate?.slice(0, 10),
        },
      ],
    });
    const [examined] = company().requests('/v1/api/pay/bill/to/examine');
    expect(examined?.body).toMatchObject({eventType: 'EXAM', accountId: bill.bankAccountId, accessories: []});
  },
);

test('a debt is lessened unless the user wants it the other way', async () => {
  await logIn(company());
  const order = await findOrder();
  const told = listen();
  const save = await create(new CreateTiaoZhangDanYWTZ(order, new YeWuDetail()));
  await userEvent.type(screen.getByLabelText(/^Current Adjustment/), '10.555');
  await save();
  const body = bodyOf(saveOrUpdateTiaoZhang);
  expect(body).toMatchObject({
    adjustType: 'COLLECT_ABATE',
    relType: 'BUSINESS_BILL',
    cost: 10.56,
    remark: '',
  });
  expect(body).toMatchObject({items: [{businessBillId: order.id, thisCost: 10.56}]});
  await waitFor(() => expect(told).toHaveLength(1));
  expect(told[0]?.debtCost).toBeCloseTo(order.debtCost! - 10.56);
});

test('a user of no department books an adjustment on none', async () => {
  await logIn(company());
  await TLMyDepartmentService.load('nobody', {label: '', value: -1}); // as for a login that tells no department
  const save = await create(new CreateTiaoZhangDanYWTZ(await findOrder(), new YeWuDetail()));
  await userEvent.type(screen.getByLabelText(/^Current Adjustment/), '1');
  await save();
  expect(bodyOf(saveOrUpdateTiaoZhang)).toMatchObject({departmentId: 0});
});
