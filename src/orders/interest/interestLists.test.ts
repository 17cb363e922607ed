import {DateUtils} from '@/core/dates/DateUtils';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {YeWuListWDYWD} from '../yeWu/YeWuListWDYWD';
import {YeWuListJTCH, YeWuListMTCH} from './shipmentLists';
import {YeWuListCQWSH} from './YeWuListCQWSH';
import {YeWuListWGWSH} from './YeWuListWGWSH';

const company = sampleCompany();
beforeEach(() => logIn(company()));

const dayOf = (flag: 'today' | 'tomorrow') => DateUtils.dateFlagToTimeInterval(flag).startDate;

test.each<[string, () => DocumentList<BusinessOrder>, string, () => object, () => object]>([
  [
    'overdue orders, by role',
    () => new YeWuListCQWSH('GDY'),
    'overdue/not/delivery/list/page',
    () => ({roleType: 'GDY', examined: 'Y'}),
    () => ({roleType: 'GDY', eventType: 'OVERDUE_NOT_DELIVERY'}),
  ],
  [
    'completed orders',
    () => new YeWuListWGWSH('WGWSH'),
    'completed/not/delivery/list/page',
    () => ({examined: 'Y'}),
    () => ({eventType: 'COMPLETED_NOT_DELIVERY'}),
  ],
  [
    "today's deliveries",
    () => new YeWuListJTCH('JTCH'),
    'list/page',
    () => ({eventType: 'TODAY_SEND_DELIVERY', examined: 'Y', deliverEndDate: dayOf('today')}),
    () => ({eventType: 'TODAY_SEND_DELIVERY'}),
  ],
  [
    "tomorrow's deliveries",
    () => new YeWuListMTCH('MTCH'),
    'list/page',
    () => ({eventType: 'TOMORROW_SEND_DELIVERY', deliverStartDate: dayOf('tomorrow')}),
    () => ({eventType: 'TOMORROW_SEND_DELIVERY'}),
  ],
])('%s are asked for, and summed up, by what they are', async (_, createList, path, asked, summed) => {
  const list = createList();
  const params = list.getListDefaultParams();
  await list.getListData(params).promise;
  await list.getListSummaryData(params).promise;
  const bodyOf = (end: string) => company().requests(`/v1/api/business/bill/${end}`).at(-1)?.body;
  expect(bodyOf(path)).toMatchObject(asked());
  expect(bodyOf('list/stat')).toMatchObject(summed());
});

test('the boss looks after whole overdue orders, others deliver them', () => {
  const [boss, other] = [new YeWuListCQWSH('LB'), new YeWuListCQWSH('SHFZR')];
  expect([boss, other].map((list) => list.getOperations().length)).toEqual([9, 2]);
  expect(boss.getDocumentListItem()).not.toBe(other.getDocumentListItem());
  expect(boss.documentUniqueID).not.toBe(other.documentUniqueID); // or one would show the rows of the other
});

test("no filter leads from one's own orders to those of others", () => {
  const list = new YeWuListWDYWD();
  expect(list.getListDefaultParams()).toMatchObject({eventType: 'MY_BUSI_BILL', managerId: 101});
  const fields = list.getFilterConfig()!.getForm({}).getFields();
  const sent = fields.flatMap((field) => Object.keys(field.transformFormValueToSubmitValue({}) ?? {}));
  expect(sent).toContain('designerId');
  expect(sent.filter((key) => key === 'managerId' || key === 'eventType')).toEqual([]);
});
