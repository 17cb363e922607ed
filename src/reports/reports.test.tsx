import {screen} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {press, renderScreen} from '../../tests/renderScreen';
import {CaiGouHuiZongScreen} from './CaiGouHuiZongScreen';
import {XianJinYinHangList} from './cashAndBank';
import {KeHuYingYeHuiZongBiaoList} from './customerAndProjectSales';
import {XiaoShouHuiKuanList} from './customerPayments';
import {YingFuZhangKuanList} from './payables';
import {arrangeProjects} from './ProjectSalesItem';

const company = sampleCompany();
const lastOf = (path: string) => company().requests(path).at(-1)?.body;

async function open(createList: () => DocumentList) {
  await logIn(company(), 'boss');
  renderScreen(<DocumentListContainer documentList={createList()} />, documentRoutes);
}

test('what is behind an account covers the days and tally sets of the report', async () => {
  await open(() => new XianJinYinHangList());
  await press('button', 'Cash');
  expect(await screen.findByText('Cash Flow Details')).toBeVisible();
  const {startDate, endDate} = DateUtils.dateFlagToTimeInterval('today');
  const body = lastOf(ServerEndpoints.xianJinYinHangShouZhiMingXiList);
  expect(body).toMatchObject({tallySetIds: '1,2,3', startDate, endDate, bankAccountId: 4});
  expect(body).not.toHaveProperty('accountType');
});

test('stock-outs of a bought material cover what its row covers', async () => {
  await logIn(company(), 'boss');
  renderScreen(<CaiGouHuiZongScreen />, documentRoutes);
  await press('radio', 'Material Purchase Summary');
  await press('button', 'Stock-out Details');
  expect(await screen.findByText('Item Count')).toBeVisible();
  const bought = lastOf(ServerEndpoints.caiLiaoCaiGouHuiZongList) as {startDate: string};
  expect(lastOf(ServerEndpoints.chuKuMingXiList)).toMatchObject({
    startDate: bought.startDate,
    productId: expect.any(Number),
  });
});

test.each([
  ['COOPERATOR', 'cooperatorId', ServerEndpoints.WaiXieDanList, {}],
  ['PROVIDER', 'providerId', ServerEndpoints.CaiGouTuiHuoDanList, {eventType: 'EST_UN_PAY'}],
])('what %s is owed can be paid from the report, however old it is', async (estType, field, path, params) => {
  await open(() => {
    const list = new YingFuZhangKuanList();
    list.initialParams = {estType};
    return list;
  });
  await screen.findAllByText(/^Last Transaction/);
  const [row] = screen.UNSAFE_getByType(FlatList).props.data as [{id: number; estName: string}];
  await press('button', row.estName);
  expect((await screen.findAllByRole('button', {name: 'Pay'}))[0]).toBeVisible();
  const body = lastOf(path);
  expect(body).toMatchObject({...params, examined: 'Y', paied: 'N', [field]: row.id, tallySetIds: '1,2,3'});
  expect(body).not.toHaveProperty('startDate');
});

test('who may see recent documents only stays at the sums', () => {
  const opensMore = (days: unknown) => {
    jest.spyOn(OperationService, 'earlDataDays', 'get').mockReturnValue(days as number | undefined);
    return [new YingFuZhangKuanList(), new XianJinYinHangList()].map((list) => Boolean(list.clickHandler));
  };
  expect(opensMore(undefined)).toEqual([true, true]);
  expect(opensMore(null)).toEqual([true, true]); // servers write nothing so
  expect(opensMore(0)).toEqual([false, false]);
  expect(opensMore(30)).toEqual([false, false]);
  jest.restoreAllMocks();
});

test.each([
  [{costSum: 1000, adjustCostSum: 200, collectedCostSum: 300}, '¥900'],
  [{costSum: 1000, adjustCostSum: '200', collectedCostSum: '300'}, '¥900'],
  [{costSum: 1000}, '¥1000'],
  [{costSum: null, collectedCostSum: 300}, '0'],
])('customers still owe of %p: %s', (sums, expected) => {
  const items = new KeHuYingYeHuiZongBiaoList().listSummaryDataToSummaryItems(sums);
  expect(items.at(-1)).toMatchObject({type: 'debt', value: expected});
});

test('every payment is a row, also one like another; a receipt that a new one has moved down is not', async () => {
  await logIn(company(), 'boss');
  const list = new XiaoShouHuiKuanList();
  const pages: Awaited<ReturnType<typeof list.getListData>['promise']>[] = [];
  const loadPage = async (...rows: object[]) => {
    company().clearFaults();
    const envelope = {code: 200, data: {rows, hasNextPage: true}};
    company().addFault({path: ServerEndpoints.xiaoShouHuiKuanList, envelope});
    const lastPage = pages.at(-1);
    pages.push(await list.getListData({}, lastPage && {allPages: pages, lastPage}).promise);
  };
  const prepayment = {id: 1, receiveType: 'IMPR', cost: 500, billDate: '2026-12-01'};
  const [receipt, another] = [
    {id: 1, receiveType: 'RECE'},
    {id: 2, receiveType: 'RECE'},
  ];
  await loadPage(prepayment, prepayment, receipt);
  await loadPage(receipt, prepayment, another);
  await loadPage(another, prepayment);
  const rows = pages.flatMap(({data}) => data);
  expect(rows).toMatchObject([prepayment, prepayment, receipt, prepayment, another, prepayment]);
  expect(new Set(rows.map(({documentKey}) => documentKey)).size).toBe(rows.length);
});

test('kinds of products hang below each other, and those that hang in a ring are left out', () => {
  const rows = [
    [1, 0],
    [2, 1],
    [3, 2],
    [4, 5],
    [5, 4],
    [6, 6],
  ].map(([id = 0, pid = 0]) => ({id, pid, documentKey: `${id}`}));
  expect(arrangeProjects(rows)).toMatchObject([
    {id: 1, children: [{id: 2, children: [{id: 3, children: []}]}]},
  ]);
});
