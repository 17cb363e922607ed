import {render, screen, waitFor} from '@testing-library/react-native';
import {StrictMode} from 'react';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
  type Notification,
} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {leaveLogin} from '@/core/state/logout';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press} from '../../../tests/renderScreen';
import {stopClock} from '../../../tests/stopClock';
import {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {RequestParams} from '../lists/DocumentList';
import {DocumentOperationSendRequest} from './DocumentOperationSendRequest';

type Order = {id: number; urge?: string};

const PATH = '/v1/api/business/bill/urgent/';

class Urge extends DocumentOperationSendRequest<Order> {
  name = 'Urge';
  type = 'update' as const;

  constructor(override readonly alert?: string) {
    super();
  }
  isValid({urge}: Order) {
    return urge !== 'Y';
  }
  getRequestParams({id}: Order): RequestParams | undefined {
    return {endPoint: `${PATH}${id}`, params: {flag: 'Y'}, method: 'put'};
  }
  getUpdatedDocument(order: DocumentRecord<Order>) {
    return {...order, urge: 'Y'};
  }
}

class UrgeAndRead extends Urge {
  override getUpdatedDocument(): never {
    throw new Error('No connection');
  }
}

class Unfinished extends Urge {
  override getRequestParams() {
    return undefined;
  }
}

const company = sampleCompany();
beforeEach(() => logIn(company()));
const sent = () =>
  company()
    .requests()
    .flatMap(({path}) => (path.startsWith(PATH) ? Number(path.slice(PATH.length)) : []));

const order = (id: number, urge?: string) => ({id, urge, documentKey: `${id}`});
const [one, two, three, urgent] = [order(1), order(2), order(3), order(4, 'Y')];
/** The server doesn't know it. */
const lost = order(999_999);
const done = (target: Order) => ({...target, urge: 'Y'});

/** Shows the view as lists do after a press, and gives what is announced. */
function run(operation: Urge, targets: DocumentRecord<Order>[], documentDetail?: DocumentDetail<Order>) {
  const heard: Notification[] = [];
  const listener = (notification: Notification) => heard.push(notification);
  NotificationService.addListener('notification', listener);
  const View = operation.getDocumentOperationView();
  const close = jest.fn(() => NotificationService.removeListener('notification', listener));
  render(
    <StrictMode>
      <View {...{operation, targets, documentDetail}} documentName="Order" onRequestClose={close} />
    </StrictMode>,
  );
  return async () => {
    await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
    return heard;
  };
}

const announced = (successes: object[], failures: object[]) => [
  ...successes.map((updated) => new NotificationDocumentOperationSuccess('update', updated as typeof one)),
  new NotificationDocumentOperationFinish('update', successes as (typeof one)[], failures as (typeof one)[]),
];

test.each<[string, Urge, (typeof one)[], string[], {sends: number[]; done?: object[]; failed?: object[]}]>([
  ['nothing selected', new Urge(), [], ['Please select Order'], {sends: []}],
  ['one that is not valid', new Urge(), [urgent], ['This Order does not allow Urge'], {sends: []}],
  ['one valid of two: no question', new Urge(), [urgent, one], [], {sends: [1], done: [done(one)]}],
  ['a warning', new Urge('Really?'), [one], ['Really?'], {sends: [1], done: [done(one)]}],
  [
    'a warning about several',
    new Urge('Really?'),
    [one, urgent, two],
    ['Among the 3 Order you selected, 2 can be processed for Urge.\nReally?'],
    {sends: [1, 2], done: [done(one), done(two)]},
  ],
  [
    'the second of three refused',
    new Urge(),
    [one, lost, two],
    ['Urge 3 Order?', 'Urge Failed for 1 Order'],
    {sends: [1, lost.id, 2], done: [done(one), done(two)], failed: [lost]},
  ],
  [
    'one refused',
    new Urge(),
    [lost],
    ['The document does not exist or has been cancelled'],
    {sends: [lost.id], failed: [lost]},
  ],
  ['no request', new Unfinished(), [one], ['Not available yet!'], {sends: [], failed: [one]}],
  ['accepted, then not readable', new UrgeAndRead(), [one], [], {sends: [1], done: [one]}],
])('%s', async (_, operation, targets, messages, {sends, done: successes = [], failed = []}) => {
  const finish = run(operation, targets);
  for (const message of messages) {
    expect(await screen.findByText(message)).toBeVisible();
    await press('button', 'OK');
  }
  expect(await finish()).toEqual(announced(successes, failed));
  expect(sent()).toEqual(sends);
});

test('without an answer nobody knows whether it is done', async () => {
  company().addFault({path: `${PATH}1`, drop: true});
  const finish = run(new Urge(), [one]);
  expect(await screen.findByText(/^No connection[^]*may have done it/)).toBeVisible();
  expect(screen.getByText('No Answer')).toBeVisible();
  await press('button', 'OK');
  expect(await finish()).toEqual(announced([], [one]));
});

class OrderDetail extends DocumentDetail<Order> {
  override endPoint = ServerEndpoints.YeWuDanDetail;
  getSections() {
    return [];
  }
}

test('without an answer the document tells, where it can be read', async () => {
  const {id} = await createHTTPTask<Order>(ServerEndpoints.saveOrUpdateYeWu, {items: []}).promise;
  const path = `${PATH}${id}`;
  company().addFault({path, drop: true, times: 1});
  const finish = run(new Urge(), [order(id)], new OrderDetail());
  expect(await screen.findByText(/no change so far/)).toBeVisible();
  await press('button', 'OK');
  expect(await finish()).toEqual(announced([], [order(id)]));

  company().addFault({path, isCarriedOut: true, drop: true});
  const finishAgain = run(new Urge(), [order(id)], new OrderDetail());
  expect(await finishAgain()).toEqual(announced([done(order(id))], []));
});

test('of several documents, too, the user reads why some failed, and which answer is missing', async () => {
  company().addFault({path: `${PATH}1`, drop: true});
  const finish = run(new Urge(), [one, lost, two]);
  await press('button', 'OK');
  const message = /failed for 2 No connection.*may have done it.* The document does not exist/;
  expect(await screen.findByText(message)).toBeVisible();
  await press('button', 'OK');
  expect(await finish()).toEqual(announced([done(two)], [one, lost]));
});

test('a declined question sends nothing, and still ends the run', async () => {
  const finish = run(new Urge(), [one, two]);
  await press('button', 'Cancel');
  expect(await finish()).toEqual(announced([], []));
  expect(sent()).toEqual([]);
});

test('cancelling starts no further request; the one on its way counts as the server answers it', async () => {
  const announce = jest.spyOn(NotificationService, 'send');
  const finish = run(new Urge(), [one, two, three]);
  const [answerFirst, answerSecond] = [1, 2].map((id) => company().hold({path: `${PATH}${id}`}));
  const goOn = stopClock(); // a busy machine isn't too late either
  await press('button', 'OK');
  await press('button', 'Cancel'); // the second tap of a double tap
  goOn();
  answerFirst?.();
  await waitFor(() => expect(sent()).toEqual([1, 2]));
  expect(announce).not.toHaveBeenCalled(); // a list that gets shorter now would load a page from the wrong place
  await press('button', 'Cancel');
  answerSecond?.();
  expect(await screen.findByText('Completed Urge for 2 Order!')).toBeVisible();
  await press('button', 'OK');
  expect(await finish()).toEqual(announced([done(one), done(two)], []));
  expect(sent()).toEqual([1, 2]);
});

test.each<[string, () => unknown, boolean]>([
  ['somebody else has logged in', () => (leaveLogin(), logIn(company())), false],
  ['the login waits to be restored', () => (TLLoginStatusService.status = 'offline'), true],
])('nothing more is sent once %s', async (_, endLogin, isFirstDone) => {
  TLLoginStatusService.status = 'login';
  const answer = company().hold({path: `${PATH}1`});
  const finish = run(new Urge(), [one, two, three]);
  await press('button', 'OK');
  await waitFor(() => expect(sent()).toEqual([1]));
  await endLogin();
  answer();
  if (isFirstDone) await press('button', 'OK');
  await finish();
  expect(sent()).toEqual([1]);
});
