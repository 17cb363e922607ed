import {act, fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {AppState, Button, FlatList, Text} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {PageInFront} from '@/core/navigation/PageInFront';
import {announceDocument} from '@/core/notifications/announceDocument';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {yeWu} from '../../../tests/sampleDocuments';
import {stopClock} from '../../../tests/stopClock';
import {createDocumentCard} from '../cards/createCard';
import type {DocumentRecord} from '../DocumentRecord';
import {ListDays} from '../filters/ListDays';
import {DocumentOperation} from '../operations/DocumentOperation';
import {DocumentOperationSendRequest} from '../operations/DocumentOperationSendRequest';
import {MultipleSelectionOperation} from '../operations/MultipleSelectionOperation';
import {DocumentList} from './DocumentList';
import {DocumentListContainer} from './DocumentListContainer';

type Order = {id: number; billCode: string; customerName: string};

const drawCard = jest.fn(({billCode, customerName}: Order) => ({code: billCode, heading: customerName}));
const OrderCard = createDocumentCard<Order>(drawCard);

class OrderList extends DocumentList<Order> {
  documentName = 'Order';
  override card = OrderCard;
  override endPoint = PAGE;
  override summaryEndPoint = SUMS;
  override searchPlaceholder = 'Number';
  override operations = (): DocumentOperation<Order>[] => [new CountOperation()];
}

class CountOperation extends DocumentOperation<Order> {
  name = 'Count';
  type = 'none' as const;
  override allowBatch = true;
  isValid() {
    return true;
  }
  getDocumentOperationView() {
    return ({targets}: {targets: Order[]}) => <Text>{`${targets.length} counted`}</Text>;
  }
}

type OpenProps = {documentList?: OrderList; selectable?: boolean};

const PAGE = '/v1/api/business/bill/list/page';
const SUMS = '/v1/api/business/bill/list/stat';
const company = sampleCompany();
const asked = () => company().requests(PAGE).length;
const rows = () => screen.UNSAFE_getByType(FlatList).props.data as DocumentRecord<Order>[];
const toEnd = () => act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());

class PickingList extends OrderList {
  override operations = () => [new MultipleSelectionOperation<Order>(['picked'])];
}

async function open({documentList = new OrderList('YWGL'), ...props}: OpenProps = {}) {
  await logIn(company());
  renderScreen(<DocumentListContainer documentList={documentList} {...props} />);
  await screen.findByText('Order Count');
  await screen.findAllByRole(props.selectable ? 'checkbox' : 'button', {name: /^YW/});
}

test('asks once for the rows and once for the sums; a search without another text asks nothing', async () => {
  await open();
  const [first] = rows() as [DocumentRecord<Order>];
  await userEvent.type(screen.getByLabelText('Number'), `\u202d${first.billCode}\u202c`); // as an iPhone copies it
  await screen.findByText('1');
  expect(rows()).toHaveLength(1);
  await userEvent.type(screen.getByLabelText('Number'), '');
  expect(asked()).toBe(2);
});

class DatedList extends OrderList {
  override days = new ListDays({title: 'Date'});
}

test('a list that was open overnight asks for the new day in the morning', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open({documentList: new DatedList('DATED')});
  const tomorrow = DateUtils.dateFlagToTimeInterval('tomorrow').endDate!;
  jest.spyOn(DateUtils, 'getNowDate').mockReturnValue(tomorrow);
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await waitFor(() => expect(asked()).toBe(2));
  expect(company().requests(PAGE).at(-1)?.body).toMatchObject(
    DateUtils.dateFlagToTimeInterval('last_30_days', tomorrow),
  );
  screen.unmount();
  jest.restoreAllMocks();
});

test('a change of one document draws one card; a page on its way does not bring the old one back', async () => {
  await open();
  const [first, second] = rows() as [DocumentRecord<Order>, DocumentRecord<Order>];
  drawCard.mockClear();
  // The whole document may lack what only the row has.
  const renamed = {documentKey: first.documentKey, customerName: 'Renamed'};
  await act(async () => announceDocument('update', renamed));
  expect(screen.getByText('Renamed')).toBeVisible();
  expect(drawCard).toHaveBeenCalledTimes(1);

  const answer = company().hold({path: PAGE});
  await toEnd();
  await act(async () => announceDocument('delete', second));
  answer();
  await waitFor(() => expect(rows()).toHaveLength(18)); // the page began with one that was known
  expect(rows()[0]).toEqual({...first, customerName: 'Renamed'});
  expect(rows()).not.toContainEqual(expect.objectContaining({id: second.id}));
});

test('the sums are asked for again, once for all documents of the list that have changed together', async () => {
  await open();
  const [first, second] = rows() as [DocumentRecord<Order>, DocumentRecord<Order>];
  await act(async () => announceDocument('update', {documentKey: 'of another list'}));
  await act(async () => {
    announceDocument('update', first);
    announceDocument('delete', second);
  });
  await waitFor(() => expect(company().requests(SUMS)).toHaveLength(2));
  expect(asked()).toBe(1);
});

test('what a customer owes is asked for again once their orders, which lie behind it, have changed', async () => {
  class Debts extends OrderList {
    override clickHandler = {handleClick: jest.fn()};
  }
  await open({documentList: new Debts('DEBTS')});
  await act(async () => announceDocument('update', {documentKey: 'of another list'}));
  await waitFor(() => expect(company().requests(SUMS)).toHaveLength(2));
  expect(asked()).toBe(2);
  await act(async () => announceDocument('delete', rows()[0]!)); // what the list itself has done moves no row
  await waitFor(() => expect(company().requests(SUMS)).toHaveLength(3));
  expect(asked()).toBe(2);
});

test('a list beside others asks for all that it shows, and for the sums, once it shows again after a change there', async () => {
  await logIn(company());
  const documentList = new OrderList('YWGL');
  function SideBySide() {
    const [isInFront, setIsInFront] = useState(true);
    return (
      <>
        <PageInFront value={isInFront}>
          <DocumentListContainer documentList={documentList} />
        </PageInFront>
        <Button title="Change tab" onPress={() => setIsInFront(!isInFront)} />
      </>
    );
  }
  renderScreen(<SideBySide />);
  await screen.findAllByRole('button', {name: /^YW/});
  await toEnd();
  await waitFor(() => expect(rows()).toHaveLength(20));
  const changeTabs = async () => {
    await press('button', 'Change tab');
    await press('button', 'Change tab');
  };
  await changeTabs();
  await press('button', 'Change tab');
  await act(async () => announceDocument('update', {documentKey: 'of another list'}));
  expect(asked()).toBe(2);
  await press('button', 'Change tab');
  await waitFor(() => expect(asked()).toBe(4));
  await changeTabs();
  expect(asked()).toBe(4);
  expect(company().requests(SUMS)).toHaveLength(2);
});

test('documents for which something has failed are asked for again, and so are the sums', async () => {
  await open();
  const fail = (...documents: DocumentRecord[]) =>
    act(async () =>
      NotificationService.send(new NotificationDocumentOperationFinish('update', [], documents)),
    );
  await fail({documentKey: 'of another list'});
  await fail(...rows());
  await waitFor(() => expect(company().requests(SUMS)).toHaveLength(2));
  expect(asked()).toBe(2);
});

test('a document that could not be read again shows as the list tells it now, not as it was known', async () => {
  await open();
  const [first, ...others] = rows() as [DocumentRecord<Order>];
  const current = {...first, customerName: 'As it is now'};
  company().addFault({path: PAGE, envelope: {code: 200, data: {rows: [current, ...others]}}});
  await act(async () => announceDocument('update', first, true));
  expect(await screen.findByText('As it is now')).toBeVisible();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(rows()[0]).toMatchObject({customerName: 'As it is now'});
});

test('when the last row has left the list, the next page comes by itself', async () => {
  await open();
  await act(async () => rows().forEach((document) => announceDocument('delete', document)));
  await screen.findAllByRole('button', {name: /^YW/});
  expect(asked()).toBe(2);
});

test("what was done to documents may take them out of the server's list: none behind them is passed over", async () => {
  class ExaminedOrders extends OrderList {
    override defaultParams = {examined: 'Y'};
  }
  const documentList = new ExaminedOrders('YWGL');
  await open({documentList});
  const first = {data: rows(), places: 10, hasNextPage: true};
  const next = await documentList.getListData({examined: 'Y'}, {lastPage: first, allPages: [first]}).promise;
  for (const order of rows().slice(0, 3)) {
    yeWu.change(company().company, order.id, () => ({examined: 'N'}));
    await act(async () => announceDocument('update', order));
    await act(async () => announceDocument('update', order));
  }
  await toEnd();
  await waitFor(() => expect(rows()).toHaveLength(17)); // what was changed twice counts twice
  await toEnd();
  await waitFor(() => expect(rows().slice(10, 20)).toEqual(next.data));
});

test.each([
  ['nine changed once', 9, 1, [11, 21, 31]],
  ['ten changed twice', 10, 2, [20, 30]],
])(
  'those that have stayed in the list all the same do not come with each further page: %s',
  async (_, count, times, lengths) => {
    await open();
    const changed = Array.from({length: times}, () => rows().slice(0, count)).flat();
    await act(async () => changed.forEach((order) => announceDocument('update', order)));
    for (const length of lengths) {
      await toEnd();
      await waitFor(() => expect(rows()).toHaveLength(length));
    }
  },
);

test('scrolling goes on behind a page that new documents have pushed down', async () => {
  await open();
  const same = {path: PAGE, envelope: {code: 200, data: {rows: rows(), hasNextPage: true}}};
  company().addFault({...same, times: 1});
  await toEnd();
  await waitFor(() => expect(rows()).toHaveLength(20));
  company().addFault(same); // a server that can't page
  await toEnd();
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(asked()).toBeLessThan(7);
});

function KeptUpToDate({documentList}: {documentList: OrderList}) {
  const [count, setCount] = useState<number>();
  return (
    <>
      <DocumentListContainer documentList={documentList} updateCount={count} />
      <Button title="Update" onPress={() => setCount(1)} />
    </>
  );
}

async function openKeptUpToDate(documentList = new OrderList('YWGL')) {
  await logIn(company());
  renderScreen(<KeptUpToDate documentList={documentList} />);
  await screen.findAllByRole('button', {name: /^YW/});
}

const unexamineFirstPage = () =>
  act(async () => {
    for (const order of rows().slice(0, 10)) {
      yeWu.change(company().company, order.id, () => ({examined: 'N'}));
      announceDocument('update', order);
    }
  });

test.each([
  ['the list was brought up to date', () => press('button', 'Update')],
  ['another change took them out of the list', unexamineFirstPage],
])('changed documents came a second time, then %s: none behind them is passed over', async (_, goOn) => {
  class ExaminedOrders extends OrderList {
    override defaultParams = {examined: 'Y'};
  }
  const documentList = new ExaminedOrders('YWGL');
  await openKeptUpToDate(documentList);
  const before = {data: [], places: 20, hasNextPage: true};
  const {data} = await documentList.getListData({examined: 'Y'}, {lastPage: before, allPages: [before]})
    .promise;
  await act(async () => rows().forEach((order) => announceDocument('update', order)));
  await toEnd();
  await waitFor(() => expect(rows()).toHaveLength(20));
  await goOn();
  await toEnd();
  await waitFor(() => expect(rows().slice(20, 30)).toEqual(data));
});

test('who reaches the end while the list is brought up to date gets the next page after that', async () => {
  await openKeptUpToDate();
  const answer = company().hold({path: PAGE, times: 1});
  await press('button', 'Update');
  await toEnd();
  answer();
  await waitFor(() => expect(rows()).toHaveLength(20));
});

test('a list that is kept up to date asks for the page that the user sees, and for no other', async () => {
  await openKeptUpToDate();
  await toEnd();
  await waitFor(() => expect(rows()).toHaveLength(20));
  await toEnd();
  await waitFor(() => expect(rows()).toHaveLength(30));
  const before = rows();
  const offsets = () =>
    company()
      .requests(PAGE)
      .map(({body}) => (body as {offset: number}).offset);
  const see = (place: number) =>
    act(async () => {
      const viewableItems = [{item: rows()[place]}];
      screen.UNSAFE_getByType(FlatList).props.onViewableItemsChanged({viewableItems});
    });

  const [first, ...others] = before.slice(0, 10);
  const answer = {rows: [{...first, id: 999}, first, ...others.slice(0, 8)], hasNextPage: true};
  company().addFault({path: PAGE, envelope: {code: 200, data: answer}, times: 1});
  await press('button', 'Update');
  await waitFor(() => expect(rows()[0]).toMatchObject({id: 999}));
  expect(rows().slice(1)).toEqual(before); // the last one of the page has been pushed down
  await see(3);
  await see(12);
  await see(12);
  await waitFor(() => expect(offsets()).toEqual([0, 10, 20, 0, 10]));
});

test('a list in the place of another one begins without its rows, also where both have one identifier', async () => {
  await logIn(company());
  const lists = [new OrderList('PARTIES'), new OrderList('PARTIES')] as const;
  function Parties() {
    const [place, setPlace] = useState<0 | 1>(0);
    return (
      <>
        <DocumentListContainer key={place} documentList={lists[place]} />
        <Button title="Others" onPress={() => setPlace(1)} />
      </>
    );
  }
  renderScreen(<Parties />);
  await screen.findAllByRole('button', {name: /^YW/});
  const answer = company().hold({path: PAGE});
  await press('button', 'Others');
  expect(screen.queryAllByRole('button', {name: /^YW/})).toEqual([]);
  answer();
  expect(await screen.findAllByRole('button', {name: /^YW/})).not.toEqual([]);
});

test('a later page that fails says so below the rows, and comes with a press', async () => {
  await open();
  const known = {rows: rows(), hasNextPage: true};
  company().addFault({path: PAGE, envelope: {code: 200, data: known}, times: 1});
  company().addFault({path: PAGE, envelope: {code: 500, msg: 'Too busy'}});
  await toEnd();
  const retry = await screen.findByRole('button', {name: /Too busy/});
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.queryByRole('alert')).toBeNull();
  expect([rows().length, asked()]).toEqual([10, 3]);
  company().clearFaults();
  await userEvent.press(retry);
  await waitFor(() => expect(rows()).toHaveLength(20));
});

test('an operation runs over what is selected', async () => {
  await open({selectable: true});
  const [first, second] = rows() as [DocumentRecord<Order>, DocumentRecord<Order>];
  await press('checkbox', first.billCode);
  await press('checkbox', second.billCode);
  await press('checkbox', first.billCode);
  await press('button', 'Count');
  expect(await screen.findByText('1 counted')).toBeVisible();
  await press('button', 'Select All');
  await press('button', 'Count');
  expect(await screen.findByText('10 counted')).toBeVisible();
  await userEvent.longPress(screen.getByRole('checkbox', {name: new RegExp(first.billCode)}));
  expect(screen.queryAllByRole('checkbox', {checked: true})).toEqual([]);
});

test('an operation goes on when something else has ended', async () => {
  await open({selectable: true});
  const [first, second] = rows() as [DocumentRecord<Order>, DocumentRecord<Order>];
  await press('checkbox', first.billCode);
  await press('button', 'Count');
  await act(async () => announceDocument('update', second)); // a save that the user has not waited for
  expect(screen.getByText('1 counted')).toBeVisible();
});

test('what is done with a selection alone has no button on the cards', async () => {
  await open({documentList: new PickingList('PICK'), selectable: true});
  expect(screen.getByRole('button', {name: 'Confirm'})).toBeVisible();
  expect(screen.queryByRole('button', {name: 'More operations'})).toBeNull();
});

const URGENT = '/v1/api/business/bill/urgent';

class Urge extends DocumentOperationSendRequest<Order> {
  name = 'Urge';
  type = 'update' as const;
  override allowBatch = true;
  isValid() {
    return true;
  }
  getRequestParams({id}: Order) {
    return {endPoint: `${URGENT}/${id}`, params: {flag: 'Y'}, method: 'put' as const};
  }
  getUpdatedDocument(order: DocumentRecord<Order>) {
    return order;
  }
}

class UrgeList extends OrderList {
  override operations = () => [new Urge(true)];
}

test('after an operation only those for which it has failed stay ticked', async () => {
  class OrdersToUrge extends OrderList {
    override operations = () => [new Urge()];
  }
  await open({documentList: new OrdersToUrge('URGE'), selectable: true});
  const [first, second, third] = rows().map(({billCode}) => billCode) as [string, string, string];
  const ticked = () =>
    screen.queryAllByRole('checkbox', {checked: true}).map(({props}) => props.accessibilityLabel as string);
  const urge = async (...codes: string[]) => {
    for (const code of codes) await press('checkbox', code);
    await press('button', 'Urge');
    await press('button', 'OK');
  };
  company().addFault({path: `${URGENT}/${rows()[1]?.id}`, envelope: {code: 500, msg: 'Too busy'}});
  await urge(first, second);
  await press('button', 'OK');
  await waitFor(() => expect(ticked()).toEqual([expect.stringContaining(second)]));
  company().clearFaults();
  await urge(third);
  await waitFor(() => expect(ticked()).toEqual([]));
});

test('a press that comes just after the rows have moved does nothing: it was meant for another one', async () => {
  await open({documentList: new UrgeList('URGE')});
  const [first, second, ...others] = rows() as [DocumentRecord<Order>, DocumentRecord<Order>];
  const answer = {rows: [second, ...others], hasNextPage: true};
  company().addFault({path: PAGE, envelope: {code: 200, data: answer}});
  const goOn = stopClock(); // a busy machine isn't too late either
  await act(async () =>
    NotificationService.send(new NotificationDocumentOperationFinish('update', [], [first])),
  );
  await waitFor(() => expect(rows()[0]).toMatchObject({id: second.id}));
  const urge = () => fireEvent.press(screen.getAllByRole('button', {name: 'Urge'})[0]!);
  urge();
  await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  expect(company().requests(`${URGENT}/${second.id}`)).toEqual([]);
  goOn();
  urge();
  await waitFor(() => expect(company().requests(`${URGENT}/${second.id}`)).toHaveLength(1));
});

test('once the back key has uncovered the list, the next document need not wait for the first', async () => {
  await open({documentList: new UrgeList('URGE')});
  const pathOf = ({id}: Order) => `${URGENT}/${id}`;
  const paths = rows().slice(0, 2).map(pathOf);
  const answer = company().hold({path: `${URGENT}/*`});
  for (const place of [0, 1]) {
    const button = screen.getAllByRole('button', {name: 'Urge'})[place]!;
    fireEvent.press(button);
    fireEvent.press(button);
    fireEvent(await screen.findByText(/^Processing/), 'requestClose');
  }
  answer();
  expect(await screen.findByText('Urge Successful')).toBeVisible();
  await waitFor(() => expect(screen.queryByText('Urge Successful')).not.toBeOnTheScreen());
  expect(paths.map((path) => company().requests(path).length)).toEqual([1, 1]);
});
