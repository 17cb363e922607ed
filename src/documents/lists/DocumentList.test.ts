import type {Params} from '@/core/net/SimpleHTTPService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {DocumentList, type DocumentListPage} from './DocumentList';
import {DocumentListSinglePage} from './DocumentListSinglePage';

type Order = {id: number; billCode: string};

class OrderList extends DocumentList<Order> {
  documentName = 'Order';
  override card = () => null;
  override endPoint = '/v1/api/business/bill/list/page';
  override summaryEndPoint = '/v1/api/business/bill/list/stat';
  override fixedParams = {examined: 'Y', sortType: 'BILL_CODE'};
}

const company = sampleCompany();
beforeEach(() => logIn(company()));

const list = new OrderList('YWGL');
const loadAfter = (...allPages: DocumentListPage<Order>[]) =>
  list.getListData({}, {allPages, lastPage: allPages.at(-1)!}).promise;
const offsets = () =>
  company()
    .requests('/v1/api/business/bill/list/page')
    .map(({body}) => (body as Params).offset);

test('asks with its own parameters below those of the screen, and names its documents', async () => {
  const {data} = await list.getListData({examined: 'N', searchKey: undefined}).promise;
  expect(data[0]?.documentKey).toBe(`${data[0]?.id}_YWGL`);
  expect(company().requests('/v1/api/business/bill/list/page')).toMatchObject([
    {body: {examined: 'N', sortType: 'BILL_CODE', pageNum: 0, pageSize: 10, offset: 0, userId: 1}},
  ]);
  expect(await list.getListSummaryData({examined: 'N'}).promise).toEqual([
    {label: expect.stringContaining('Order'), value: expect.stringMatching(/^\d+$/), type: 'count'},
  ]);
});

test('shows no document twice, and reaches those behind a page of known ones', async () => {
  const first = await list.getListData({}).promise;
  const second = await loadAfter(first);
  // As if ten new orders had moved these ten to where the next page begins.
  const known = await loadAfter(second);
  expect(known.data).toEqual([]);
  expect((await loadAfter(second, known)).data).toHaveLength(10);
  expect(offsets()).toEqual([0, 10, 10, 20]);
});

test('ends with a page without rows, whatever the server says', async () => {
  const data = {rows: [], hasNextPage: true};
  company().addFault({path: '/v1/api/business/bill/list/page', envelope: {code: 200, data}});
  expect(await list.getListData({}).promise).toMatchObject({data: [], hasNextPage: false});
});

test('a report comes whole: it asks for no page, and for the tally sets of the login', async () => {
  class Report extends DocumentListSinglePage<Order> {
    documentName = 'Sales';
    override card = () => null;
    override endPoint = '/v1/api/report/sales';
  }
  const path = '/v1/api/report/sales';
  company().addFault({path, envelope: {code: 200, data: [{id: 7, billCode: 'YW-7'}]}});
  expect(await new Report('XSBB').getListData({year: 2026}).promise).toEqual({
    data: [{id: 7, billCode: 'YW-7', documentKey: '7_XSBB'}],
    places: 1,
    hasNextPage: false,
  });
  const [request] = company().requests(path);
  expect(request?.body).toEqual({sysCode: expect.any(String), userId: 1, tallySetIds: '1,2,3', year: 2026});
});
