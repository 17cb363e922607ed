import {screen, waitFor} from '@testing-library/react-native';
import {yeWu} from '../../../tests/sampleDocuments';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press} from '../../../tests/renderScreen';
import {scanCode} from '../../../tests/scanCode';
import {SaoMaShouKuanModule} from './SaoMaShouKuanModule';

const SAVE = ServerEndpoints.saveOrUpdateShouKuan;
const company = sampleCompany();

/** Scans an examined order on which something is owed, or nothing. */
async function scanOrder(isOwed: boolean) {
  await logIn(company());
  const orders = yeWu.rows(company().company);
  const order = orders.find(({examined, debtCost}) => examined === 'Y' && Number(debtCost) > 0 === isOwed)!;
  return {order, goOn: scanCode(SaoMaShouKuanModule, String(order.billCode))};
}

test('the money of a scanned order is received, then the scanner goes on', async () => {
  const {order, goOn} = await scanOrder(true);
  await press('button', 'Save');
  expect(await screen.findByText('Payment received')).toBeVisible();
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  const looks = company()
    .requests()
    .filter(({path}) => path.startsWith(ServerEndpoints.YeWuDanDetail));
  expect(looks.map(({query}) => query)).toEqual([{billCode: order.billCode}]);
  expect(company().requests(SAVE)).toHaveLength(1);
});

test('the scanner goes on after an order on which nothing is owed', async () => {
  const {goOn} = await scanOrder(false);
  expect(await screen.findByText('Nothing is owed on this document')).toBeVisible();
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();
  await press('button', 'OK');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
});

test('an order that is scanned again while its money is still being booked does not take it twice', async () => {
  const {order} = await scanOrder(true);
  const answer = company().hold({path: SAVE});
  await press('button', 'Save');
  await waitFor(() => expect(company().requests(SAVE)).toHaveLength(1));
  screen.unmount();
  scanCode(SaoMaShouKuanModule, String(order.billCode));
  setTimeout(answer, 300); // a look at the order would come before it
  expect(await screen.findByText('Nothing is owed on this document')).toBeVisible();
});
