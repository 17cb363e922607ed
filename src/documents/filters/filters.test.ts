import {OperationService} from '@/core/state/OperationService';
import {QuickSortConfig} from './QuickSortConfig';
import {DEFAULT_DATE_FLAGS_WORKBENCH, TimeIntervalQuickFilter} from './TimeIntervalQuickFilter';

test('the arrow of a sort entry points the way the server sorts', () => {
  const {data} = QuickSortConfig.of('Default', {
    ORDER_DATE_D: 'Newest',
    ORDER_DATE_A: 'Oldest',
    COST: 'Amount',
  });
  expect(data).toMatchObject([
    {label: 'Default', value: {sortType: undefined}, isDefault: true, iconType: 'sort'},
    {label: 'Newest', value: {sortType: 'ORDER_DATE_D'}, isDefault: false, iconType: 'amountDown'},
    {label: 'Oldest', iconType: 'amountUp'},
    {label: 'Amount', iconType: 'amountDown'},
  ]);
});

test('who may only see recent data is offered no older days, unless the list has no such limit', () => {
  jest.spyOn(OperationService, 'earlDataDays', 'get').mockReturnValue(30);
  const labels = (limited?: boolean) =>
    new TimeIntervalQuickFilter(
      'Date',
      DEFAULT_DATE_FLAGS_WORKBENCH,
      'today',
      'from',
      'to',
      limited,
    ).data.map(({label}) => label);
  expect(labels()).toEqual(expect.arrayContaining(['Last 30 Days', 'Today', 'This Month']));
  expect(labels()).not.toContain('Unlimited');
  expect(labels()).not.toContain('Last Year');
  expect(labels(false)).toHaveLength(9);
});

test.each([
  ['a day that the menu lacks', '2026-03-19', '2026-03-19', 'Tomorrow'],
  ['days without a name', '2026-02-03', '2026-03-04', '02-03 ~ 03-04'],
  ['days of another year', '2025-12-30', '2026-01-02', '25-12-30 ~ 26-01-02'],
  ['a single day', '2026-02-03', '2026-02-03', '02-03'],
  ['no last day', '2026-02-03', undefined, 'Since 02-03'],
  ['no days at all', undefined, undefined, 'Unlimited'],
])('names what a list is opened with: %s', (_, from, to, label) => {
  jest.useFakeTimers({now: new Date('2026-03-18T10:00:00')});
  const days = new TimeIntervalQuickFilter('Date', ['today'], 'today', 'from', 'to');
  expect(days.describe({from, to}).label).toBe(label);
  jest.useRealTimers();
});
