import {screen} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {NotificationDocumentOperationSuccess} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import type {Bill} from '@/documents/Bill';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {documentRoutes} from '@/documents/routes';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {ExamineFeiYongDanScreen} from '../feiYong/ExamineFeiYongDanScreen';
import {ExamineFuKuanDanScreen} from '../fuKuan/ExamineFuKuanDanScreen';
import {ExamineFeiYongDanOperation, ExamineFuKuanDanOperation} from './examineWithAccountOperations';

const company = sampleCompany();

const kinds = {
  payment: {path: '/v1/api/pay/bill', Screen: ExamineFuKuanDanScreen, Operation: ExamineFuKuanDanOperation},
  expense: {path: '/v1/api/fee/bill', Screen: ExamineFeiYongDanScreen, Operation: ExamineFeiYongDanOperation},
};

/** `meanwhile` happens between the look at the list and the press. */
async function open(kind: keyof typeof kinds, meanwhile?: (bill: Bill) => Promise<unknown>) {
  const {path, Screen, Operation} = kinds[kind];
  await logIn(company());
  const {rows} = await createHTTPTask<{rows: Bill[]}>(`${path}/list/page`, {examined: 'N', pageSize: 1})
    .promise;
  const target: DocumentRecord<Bill> = {...rows[0]!, documentKey: 'KEY'};
  await meanwhile?.(target);
  renderScreen(<Screen route={{params: {target, operation: new Operation()}}} />, [
    ...documentRoutes,
    ...formRoutes,
  ]);
  return {path, target};
}

test.each(['payment', 'expense'] as const)(
  'the examiner of a %s says which account has paid',
  async (kind) => {
    const {path, target} = await open(kind);
    await press('button', kind === 'payment' ? 'Bank Account' : 'Payment Account');
    await press('checkbox', 'HSBC'); // of another tally set
    await press('button', 'Examine');
    expect(await screen.findByText('Examination Successful')).toBeVisible();
    expect(
      company()
        .requests(`${path}/to/examine`)
        .map(({body}) => body),
    ).toEqual([
      expect.objectContaining({billId: target.id, eventType: 'EXAM', accountId: 3, accessories: []}),
    ]);
  },
);

test('a payment that is examined but can not be read again is not examined twice', async () => {
  const {path} = await open('payment');
  await screen.findByRole('button', {name: 'Examine'});
  company().addFault({path: `${path}/detail`, envelope: {code: 500, msg: 'Too busy'}});
  await press('button', 'Examine');
  expect(await screen.findByText('Examination Successful')).toBeVisible();
  await press('button', 'Examine'); // still there behind the message
  expect(company().requests(`${path}/to/examine`)).toHaveLength(1);
});

test.each(['payment', 'expense'] as const)(
  'a %s that a colleague has examined meanwhile is not examined again, and the list shows that',
  async (kind) => {
    const announced = jest.fn();
    NotificationService.addListener('notification', announced);
    const {path, target} = await open(
      kind,
      ({id: billId}) =>
        createHTTPTask(`${kinds[kind].path}/to/examine`, {billId, eventType: 'EXAM', accountId: 1}).promise,
    );
    expect(await screen.findByText('This document has already been examined')).toBeVisible();
    expect(screen.queryByRole('button', {name: 'Examine'})).toBeNull();
    expect(company().requests(`${path}/to/examine`)).toHaveLength(1);
    const examined = expect.objectContaining({documentKey: target.documentKey, examined: 'Y'});
    expect(announced).toHaveBeenCalledWith(new NotificationDocumentOperationSuccess('update', examined));
  },
);
