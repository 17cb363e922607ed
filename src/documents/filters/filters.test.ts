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
