import {useNavigation} from '@react-navigation/native';
import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Button, RefreshControl} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationDocumentOperationSuccess} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import type {PickerValue} from '@/core/util/PickerValue';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';
import {Picker} from '@/forms/pickers/Picker';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {createDocumentCard} from '../cards/createCard';
import {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import {DocumentList} from '../lists/DocumentList';
import {MultipleSelectionOperation} from '../operations/MultipleSelectionOperation';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {CreateNumberedDocument} from './CreateNumberedDocument';
import {creationFromDocument} from './creationFromDocument';
import {fillForm, pickDocuments, pickValue} from './creationSteps';
import {creationWizard} from './creationWizard';

const CODE_RULE = `${ServerEndpoints.codeRule}/IN_BILL`;
const {saveOrUpdateRuKuDan: SAVE, yeWuDanList: LIST, YeWuDanDetail: DETAIL} = ServerEndpoints;

type Order = {id: number; billCode: string; items?: object[]};
type StockIn = {remark?: string; kind?: string; items?: object[]};

class KindPicker extends Picker {
  name = 'KindPicker';
  async getValues() {
    const data: PickerValue[] = [
      {label: 'Bought', value: 'B'},
      {label: 'Returned', value: 'R'},
    ];
    return {data, hasNextPage: false};
  }
}

const OrderCard = createDocumentCard<Order>(({billCode}) => ({code: billCode}));

class OrderList extends DocumentList<Order> {
  documentName = 'Order';
  card = OrderCard;
  override endPoint = LIST;

  constructor(operations: DocumentOperation<Order>[] = []) {
    super('orders');
    this.operations = () => operations;
  }
}

class OrderDetail extends DocumentDetail<Order> {
  override endPoint = DETAIL;
  getSections() {
    return [];
  }
}

class RemarkForm extends Form<StockIn> {
  getFields() {
    return [new FormFieldTextInput({fieldName: 'remark', title: 'Remark', required: true})];
  }
}

class CreateStockIn extends CreateNumberedDocument<StockIn> {
  documentName = 'Stock-in';
  codeRuleKey = 'IN_BILL' as const;
  tallySetId?: number;
  form = {
    endPoint: SAVE,
    getForm: (values?: StockIn) => new RemarkForm(values),
    toSaveBody: ({remark}: StockIn) => ({remark, items: [], tallySetId: this.tallySetId}),
  };
  async getDefaultValues() {
    return {};
  }
}

const company = sampleCompany();
const saved = () =>
  company()
    .requests(SAVE)
    .map(({body}) => (body as StockIn).remark);
const isAt = (name: string) => screen.findByRole('tab', {name, selected: true});

/** Opens the screen from another one, as an operation does. */
async function open<Params>(Screen: (props: {route: {params: Params}}) => ReactNode, params: Params) {
  await logIn(company());
  const Home = () => {
    const navigation = useNavigation();
    return <Button title="Open" onPress={() => navigation.navigate('Make' as never)} />;
  };
  renderScreen(<Home />, [{name: 'Make', getComponent: () => () => <Screen route={{params}} />}]);
  await press('button', 'Open');
}

test('an answer can decide on the steps that follow; the form starts with all answers', async () => {
  const Screen = creationWizard(() => {
    const creater = new CreateStockIn();
    const orders = pickDocuments(
      (key) => new OrderList([new MultipleSelectionOperation(key)]),
      (picked) => creater.fill({remark: `${creater.initialFormValues.kind} ${picked.length}`}),
    );
    const reason = fillForm(
      () => new RemarkForm(),
      (values) => creater.fill(values),
    );
    const kind = pickValue(
      () => new KindPicker(),
      ({value}) => {
        creater.fill({kind: String(value)});
        return value === 'B' ? 'orders' : 'reason';
      },
    );
    return {
      title: 'New',
      creater,
      labels: (name: 'kind' | 'orders' | 'reason' | 'check') => `The ${name}`,
      steps: (form) => ({
        kind: {hidesBar: true, view: kind},
        ...(creater.initialFormValues.kind === 'B' ? {orders} : {reason}),
        check: form,
      }),
    };
  });
  await open(Screen, undefined);
  await press('checkbox', 'Returned');
  await isAt('The reason');
  await press('tab', 'The kind');
  expect(screen.getByRole('tab', {name: 'The reason'})).toBeEnabled();
  await press('checkbox', 'Bought');
  await isAt('The orders');
  expect(screen.queryByRole('tab', {name: 'The reason'})).toBeNull();
  await press('checkbox', 'YW');
  await press('button', 'Confirm');
  await isAt('The check');
  await press('button', 'Save');
  await waitFor(() => expect(saved()).toEqual(['B 1']));
});

test('a way back keeps what was typed in the form until the user gives another answer', async () => {
  const Screen = creationWizard(() => {
    const creater = new CreateStockIn();
    const kind = pickValue(
      () => new KindPicker(),
      ({value}) => creater.fill({kind: String(value)}),
    );
    const labels = (name: 'kind' | 'check') => `The ${name}`;
    return {
      title: 'New',
      creater,
      labels,
      steps: (form) => ({kind: {hidesBar: true, view: kind}, check: form}),
    };
  });
  await open(Screen, undefined);
  await press('checkbox', 'Bought');
  await userEvent.type(await screen.findByLabelText(/^Remark/), 'Typed');
  const isTyped = () => expect(screen.getByLabelText(/^Remark/)).toHaveDisplayValue('Typed');

  await press('tab', 'The kind');
  expect(screen.queryByLabelText(/^Remark/)).toBeNull();
  await press('tab', 'The check');
  isTyped();

  await press('tab', 'The kind');
  await press('checkbox', 'Bought');
  await isAt('The check');
  isTyped();

  await press('tab', 'The kind');
  await press('checkbox', 'Returned');
  expect(await screen.findByLabelText(/^Remark/)).toHaveDisplayValue('');
  expect(company().requests(CODE_RULE)).toHaveLength(2);
});

/** Its documents have a tally set, so that their list shows them. */
class CreateListedStockIn extends CreateStockIn {
  override tallySetId = 1;
}

type FromOrderParams = {source?: DocumentRecord<Order>; creater?: CreateStockIn};

/** Makes a stock-in from an order, whose number becomes the remark. */
const FromOrder = creationFromDocument(({source, creater}: FromOrderParams) => ({
  title: 'New',
  labels: {source: 'Order', form: 'Check'},
  creater: creater ?? new CreateStockIn(),
  source,
  getList: () => new OrderList(),
  detail: new OrderDetail(),
  toValues: ({billCode, items}) => ({remark: billCode, items}),
  nothingLeft: ({billCode}) => `${billCode} is done`,
}));

/** The first two of the list, as an operation hands them over. */
async function findOrders() {
  await logIn(company());
  const {rows} = await createHTTPTask<{rows: Order[]}>(LIST, {pageSize: 2}).promise;
  return rows.map((order) => ({...order, documentKey: `${order.id}_YWGL`}));
}

/** Presses its card, not the button in it that copies the number. */
async function choose(order?: Order) {
  const [card] = await screen.findAllByRole('button', {name: order?.billCode});
  if (card) await userEvent.press(card);
}

test.each([
  ['is taken at once, and shown anew at the end', {delayMs: 0}, 'Open'],
  ['is also shown anew when the answer was lost', {isCarriedOut: true, drop: true}, 'OK'],
])('an order from which the user comes %s', async (_, fault, next) => {
  const [source] = await findOrders();
  const announced = jest.fn();
  NotificationService.addListener('notification', announced);
  await open(FromOrder, {source});
  await isAt('Check');
  company().addFault({path: SAVE, ...fault});
  await press('button', 'Save');
  expect(await screen.findByRole('button', {name: next})).toBeVisible();
  expect(saved()).toEqual([source?.billCode]);
  const updated = expect.objectContaining({id: source?.id, documentKey: source?.documentKey});
  await waitFor(() =>
    expect(announced).toHaveBeenCalledWith(new NotificationDocumentOperationSuccess('update', updated)),
  );
});

test('it comes too late once the user has chosen another one, which is then shown anew', async () => {
  const [source, other] = await findOrders();
  const answer = company().hold({path: `${DETAIL}/${source?.id}`, times: 1});
  await open(FromOrder, {source});
  await choose(other);
  await isAt('Check');
  answer();
  await act(() => new Promise((wait) => setTimeout(wait, 200)));
  expect(screen.getByLabelText('Remark')).toHaveDisplayValue(`${other?.billCode}`);
  const announced = jest.fn();
  NotificationService.addListener('notification', announced);
  await press('button', 'Save');
  const updated = expect.objectContaining({id: other?.id, documentKey: other?.documentKey});
  await waitFor(() =>
    expect(announced).toHaveBeenCalledWith(new NotificationDocumentOperationSuccess('update', updated)),
  );
});

test('an order that loads after the user has gone on without it changes nothing', async () => {
  const [first, second] = await findOrders();
  await open(FromOrder, {});
  await choose(first);
  await isAt('Check');
  await press('tab', 'Order');
  const answer = company().hold({path: `${DETAIL}/${second?.id}`, times: 1});
  await choose(second);
  await press('tab', 'Check');
  answer();
  await act(() => new Promise((wait) => setTimeout(wait, 200)));
  await press('tab', 'Order');
  await press('tab', 'Check');
  expect(screen.getByLabelText('Remark')).toHaveDisplayValue(`${first?.billCode}`);
});

test('who makes one of another order after a lost answer hears that the first one was saved', async () => {
  const [source, other] = await findOrders();
  await open(FromOrder, {source, creater: new CreateListedStockIn()});
  await isAt('Check');
  const noList = {path: SAVE.replace('saveOrUpdate', 'list/page'), drop: true, times: 1};
  company().addFault({path: SAVE, isCarriedOut: true, drop: true, times: 1, next: noList});
  for (const name of ['Save', 'OK']) await press('button', name);
  await press('tab', 'Order');
  await choose(other);
  expect(await screen.findByText(/^What you sent before was saved/)).toBeVisible();
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await press('button', 'Save');
  await waitFor(() => expect(saved()).toEqual([source?.billCode, other?.billCode]));
});

test('who makes one of another order after a refusal begins anew, whatever they have made elsewhere', async () => {
  const [source, other] = await findOrders();
  await open(FromOrder, {source, creater: new CreateListedStockIn()});
  await isAt('Check');
  company().addFault({path: SAVE, envelope: {code: 500, msg: 'The period is closed'}, times: 1});
  for (const name of ['Save', 'OK']) await press('button', name);
  await createHTTPTask(SAVE, {items: [], tallySetId: 1}).promise; // in the browser, say
  await press('tab', 'Order');
  await choose(other);
  await press('button', 'Save');
  await waitFor(() => expect(saved()).toEqual([source?.billCode, undefined, other?.billCode]));
});

test('an order of which nothing is left is refused, and the user can choose another one', async () => {
  const [done, other] = await findOrders();
  const data = {...done, items: []};
  company().addFault({path: `${DETAIL}/${done?.id}`, envelope: {code: 200, data}});
  await open(FromOrder, {source: done});
  expect(await screen.findByText(`${done?.billCode} is done`)).toBeVisible();
  await press('button', 'OK');
  await choose(other);
  await isAt('Check');
});
