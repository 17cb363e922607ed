import {useNavigation} from '@react-navigation/native';
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Button} from 'react-native';
import {defineRoutes, type AppNavigation} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationDocumentOperationSuccess, type Notification} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {ToastService} from '@/ui/toasts/ToastService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {DocumentDetail} from '../details/DocumentDetail';
import {useChangeDocument} from './useChangeDocument';

const {saveOrUpdateRuKuDan: SAVE, RuKuDanDetail: DETAIL} = ServerEndpoints;
const EXAMINE = '/v1/api/in/bill/to/examine';
const company = sampleCompany();

type StockIn = {id: number; examined?: string};
let stockIn: StockIn & {documentKey: string};

class StockInDetail extends DocumentDetail<StockIn> {
  override endPoint = DETAIL;
  getSections() {
    return [];
  }
}

function List() {
  const navigation = useNavigation<AppNavigation>();
  return <Button title="Open" onPress={() => navigation.navigate('Examine' as never)} />;
}

function Examine() {
  const {overlay, changeDocument} = useChangeDocument();
  const examine = () =>
    changeDocument({
      target: stockIn,
      type: 'update',
      send: () => createHTTPTask(EXAMINE, {billId: stockIn.id, eventType: 'EXAM'}, 'get'),
      changes: {examined: 'Y'},
      detail: new StockInDetail(),
      loading: 'Examining',
      success: 'Examined',
      fail: 'Not examined',
    });
  return (
    <>
      <Button title="Examine" onPress={examine} />
      <TLLoadingModal controller={overlay} />
    </>
  );
}

const announced: unknown[] = [];
const listen = (notification: Notification) => {
  if (notification instanceof NotificationDocumentOperationSuccess)
    announced.push(notification.updatedDocument);
};
beforeAll(() => NotificationService.addListener('notification', listen));
afterAll(() => NotificationService.removeListener('notification', listen));

beforeEach(async () => {
  announced.splice(0);
  await logIn(company());
  const {id} = await createHTTPTask<StockIn>(SAVE, {items: []}).promise;
  stockIn = {id, examined: 'N', documentKey: 'from the list'};
  renderScreen(<List />, defineRoutes<{Examine: undefined}>({Examine: () => Examine}));
  await press('button', 'Open');
});

const isBack = async () => expect(await screen.findByRole('button', {name: 'Open'})).toBeVisible();
/** Read again: the number is known to the server alone. */
const examined = () => expect.objectContaining({...stockIn, examined: 'Y', billCode: expect.any(String)});

test.each([
  ['a gateway gave up waiting', {status: 504}],
  ['the answer broke off', {drop: true}],
])('what the server has done counts, though %s', async (_, fault) => {
  company().addFault({path: EXAMINE, isCarriedOut: true, ...fault});
  await press('button', 'Examine');
  await isBack();
  expect(announced).toEqual([examined()]);
});

test('what has not come through can be tried again; a refusal because it came through late is a success', async () => {
  company().addFault({path: EXAMINE, status: 504, times: 1});
  await press('button', 'Examine');
  expect(await screen.findByText(/no change so far/)).toBeVisible();
  await press('button', 'OK');
  await createHTTPTask(EXAMINE, {billId: stockIn.id, eventType: 'EXAM'}, 'get').promise; // only now
  await press('button', 'Examine');
  await isBack();
  expect(announced).toEqual([examined()]);
});

test.each([
  ['the line is down', {drop: true}],
  ['a gateway lets nothing through', {status: 429, body: '<html>'}],
])('while %s for the document, too, nobody knows, and nothing is sent a second time', async (_, fault) => {
  company().addFault({path: EXAMINE, isCarriedOut: true, drop: true, times: 1});
  company().addFault({path: `${DETAIL}/*`, ...fault, times: 2});
  for (const _try of [1, 2]) {
    await press('button', 'Examine');
    expect(await screen.findByText(/may have done it[^]*nothing is done twice/)).toBeVisible();
    expect(screen.getByText('No Answer')).toBeVisible(); // not "Not examined"
    await press('button', 'OK');
  }
  expect(announced).toEqual([]);
  await press('button', 'Examine');
  await isBack();
  expect(announced).toEqual([examined()]);
  expect(company().requests(EXAMINE)).toHaveLength(1);
});

test('who has left while it was sent is told, and so are those who show the document', async () => {
  const answer = company().hold({path: EXAMINE});
  await press('button', 'Examine');
  fireEvent(screen.getByText('Examining'), 'requestClose'); // the back key uncovers the screen
  screen.unmount();
  answer();
  await waitFor(() => expect(announced).toEqual([examined()]));
  expect(ToastService.current.toasts).toMatchObject([{message: 'Examined', type: 'success'}]);
});
