import {screen} from '@testing-library/react-native';
import {useState} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {documentRoutes} from '@/documents/routes';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {registerCharts} from '../register';

registerCharts();
const company = sampleCompany();

function Host({module}: {module: HomeChartModule}) {
  const [params, setParams] = useState(() => module.getInitialParams());
  return <module.View module={module} canLoadData params={params} onChangeParams={setParams} />;
}

test('the orders behind a figure are those of the days that the chart shows', async () => {
  await logIn(company(), 'boss');
  renderScreen(<Host module={TLModuleService.getModule('XSZB') as HomeChartModule} />, documentRoutes);
  await screen.findByRole('button', {name: /^Deals \d/});
  await press('radio', 'Last Month');
  await press('button', 'Debt Amount ¥');
  expect(await screen.findByText('Business Order')).toBeVisible();

  const chosen = {tallySetIds: '1,2,3', roleType: 'LB', ...DateUtils.dateFlagToTimeInterval('last_month')};
  const lastOf = (path: string) => company().requests(path).at(-1)?.body;
  expect(lastOf(ServerEndpoints.XiaoShouZhiBiaoChart)).toMatchObject(chosen);
  expect(lastOf(ServerEndpoints.yeWuDanList)).toMatchObject({
    ...chosen,
    eventType: 'DEBT_AMOUNT_DETAIL',
    collected: 'N',
    originType: 'HOME',
  });
});
