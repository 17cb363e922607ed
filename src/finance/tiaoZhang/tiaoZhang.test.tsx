import {screen, userEvent} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {documentRoutes} from '@/documents/routes';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {getRelType} from './adjustSubjects';
import {CreateTiaoZhangDanScreen} from './CreateTiaoZhangDan';
import {TiaoZhangList} from './TiaoZhangList';

const company = sampleCompany();

test.each([
  [
    'Receivables Increase',
    'COLLECT_ADD',
    ServerEndpoints.yeWuDanList,
    {estId: expect.any(Number), closed: 'N'},
  ],
  ['Purchase Payment Increase', 'PAY_ADD', ServerEndpoints.CaiGouTuiHuoDanList, {billType: 'BUY'}],
  ['Purchase Return Reduction', 'PUR_BACK_ABATE', ServerEndpoints.CaiGouTuiHuoDanList, {billType: 'BACK'}],
  ['Outsourcing Reduction', 'COO_ABATE', ServerEndpoints.WaiXieDanList, {cooperatorId: expect.any(Number)}],
])('%s: of the bills of one party', async (name, adjustType, list, asked) => {
  await logIn(company());
  renderScreen(<CreateTiaoZhangDanScreen route={{params: undefined}} />, [...documentRoutes, ...formRoutes]);
  await press('checkbox', name);
  await press('button', 'KH');
  await press('checkbox', '');
  await press('button', 'Confirm');
  await press('button', '[A-Z]{2}\\d');
  await userEvent.type(await screen.findByLabelText(/^Current Adjustment/), '12.5');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  expect(company().requests(list)[0]?.body).toMatchObject({examined: 'Y', ...asked});
  expect(company().requests(ServerEndpoints.saveOrUpdateTiaoZhang)[0]?.body).toMatchObject({
    adjustType,
    relType: getRelType(adjustType),
    cost: 12.5,
    items: [{thisCost: 12.5}],
  });
});

test('the groups that lists filter by are no types', () => {
  expect(['BUSI_', 'PURC_', 'COOP_', '', undefined].map(getRelType)).toEqual(['', '', '', '', '']);
});

test('sums without anything in them get no tile', () => {
  const tiles = new TiaoZhangList('TZGL').listSummaryDataToSummaryItems({
    colAddCostSum: 0,
    colAbateCostSum: 20,
  });
  expect(tiles).toEqual([expect.objectContaining({value: '¥20', type: 'debt'})]);
});
