import {OperationService} from '@/core/state/OperationService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {getBusinessBillWithYeWuList} from '../select/getBusinessBillWithYeWuList';
import {YeWuList} from './YeWuList';

const company = sampleCompany();

/** What the server is asked for when a list opens. */
async function opened(list: YeWuList) {
  await logIn(company());
  await list.getListData(list.getListDefaultParams()).promise;
  return company().requests('/v1/api/business/bill/list/page').at(-1)?.body;
}

const day = expect.stringMatching(/^\d{4}-\d\d-\d\d/);

test('it begins with the last days, unless who opens it wants all', async () => {
  expect(await opened(new YeWuList())).toMatchObject({startDate: day, endDate: day, tallySetIds: '1,2,3'});
  const all = await opened(new YeWuList('ALL', {startDate: undefined, endDate: undefined, examined: 'Y'}));
  expect(all).toMatchObject({examined: 'Y', tallySetIds: '1,2,3'});
  expect(Object.keys(all ?? {})).not.toContain('startDate');
});

test('who may not see costs gets no sums of money', () => {
  const sums = {count: 3, debtCount: 1, costSum: 10, debtCostSum: 5};
  const values = () => new YeWuList().listSummaryDataToSummaryItems(sums).map(({value}) => value);
  OperationService.load([], true);
  expect(values()).toEqual(['3', '1', '¥10', '¥5']);
  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: ''}], false);
  expect(values()).toEqual(['3', '1']);
});

test('another document names an order so that the list knows it again', () => {
  const list = new YeWuList('PICK');
  expect(getBusinessBillWithYeWuList(list, 35, 'YW35')).toEqual({
    id: 35,
    billCode: 'YW35',
    documentKey: '35_PICK',
  });
  expect(getBusinessBillWithYeWuList(list, 0, 'YW35')).toBeUndefined();
});
