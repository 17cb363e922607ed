import {screen} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {renderScreen} from '../../../tests/renderScreen';
import {registerCharts} from '../register';
import {XianJinShouZhiListItem} from './XianJinShouZhiListItem';

registerCharts();
const company = sampleCompany();

test('bars pile up also where the server writes their amounts as texts', async () => {
  await logIn(company());
  const data = {collectionCostSum: '900.50', cooperPaymentCostSum: '200.00', purchasePaymentCostSum: '50.00'};
  company().addFault({path: ServerEndpoints.YingShouYingFuChart, envelope: {code: 200, data}});
  const module = TLModuleService.getModule('YSYFYE') as HomeChartModule;
  renderScreen(<module.View module={module} canLoadData params={{}} onChangeParams={() => {}} />);
  expect(await screen.findByRole('img', {name: 'Receivable ¥901, Payable ¥250'})).toBeVisible();
});

test('what came into an account adds up also where the server writes texts', () => {
  const item = {documentKey: '1', businessCostSum: '100.00', otherCostSum: '20.00', feeCostSum: null};
  renderScreen(<XianJinShouZhiListItem item={item as never} />);
  expect(screen.getByText('Business Income：¥100')).toBeVisible();
  expect(screen.getByText('¥120')).toBeVisible();
});
