import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {Button, Platform} from 'react-native';
import {dayjs} from '@/core/dates/dayjs';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
  type Notification,
} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {orderRoutes} from '../routes';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import type {ExamineItem} from './ExamineOrderData';
import {ItemView} from './ItemView';

const EXAMINE = '/v1/api/business/bill/to/examine/sing';
const company = sampleCompany();

const announced: Notification[] = [];
const listen = (notification: Notification) => announced.push(notification);
beforeAll(() => NotificationService.addListener('notification', listen));
afterAll(() => NotificationService.removeListener('notification', listen));
beforeEach(() => void announced.splice(0));

function Start({target}: {target: DocumentRecord<BusinessOrder>}) {
  const navigation = useAppNavigation();
  return <Button title="Open" onPress={() => navigation.navigate('ExamineYeWuDan', {target})} />;
}

/** Places an order: two light boxes for the welders, and a brochure that no work centre has to do with. */
async function placeOrder() {
  await logIn(company());
  const box = {makeTypeName: 'Light box', priceType: 'AMOUNT', amount: 1, price: 10, wcId: 3};
  const items = [
    box,
    {...box, productName: 'large'},
    {...box, makeTypeName: 'Brochure', wcId: 0, wpList: null},
  ];
  const order = {customerId: 1, taxCost: 0, favCost: 0, innerBusi: 'N', items};
  const saved = createHTTPTask<{id: number; billCode: string}>(ServerEndpoints.saveOrUpdateYeWu, order);
  return {...(await saved.promise), examined: 'N' as const, documentKey: 'key'};
}

async function open(target: DocumentRecord<BusinessOrder>) {
  renderScreen(<Start target={target} />, [...orderRoutes, ...formRoutes]);
  await press('button', 'Open');
}

async function openNew() {
  const order = await placeOrder();
  await open(order);
  expect(await screen.findByText(/^Brochure/)).toBeVisible();
  return order;
}

const examineElsewhere = ({id: billId}: BusinessOrder) =>
  createHTTPTask('/v1/api/business/bill/to/examine', {billId}, 'get').promise;

const sent = () => company().requests(EXAMINE);

async function expectExamined() {
  expect(await screen.findByRole('button', {name: 'Open'})).toBeVisible();
  const updated = announced.filter((one) => one instanceof NotificationDocumentOperationSuccess);
  expect(updated).toMatchObject([{type: 'update', updatedDocument: {documentKey: 'key', examined: 'Y'}}]);
}

test('what is set for a work centre counts for all its items, also after a refusal', async () => {
  const {id} = await openNew();
  const [workCenter] = screen.getAllByRole('button', {name: 'Light Box Welding'}); // the items there name it, too
  await userEvent.press(workCenter!);
  fireEvent(await screen.findByRole('switch', {name: 'Frame Welding'}), 'valueChange', true);
  const times = screen.getAllByLabelText('Fit Lights').at(-1)!;
  await userEvent.clear(times);
  await userEvent.type(times, '\u202d2.5\u202c'); // as an iPhone copies it
  await press('button', 'Submit');

  company().addFault({path: EXAMINE, envelope: {code: 500, msg: 'The period is closed'}, times: 1});
  await press('button', 'Examine');
  expect(await screen.findByText('The period is closed')).toBeVisible();
  expect(announced).toEqual([]);
  await press('button', 'OK');
  await press('button', 'Examine');
  await expectExamined();
  const [one, other] = [id * 100 + 1, id * 100 + 2];
  const [first, second] = [1, 2].map((days) => dayjs().add(days, 'day').format('YYYY-MM-DD 18:00'));
  const body = {
    wcIdStr: `${one}:3;${other}:3`,
    procPriceStr: [one, other].map((item) => `${item}:5-0-MAKE-1-0.08-Y;6-15-MAKE-2.5-0-Y`).join('--'),
    compTimeStr: [one, other].map((item) => `${item}~5,${first};6,${second}`).join('--'),
  };
  expect(sent()).toMatchObject([{body}, {body}]);
});

test.each<[string, ExamineItem, string]>([
  [
    'a length, with its size and how many',
    {specification: '320cmx10cm', priceType: 'LENG_M', amount: 4, squareNum: 1280, unit: 'cm'},
    'Strip-320cmx10cmx4 1280cm,¥9',
  ],
  [
    'pieces',
    {specification: '320cmx10cm', priceType: 'AMOUNT', amount: 4, squareNum: 4, unit: '个'},
    'Strip-320cmx10cm 4个,¥9',
  ],
])('an item tells its quantity as the order does: %s', async (_, item, expected) => {
  await logIn(company());
  render(<ItemView item={{makeTypeName: 'Strip', cost: 9, ...item}} onPress={jest.fn()} />);
  expect(screen.getByText(/^Strip/)).toHaveTextContent(expected);
});

test('an accepted examination is sent once and never called a failure', async () => {
  const {id} = await openNew();
  company().addFault({path: `${ServerEndpoints.YeWuDanDetail}/${id}`, drop: true});
  const button = await screen.findByRole('button', {name: 'Examine'});
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(await screen.findByText(/^It is done, but/)).toBeVisible();
  await press('button', 'OK');
  await expectExamined();
  expect(sent()).toHaveLength(1);
});

test('when only the answer is lost, the order tells that it is examined', async () => {
  await examineElsewhere(await openNew());
  company().addFault({path: EXAMINE, drop: true});
  await press('button', 'Examine');
  await expectExamined();
});

test('without an answer and without an examination it has failed', async () => {
  const target = await openNew();
  company().addFault({path: EXAMINE, drop: true});
  await press('button', 'Examine');
  expect(await screen.findByText('Examination Failed')).toBeVisible();
  expect(announced).toEqual([new NotificationDocumentOperationFinish('update', [], [target])]);
});

test('an order of which a part did not load can be asked for again', async () => {
  jest.replaceProperty(Platform, 'OS', 'web'); // phones pull
  const order = await placeOrder();
  company().addFault({path: '/v1/api/business/bill/item/wp/list', drop: true, times: 1});
  await open(order);
  await press('button', 'Retry');
  expect(await screen.findByText(/^Brochure/)).toBeVisible();
});

test('an order that a colleague has examined meanwhile is not examined again', async () => {
  const order = await placeOrder();
  await examineElsewhere(order);
  await open(order);
  expect(await screen.findByText('This document has already been examined')).toBeVisible();
  expect(announced).toMatchObject([
    {type: 'update', updatedDocument: {documentKey: 'key', examined: 'Y'}},
    {},
  ]);
  await press('button', 'Examine');
  expect(sent()).toEqual([]);
});
