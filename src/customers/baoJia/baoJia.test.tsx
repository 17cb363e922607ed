import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {FormView} from '@/forms/FormView';
import {formRoutes} from '@/forms/routes';
import type {OrderFormValues} from '@/orders/yeWu/OrderFormValues';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {getCustomerWithCustomerListSelect} from '../select/CustomerListSelect';
import {customerRoutes} from '../routes';
import {BaoJiaDetail} from './BaoJiaDetail';
import {BaoJiaList, BaoJiaListWDBJD} from './BaoJiaList';
import {EditBaoJiaDan} from './baoJiaOperations';
import {CreateBaoJiaDan, CreateBaoJiaDanScreen} from './CreateBaoJiaDan';
import {CreateYeWuDanBJCJ} from './CreateYeWuDanBJCJ';
import type {Quotation} from './Quotation';

const {baoJiaDanLiuShi: LOSE, saveOrUpdateYeWu: ORDER} = ServerEndpoints;

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...customerRoutes];

const quotation: DocumentRecord<Quotation> = {
  id: 7,
  billCode: 'BJ7',
  documentKey: '7',
  stat: 'QUOT',
  estId: 4,
  estName: 'Hotel',
  tallySetId: 1,
  tallySetName: 'A',
  orderDate: '2026-12-01 10:00',
  deliverDate: '2026-12-03 10:00',
  checkDate: '2026-12-31',
  cost: 125,
  favCost: 5,
  payModeId: 3,
  ntId: 2,
  items: [1, 2, 3].map((id) => ({
    id,
    makeTypeName: 'Sign',
    priceType: 'AMOUNT',
    amount: 1,
    unitPrice: 10,
    cost: 10,
  })),
  accessories: ['a', 'b'].map((name, id) => ({id, fileName: `${name}.jpg`, filePath: `files/${name}.jpg`})),
};

test('everybody sees what the items cost without tax and discount', async () => {
  await logIn(company());
  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: ''}], false);
  const {sections} = new BaoJiaDetail().documentToGenericDetail(quotation);
  expect(sections.map(({header}) => header)).toContainEqual(
    expect.objectContaining({title: 'Quote Details', desc: 'Subtotal: ¥30'}),
  );
  expect(sections.flatMap(({data}) => data)).toContainEqual({
    type: 'Amount',
    items: [
      {title: 'Discount', amount: 5},
      {title: 'Quote Amount', amount: 125},
    ],
  });
});

test('an edit tells what has become of items and attachments, and keeps what the form cannot show', async () => {
  await logIn(company());
  const editor = new EditBaoJiaDan();
  const form = new FormState(editor.getForm(editor.getFormInitialData(quotation)));
  const {itemsValue, accessories = []} = form.read().context.formValues as OrderFormValues;
  const [first, , third] = itemsValue!.items!;
  form.change('itemsValue', {...itemsValue, items: [{makeTypeId: 5, amount: '2'}, first, third]});
  form.change('accessories', [accessories[0], new TLImageDataRemote('', 'files/c.jpg', 'c.jpg')]);
  const body = editor.getDocumentDataToSave(form.submit() as OrderFormValues);
  expect(body).toMatchObject({id: 7, billCode: 'BJ7', estId: 4, payModeId: 3, ntId: 2, favCost: 5});
  expect(body.items.map(({operType, id}) => [operType, id])).toEqual([
    ['EDIT', 1],
    ['EDIT', 3],
    ['NEW', undefined],
    ['DELETE', 2],
  ]);
  expect(body.accessories).toMatchObject([
    {operType: 'NEW', filePath: 'files/c.jpg'},
    {operType: 'DELETE', id: 1, fileName: 'b.jpg'},
  ]);
});

test('who sees no amounts of orders can price the items of a quotation all the same', async () => {
  await logIn(company());
  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: ''}], false);
  const editor = new EditBaoJiaDan();
  const form = editor.getForm(editor.getFormInitialData(quotation));
  renderScreen(<FormView form={form} onSubmitFormValues={() => {}} />, routes);
  expect(await screen.findByText('Total: 30')).toBeVisible();
  await press('button', 'Sign');
  expect(await screen.findByLabelText(/^Unit Price/)).toBeVisible();
});

test('a list begins with open quotations, and one can ask for all', async () => {
  await logIn(company(), 'sales');
  const list = new BaoJiaListWDBJD();
  const params = list.getListDefaultParams();
  expect(params).toMatchObject({eventType: 'MY_QUOT_BILL', createrId: expect.any(Number), stat: 'QUOT'});
  const [, status] = list.getQuickFilterConfig()!.getDropDownMenuConfig();
  expect(mergeParams(params, status!.data[0]!.value)).not.toHaveProperty('stat', 'QUOT');
});

const cards = (name: RegExp) => screen.findAllByRole('button', {name});

const getCustomers = async () => {
  const {rows} = await createHTTPTask<{rows: {id: number; customerName: string}[]}>(
    ServerEndpoints.KeHuList,
    {estType: 'CLIENT', status: 'Y', pageSize: 2},
  ).promise;
  return rows.map(({id, customerName}) => getCustomerWithCustomerListSelect('CLIENT', id, customerName)!);
};

test.each([
  ['who writes it', undefined, expect.any(Number)],
  ['nobody, where the company wants that', 'NONE', undefined],
] as const)('a new quotation is looked after by %s', async (_, busiMng, managerId) => {
  await logIn(company(), 'sales');
  const [customer] = await getCustomers();
  SystemConfigService.data = {busiMng};
  const values = await new CreateBaoJiaDan({customer}).getInitialFormValues();
  expect(values).toMatchObject({managerId, customer, itemsValue: {innerBusi: 'N', estId: customer!.id}});
});

test('a customer who loads slowly does not get into the form of the next one', async () => {
  await logIn(company(), 'sales');
  const answer = company().hold({path: `${ServerEndpoints.KeHuDetail}/*`, times: 1});
  renderScreen(<CreateBaoJiaDanScreen route={{params: undefined}} />, routes);
  await userEvent.press((await cards(/^KH/))[0]!);
  await press('tab', 'Select Customer');
  const [, next] = await cards(/^KH/);
  const name = (next!.props.accessibilityLabel as string).split(' ')[1];
  await userEvent.press(next!);
  const isShown = async () => expect(await screen.findByLabelText(`Customer ${name}`)).toBeVisible();
  await isShown();
  answer();
  await act(() => new Promise((wait) => setTimeout(wait, 200)));
  await isShown();
});

async function openQuotation() {
  await logIn(company());
  renderScreen(<DocumentListContainer documentList={new BaoJiaList()} />, routes);
  await userEvent.press((await cards(/^BJ/))[0]!);
}

/** In the detail of the quotation in front. */
const showsStatus = async (status: string) =>
  expect((await screen.findAllByText(status)).at(-1)).toBeVisible();

const lostOrder = {path: ORDER, isCarriedOut: true, drop: true};
const noList = {path: ServerEndpoints.yeWuDanList, drop: true, times: 1};

test.each([
  ['closes the quotation', undefined, []],
  ['closes it also without an answer', lostOrder, []],
  ['is not sent again when it can be found at last', {...lostOrder, next: noList}, ['OK', 'Save']],
])('an order that is made of a quotation %s', async (_, fault, presses) => {
  await openQuotation();
  await press('button', 'Close Deal');
  await screen.findByText(/^Order Details/);
  if (fault) company().addFault(fault);
  for (const name of ['Save', ...presses]) await press('button', name);
  await showsStatus('Deal Closed');
  const [order, ...more] = company().requests(ORDER);
  expect(more).toEqual([]);
  expect(order!.body).toMatchObject({quotId: expect.any(Number), eventType: 'QUOT', billType: 'N'});
  const {items} = order!.body as {items: {id?: number; operType: string}[]};
  expect(new Set(items.map(({id, operType}) => `${operType} ${id}`))).toEqual(new Set(['NEW undefined']));
});

test('a quotation that a colleague has closed meanwhile makes no second order', async () => {
  await openQuotation();
  await screen.findByRole('button', {name: 'Close Deal'});
  const [shown] = company()
    .requests()
    .filter(({path}) => path.startsWith('/v1/api/quotation/bill/detail/'));
  const quotId = Number(shown!.path.split('/').at(-1));
  await createHTTPTask(ORDER, {quotId, items: []}).promise;
  await press('button', 'Close Deal');
  expect(await screen.findByText('This quotation is not open any more')).toBeVisible();
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();
});

test('nor does one whose order is still being saved when the user has gone back and begins again', async () => {
  await logIn(company());
  const {rows} = await createHTTPTask<{rows: Quotation[]}>(ServerEndpoints.baoJiaList, {stat: 'QUOT'})
    .promise;
  const target = {...rows[0]!, documentKey: 'BJ'};
  const begin = () =>
    renderScreen(
      <CreateDocumentScreenView creater={new CreateYeWuDanBJCJ(target)} onRequestClose={() => {}} />,
      routes,
    );
  begin();
  await screen.findByText(/^Order Details/);
  const answer = company().hold({path: ORDER});
  await press('button', 'Save');
  await waitFor(() => expect(company().requests(ORDER)).toHaveLength(1));
  screen.unmount();
  const newest = () => company().requests(ServerEndpoints.yeWuDanList).length;
  const before = newest();
  begin();
  await waitFor(() => expect(newest()).toBeGreaterThan(before));
  answer();
  expect(await screen.findByText('This quotation is not open any more')).toBeVisible();
});

test.each([
  ['for the first reason', undefined, {ltId: 1, ltName: 'Price Too High'}],
  ['without a reason, where the server tells none', {path: ServerEndpoints.lostTypeList, status: 500}, {}],
])('a quotation is lost %s', async (_, fault, reason) => {
  await openQuotation();
  if (fault) company().addFault(fault);
  await press('button', 'Mark Lost');
  await press('button', 'Submit');
  await showsStatus('Lost');
  expect(company().requests(LOSE)[0]!.body).toEqual({
    sysCode: expect.anything(),
    userId: expect.anything(),
    tallySetIds: expect.anything(),
    id: expect.any(Number),
    timestamp: expect.any(Number),
    lostDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    ...reason,
  });
});
