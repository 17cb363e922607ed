import type {ExamineItem, ExamineOrderData} from './ExamineOrderData';
import {FormFieldExamineYeWuDanWPList} from './FormFieldExamineYeWuDanWPList';
import {getExamineParams} from './getExamineParams';

const print = {id: 5, processName: 'Print', price: 2.5, opType: 'MAKE', times: 3, enabled: 'Y'} as const;
const polish = {...print, id: 6, price: 0, percent: 0.15, times: 4};
const off = {...print, id: 7, enabled: 'N'} as const;
const [second, third] = ['2027-03-02 18:00', '2027-03-03 18:00'];

const write = (items: ExamineItem[], order: Partial<ExamineOrderData> = {}) =>
  getExamineParams({billId: 1, workCenters: [], innerBusi: 'N', items, ...order});

test('items, their work centres and their processes', () => {
  const items = [
    {id: 11, wcId: 3, wpList: [print, polish, off]},
    {id: 12, wcId: 3, wpList: [print]},
    {id: 13},
  ];
  expect(write(items, {timestamp: 99})).toEqual({
    billId: 1,
    loginType: 'OLD_BILL_EXAMINE',
    wcIdStr: '11:3;12:3',
    procPriceStr: '11:5-2.5-MAKE-3-0-Y;6-0-MAKE-4-0.15-Y;7-2.5-MAKE-0-0-N--12:5-2.5-MAKE-3-0-Y',
    innerBusi: 'N',
    innerStr: '',
    compTimeStr: '',
    timestamp: 99,
  });
});

test('times of completion, where the work centre plans them and the process runs', () => {
  const wpList = [
    {...print, plannedCompDate: second},
    {...polish, plannedCompDate: third},
    {...off, plannedCompDate: third},
  ];
  const items: ExamineItem[] = [
    {id: 11, plan: 'Y', wpList},
    {id: 12, plan: 'N', wpList},
    {id: 13, plan: 'Y', wpList: [off, print]},
    {id: 14, plan: 'Y', wpList: wpList.slice(0, 1)},
  ];
  expect(write(items).compTimeStr).toBe(`11~5,${second};6,${third}--14~5,${second}`);
});

test('who makes the items within the company, if the order has such business', () => {
  const items: ExamineItem[] = [
    {id: 11, innerBusi: {innerTsId: 2, innerCost: '80.5', innerRate: '10'}},
    {id: 12},
  ];
  expect(write(items, {innerBusi: 'Y'}).innerStr).toBe('11:2-80.5-10;12:0-0-0');
  expect(write(items).innerStr).toBe('');
});

test.each([
  ['2.5', 'Y', true],
  ['', 'Y', true],
  ['1,200', 'Y', false],
  ['1,200', 'N', true],
] as const)('"%s" times, where the process is on: %s', (times, enabled, isClear) => {
  const field = new FormFieldExamineYeWuDanWPList({fieldName: 'wpList', canEditPlannedCompDate: false});
  expect(field.validate([{...print, times, enabled}]) === undefined).toBe(isClear);
});
