import type {DateFlag} from './dateFlags';
import {TimeIntervalUtils} from './TimeIntervalUtils';

beforeEach(() => {
  jest.useFakeTimers().setSystemTime(new Date('2026-03-31T15:20:00'));
});

const march = {startDate: '2026-03-01', endDate: '2026-03-31'};
const since = {startDate: '2026-03-01'};

test.each([
  ['moves the start alone', 'startDate', '2026-03-10', march, 0, '2026-03-10', '2026-03-31'],
  ['moves the end alone', 'endDate', '2026-03-10', march, 0, '2026-03-01', '2026-03-10'],
  ['a later start takes the end along', 'startDate', '2026-04-02', march, 0, '2026-04-02', '2026-04-02'],
  ['an earlier end takes the start along', 'endDate', '2026-02-02', march, 0, '2026-02-02', '2026-02-02'],
  ['without an end it keeps none', 'startDate', '2026-03-10', since, 0, '2026-03-10', undefined],
  ['the first day chosen is both', 'endDate', '2026-03-10', undefined, 0, '2026-03-10', '2026-03-10'],
  ['a start too early pulls the end', 'startDate', '2026-02-19', march, 31, '2026-02-19', '2026-03-22'],
  ['an end too late pulls the start', 'endDate', '2026-04-10', march, 31, '2026-03-10', '2026-04-10'],
  ['the longest span is allowed', 'startDate', '2026-02-28', march, 31, '2026-02-28', '2026-03-31'],
] as const)('editing: %s', (_, edited, day, values, maximumDays, from, to) => {
  // A date picker's moment has a time of day, which must not count.
  const picked = new Date(`${day}T18:00:00`);
  expect(
    TimeIntervalUtils.getNextTimeIntervalParams(picked, edited, values, 'startDate', 'endDate', maximumDays),
  ).toEqual({startDate: from, endDate: to});
});

test('edits under the names that a form gives its fields', () => {
  const values = {orderStart: '2026-03-01', orderEnd: '2026-03-31'};
  expect(
    TimeIntervalUtils.getNextTimeIntervalParams('2026-03-10', 'endDate', values, 'orderStart', 'orderEnd'),
  ).toEqual({orderStart: '2026-03-01', orderEnd: '2026-03-10'});
});

test.each<[string, DateFlag[], object, number]>([
  ['both dates', ['unlimited', 'today', 'this_month'], march, 2],
  ['dates of no flag', ['unlimited', 'today'], march, -1],
  ['one date', ['unlimited', 'today'], {startDate: '2026-03-31', endDate: ''}, -1],
  ['no date', ['today', 'unlimited'], {}, 1],
  ['no date, but limits', ['today'], {}, -1],
])('the selected flag for %s', (_, flags, values, index) => {
  expect(TimeIntervalUtils.getSelectedDateFlagIndex(flags, {...values})).toBe(index);
});

test('offers only the flags within the limits', () => {
  const flags: DateFlag[] = [
    'unlimited',
    'today',
    'tomorrow',
    'next_7_days',
    'this_month',
    'last_30_days',
    'since_30_days',
  ];
  const endOfToday = new Date('2026-03-31T23:59:59.999');
  const firstOfMarch = new Date('2026-03-01T00:00:00');
  const valid = (latestEnd?: Date, earliestStart?: Date, maximumDays?: number) =>
    TimeIntervalUtils.getValidDateFlags(flags, latestEnd, earliestStart, maximumDays);

  expect(valid()).toEqual(flags);
  expect(valid(endOfToday)).toEqual(['today', 'this_month', 'last_30_days']);
  expect(valid(undefined, firstOfMarch)).toEqual(flags.slice(1));
  expect(valid(undefined, new Date('2026-03-01T00:00:01'))).not.toContain('this_month');
  expect(valid(undefined, undefined, 6)).toEqual(['today', 'tomorrow', 'next_7_days']);
  expect(valid(undefined, new Date('2027-01-01'))).toEqual(['today']);
  expect(TimeIntervalUtils.getValidDateFlags([], undefined, undefined, 0, [])).toEqual([]);
});
