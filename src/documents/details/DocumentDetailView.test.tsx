import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {FlatList, Pressable, RefreshControl, Text} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {announceDocument} from '@/core/notifications/announceDocument';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {createDocumentCard} from '../cards/createCard';
import type {DocumentRecord} from '../DocumentRecord';
import {DocumentList} from '../lists/DocumentList';
import {DocumentListContainer} from '../lists/DocumentListContainer';
import {DocumentPickerViewSingle} from '../lists/DocumentPickerViewSingle';
import {DocumentOperation, type DocumentOperationViewProps} from '../operations/DocumentOperation';
import {documentRoutes} from '../routes';
import {DocumentDetail} from './DocumentDetail';
import {GenericDetailItemUtils} from './GenericDetailItemUtils';

type Order = {id: number; billCode: string; description: string; examined: string; items?: object[]};

const BILL = '/v1/api/business/bill';

class OrderDetail extends DocumentDetail<Order> {
  override endPoint = `${BILL}/detail`;
  override getSections({description, items = []}: Order) {
    const {TitleDesc} = GenericDetailItemUtils;
    return [
      {data: [TitleDesc('Order', description), TitleDesc('Items', items.length ? 'whole' : undefined)]},
    ];
  }
}

class Examine extends DocumentOperation<Order> {
  override type = 'update' as const;

  constructor(
    readonly name: string,
    private readonly from: string,
  ) {
    super();
  }
  isValid({examined}: Order) {
    return examined === this.from;
  }
  getDocumentOperationView() {
    return ({targets, operation}: DocumentOperationViewProps<Order>) => (
      <Text>{`${operation.name}: ${targets.map(({billCode}) => billCode).join()}`}</Text>
    );
  }
}

class OrderList extends DocumentList<Order> {
  documentName = 'Order';
  override documentDetail = new OrderDetail();
  override card = createDocumentCard<Order>(({billCode}) => ({code: billCode}));
  override endPoint = `${BILL}/list/page`;
  override fixedParams = {examined: 'N'};
  override operations = () => [new Examine('Examine', 'N'), new Examine('Undo', 'Y')];
}

const company = sampleCompany();
const after = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));
const pull = () => act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
const isEnabled = (name: string) =>
  screen.getByRole('button', {name}).props.accessibilityState?.disabled !== true;

/** Presses the first order of the list and gives its row. */
async function pressFirst() {
  const [card] = await screen.findAllByRole('button', {name: /^YW/});
  const [row] = screen.UNSAFE_getByType(FlatList).props.data as [DocumentRecord<Order>];
  if (card) await userEvent.press(card);
  return row;
}

async function open() {
  await logIn(company());
  renderScreen(<DocumentListContainer documentList={new OrderList('YWGL')} />, documentRoutes);
  return pressFirst();
}

test('a press on a document opens it whole, with what can be done to it', async () => {
  const {billCode} = await open();
  expect(await screen.findByText('whole')).toBeVisible();
  expect(screen.getByText('Order Details')).toBeVisible();
  expect(screen.queryByRole('button', {name: 'Undo'})).toBeNull();
  await press('button', 'Examine');
  expect(screen.getByText(`Examine: ${billCode}`)).toBeVisible();
});

test('a change is shown at once, and an answer that was asked for before it does not undo it', async () => {
  const answer = company().hold({path: `${BILL}/detail/*`});
  const row = await open();
  const changed = {...row, description: 'Changed', examined: 'Y'};
  await act(async () => announceDocument('update', {...changed, documentKey: 'another'}));
  expect(screen.queryByText('Changed')).toBeNull();
  await act(async () => announceDocument('update', changed));
  answer();
  await after(200);
  expect(screen.getByText('Changed')).toBeVisible();
  expect(screen.getByRole('button', {name: 'Undo'})).toBeVisible();
  expect(screen.queryByRole('button', {name: 'Examine'})).toBeNull();
});

test('a change that could not be read again is asked for, and nothing can be done before it is there', async () => {
  const row = await open();
  await screen.findByText('whole');
  company().addFault({path: `${BILL}/detail/*`, drop: true, times: 1});
  await act(async () => announceDocument('update', row, true));
  expect(await screen.findByText(/^No connection/)).toBeVisible();
  expect(isEnabled('Examine')).toBe(false);
  await pull();
  expect(await screen.findByText('whole')).toBeVisible();
});

test('a deleted document closes, not the one that was opened over it', async () => {
  const params = {documentDetail: new OrderDetail(), operations: [], documentName: 'Order'};
  const below = {documentKey: 'below', id: 0, billCode: '', description: 'Below', examined: 'N'};
  const above = {...below, documentKey: 'above', description: 'Above'};
  function Opener() {
    const navigation = useAppNavigation();
    return (
      <Pressable
        role="button"
        onPress={() =>
          [below, above].forEach((document) => navigation.push('DocumentDetail', {...params, document}))
        }
      >
        <Text>Open both</Text>
      </Pressable>
    );
  }
  renderScreen(<Opener />, documentRoutes);
  await press('button', 'Open both');
  await screen.findByText('Above');
  await act(async () => announceDocument('delete', below));
  expect(screen.getByText('Above')).toBeVisible();
  expect(screen.queryByText('Below')).toBeNull();
});

test('only a deletion that has succeeded closes the document', async () => {
  const row = await open();
  await screen.findByText('whole');
  await act(async () =>
    NotificationService.send(new NotificationDocumentOperationFinish('delete', [], [row])),
  );
  expect(await screen.findByText('whole')).toBeVisible(); // read again
  await act(async () => announceDocument('delete', row));
  expect(screen.queryByText('whole')).toBeNull();
});

test('after a failed reload nothing can be done until the next one', async () => {
  await open();
  await screen.findByText('whole');
  company().addFault({path: `${BILL}/detail/*`, envelope: {code: 500, msg: 'Closed for today'}, times: 1});
  await pull();
  expect(await screen.findByText('Closed for today')).toBeVisible();
  expect([screen.queryByText('whole'), isEnabled('Examine')]).toEqual([null, false]);
  await pull();
  expect(await screen.findByText('whole')).toBeVisible();
  expect([screen.queryByText('Closed for today'), isEnabled('Examine')]).toEqual([null, true]);
});

test('a picker hands on the whole document, but not to a user who has left', async () => {
  await logIn(company());
  const answer = company().hold({path: `${BILL}/detail/*`});
  const onPicked = jest.fn();
  const picker = (
    <DocumentPickerViewSingle
      documentList={new OrderList('YWGL')}
      documentDetail={new OrderDetail()}
      onDocumentPicked={onPicked}
    />
  );
  renderScreen(picker);
  await pressFirst();
  screen.unmount();
  answer();
  await after(200);
  expect(onPicked).not.toHaveBeenCalled();

  renderScreen(picker);
  const {documentKey} = await pressFirst();
  await waitFor(() => expect(onPicked).toHaveBeenCalled());
  expect(onPicked.mock.calls).toEqual([[expect.objectContaining({documentKey, items: expect.any(Array)})]]);
});
