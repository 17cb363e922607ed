import {screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {registerFigureDetails, type Figure} from '@/modules/figureDetails';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {registerCharts} from '../register';
import {KeHuHuiKuanPaiHangList, KeHuXiaoShouPaiHangList} from './customerRankings';
import {XiangMuXiaoShouPaiHangList} from './salesRankings';

registerCharts();
const company = sampleCompany();

function Chart({code}: {code: string}) {
  const [module] = useState(() => TLModuleService.getModule(code) as HomeChartModule);
  const [params, setParams] = useState(() => module.getInitialParams());
  return <module.View module={module} canLoadData params={params} onChangeParams={setParams} />;
}

const lastOf = (path: string) => company().requests(path).at(-1)?.body;

test('from the first places of last month the user goes on to all of them, and to the orders of one', async () => {
  await logIn(company(), 'boss');
  renderScreen(<Chart code="KHXSPH" />, documentRoutes);
  await press('radio', 'Last Month');
  await waitFor(() => expect(screen.getAllByRole('button', {name: /^[123] .*¥/})).toHaveLength(3));
  await press('button', 'View All');
  await press('button', '4 '); // the chart has three places

  const period = DateUtils.dateFlagToTimeInterval('last_month');
  expect(lastOf(ServerEndpoints.KeHuXiaoShouPaiHangChart)).toMatchObject({...period, recordNumber: 3});
  expect(lastOf(ServerEndpoints.KeHuXiaoShouPaiHangChartDetail)).toMatchObject({
    ...period,
    originType: 'HOME',
  });
  expect(lastOf(ServerEndpoints.yeWuDanList)).toMatchObject({
    ...period,
    eventType: 'SALE_AMOUNT_ITEM_DETAIL',
    examined: 'Y',
    estId: expect.any(Number),
  });
});

test('what one person has produced opens without the event and department of the ranking', async () => {
  const open = jest.fn<void, [unknown, Figure]>();
  registerFigureDetails({ChanZhiMingXi: open});
  await logIn(company(), 'production');
  renderScreen(<Chart code="SCRYCZPH" />);
  await press('radio', 'This Year');
  await press('button', '1 ');
  expect(lastOf(ServerEndpoints.YuanGongChanZhiPaiHangChart)).toMatchObject({
    eventType: 'PRODUCER',
    dataParam: 'THIS_YEAR',
  });
  const [, {roleCode, initialParams}] = open.mock.lastCall!;
  expect(roleCode).toBe('SCFZR');
  expect(initialParams).toMatchObject({makerId: expect.any(Number), departmentId: undefined});
  expect(initialParams).not.toHaveProperty('eventType');
});

test('the sums of payments come with the first page', async () => {
  await logIn(company(), 'boss');
  const documentList = new KeHuHuiKuanPaiHangList('Payments');
  renderScreen(<DocumentListContainer documentList={documentList} />, documentRoutes);
  expect(await screen.findByText('Customer Count')).toBeVisible();
  expect(company().requests(ServerEndpoints.KeHuHuiKuanPaiHangChartDetail)).toHaveLength(1);
});

test('a period without sales has no sums of zero above it', () => {
  const list = new KeHuXiaoShouPaiHangList('Sales');
  expect(list.listSummaryDataToSummaryItems({customerCount: 0, costSum: 0})).toEqual([]);
  expect(list.listSummaryDataToSummaryItems({customerCount: 1, costSum: 0})).toHaveLength(2);
});

test('projects that share a rank are all shown', () => {
  const rows = ['Signs', 'Banners'].map((projectName) => ({projectName, rankNumber: 1}));
  const keys = new XiangMuXiaoShouPaiHangList('Projects')
    .listDataToDocuments(rows)
    .map(({documentKey}) => documentKey);
  expect(new Set(keys).size).toBe(2);
});
