import {screen, waitFor} from '@testing-library/react-native';
import {yeWu} from '../../../tests/sampleDocuments';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press} from '../../../tests/renderScreen';
import {scanCode} from '../../../tests/scanCode';
import {SaoMaShouKuanModule} from './SaoMaShouKuanModule';

const company = sampleCompany();

test('the money of a scanned order is received, then the scanner goes on', async () => {
  await logIn(company());
  const orders = yeWu.rows(company().company);
  const order = orders.find(({examined, debtCost}) => examined === 'Y' && Number(debtCost) > 0)!;
  const goOn = scanCode(SaoMaShouKuanModule, String(order.billCode));
  await press('button', 'Save');
  expect(await screen.findByText('Payment received')).toBeVisible();
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  const [look] = company().requests(ServerEndpoints.YeWuDanDetail);
  expect(look?.query).toEqual({billCode: order.billCode});
  expect(company().requests(ServerEndpoints.saveOrUpdateShouKuan)).toHaveLength(1);
});
