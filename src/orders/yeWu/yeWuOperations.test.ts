import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import type {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import type {BusinessOrder} from './BusinessOrder';
import {YeWuDetail} from './YeWuDetail';
import {yeWuOperations} from './yeWuOperations';
import {
  UnexamineYeWuDanOperation,
  YeWuCloseOperation,
  YeWuJiaJiOperation,
  YeWuUncloseOperation,
  YeWuZanTingShengChanOperation,
} from './yeWuRequestOperations';

const company = sampleCompany();

const allow = (isAdmin: boolean, ...codes: string[]) =>
  OperationService.load(
    codes.map((code, id) => ({id, pid: 0, code, name: ''})),
    isAdmin,
  );

const offered = (order: Partial<BusinessOrder>) =>
  yeWuOperations()
    .filter(
      (operation) => operation.isHavePermission && operation.isValid({id: 1, billCode: 'YW1', ...order}),
    )
    .map(({name}) => name);

const making = {examined: 'Y', completed: 'N', closed: 'N', urge: 'N', stop: 'Y'} as const;
const due = {...making, delivered: 'P', setuped: 'N', debtCost: 0.01} as const;
const done = {...making, completed: 'Y', delivered: 'Y', setuped: 'E', collected: 'Y', debtCost: 0} as const;
const money = ['RECE_BILL_SEAR', 'FEE_BILL_SEAR', 'ADJU_BILL_SEAR'];

test.each<[string, string[] | 'administrator', Partial<BusinessOrder>, string[]]>([
  ['new', 'administrator', {examined: 'N', closed: 'N'}, ['Void', 'Examine', 'Edit']],
  ['in the making', 'administrator', making, ['Progress', 'Resume', 'Mark Urgent', 'Void', 'Unexamine']],
  ['finished and paid', 'administrator', done, ['Lock', 'Progress', 'Void', 'Unexamine']],
  ['locked', 'administrator', {...making, closed: 'Y'}, ['Unlock', 'Progress']],
  ['without flags', 'administrator', {examined: 'Y'}, ['Progress', 'Void']],
  ['due, for who delivers and installs', ['DELI_BILL', 'SETU_BILL'], due, ['Deliver', 'Install', 'Progress']],
  ['delivered, for the same', ['DELI_BILL', 'SETU_BILL'], done, ['Lock', 'Progress']],
  ['with a debt, for the accountant', money, due, ['Collect', 'Expense', 'Adjust', 'Progress']],
  ['paid, for the accountant', money, done, ['Lock', 'Expense', 'Adjust', 'Progress']],
  ['without a lock, for the accountant', money, {examined: 'Y'}, ['Expense', 'Progress']],
  ['in the making, for who may stop it', ['BUSI_STOP'], making, ['Progress', 'Resume']],
])('what can be done to an order %s', (_, rights, order, expected) => {
  if (rights === 'administrator') allow(true);
  else allow(false, ...rights);
  expect(offered(order)).toEqual(expected);
});

test('a code to pay with is for older servers, and for who may see the amount', () => {
  const server = jest.spyOn(LoginDataServiceUtils, 'getServerInfo');
  const isOffered = (beType: string, ...rights: string[]) => {
    server.mockReturnValue({beType} as ReturnType<typeof LoginDataServiceUtils.getServerInfo>);
    allow(false, ...rights);
    return offered(due).includes('Payment QR');
  };
  expect([isOffered('OLD'), isOffered('OLD', 'NO_BUSI_COST'), isOffered('NEW')]).toEqual([
    true,
    false,
    false,
  ]);
  server.mockRestore();
});

test.each<[string, () => DocumentOperationSendRequest<Partial<BusinessOrder>>]>([
  ['locking', () => new YeWuCloseOperation()],
  ['unlocking', () => new YeWuUncloseOperation()],
  ['marking as urgent', () => new YeWuJiaJiOperation('Y')],
  ['taking that back', () => new YeWuJiaJiOperation('N')],
  ['pausing', () => new YeWuZanTingShengChanOperation('Y')],
  ['resuming', () => new YeWuZanTingShengChanOperation('N')],
  ['unexamining', () => new UnexamineYeWuDanOperation()],
])('after %s, the app has the order as the server has it', async (_, create) => {
  await logIn(company());
  const {rows} = await createHTTPTask<{rows: BusinessOrder[]}>(ServerEndpoints.yeWuDanList, {}).promise;
  const operation = create();
  const order = rows.find((row) => operation.isValid(row));
  if (!order) throw new Error('The sample company has no such order');
  const updated = await operation.sendRequest({...order, documentKey: 'key'});
  const stored = await new YeWuDetail().getDocumentDetail({...order, ...updated});
  const state = ({closed, urge, stop, examined, examinerName}: Partial<BusinessOrder>) =>
    [closed, urge, stop, examined, examinerName].join();
  expect(state(updated)).toEqual(state(stored));
  expect(state(updated)).not.toEqual(state(order));
});
