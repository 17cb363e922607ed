import type {DateFlag} from './dateFlags';
import {DateUtils} from './DateUtils';

const setClock = (time: string) => jest.useFakeTimers().setSystemTime(new Date(time));

test.each<[string, DateFlag, string, string, string]>([
  ['a week begins on Sunday', 'this_week', '2026-03-01', '2026-03-01', '2026-03-07'],
  ['a week ends on Saturday', 'this_week', '2026-03-07', '2026-03-01', '2026-03-07'],
  ['the next month is shorter', 'next_month', '2026-01-31', '2026-02-01', '2026-02-28'],
  ['the last month is shorter', 'last_month', '2024-03-31', '2024-02-01', '2024-02-29'],
  ['a month back there is no such day', 'past_month', '2024-03-31', '2024-02-29', '2024-03-31'],
  ['a year back there is no such day', 'last_year', '2024-02-29', '2023-01-01', '2023-12-31'],
  ['a year back in days', 'past_year', '2024-02-29', '2023-02-28', '2024-02-29'],
  ['yesterday was last year', 'yesterday', '2026-01-01', '2025-12-31', '2025-12-31'],
  ['today is the first of three days', 'next_3_days', '2025-12-30', '2025-12-30', '2026-01-01'],
  ['the clocks changed in between', 'last_180_days', '2026-04-15', '2025-10-17', '2026-04-15'],
])('%s: %s', (_, flag, today, startDate, endDate) => {
  setClock(`${today}T23:30:00`); // so late that an hour too many would show
  expect(DateUtils.dateFlagToTimeInterval(flag)).toEqual({startDate, endDate});
});

test('whole days last from midnight to midnight, those back from now end now', () => {
  setClock('2026-03-31T15:20:30.400');
  expect(DateUtils.dateFlagToDate('today')).toEqual({
    startDate: new Date('2026-03-31T00:00:00.000'),
    endDate: new Date('2026-03-31T23:59:59.999'),
  });
  expect(DateUtils.dateFlagToDate('last_30_days')).toEqual({
    startDate: new Date('2026-03-01T15:20:30.400'),
    endDate: new Date(),
  });
});

test.each(['unlimited', 'no_such_flag'])('"%s" takes the dates of older parameters away', (flag) => {
  const chosen = DateUtils.dateFlagToTimeInterval(flag as DateFlag);
  expect({startDate: '2026-03-01', endDate: '2026-03-31', ...chosen}).toEqual({});
});

test('two missing dates are no interval of a flag, not even of "unlimited"', () => {
  expect(DateUtils.getDateFlag(['unlimited'], undefined, undefined)).toBeUndefined();
});

test.each([
  ['hours and a half', '2026-03-01 08:00', '2026-03-01 09:30', '1.5 hours'],
  ['hours with two decimals', '2026-03-01 08:00', '2026-03-01 08:10', '0.17 hours'],
  ['no single seconds', '2026-03-01 08:00:00', '2026-03-01 08:00:59', '0 hours'],
  ['nothing when the end comes first', '2026-03-01 09:00', '2026-03-01 08:00', undefined],
  ['nothing without an end', '2026-03-01 09:00', '', undefined],
])('the time taken: %s', (_, start, end, expected) => {
  expect(DateUtils.getTakeTime(start, end)).toBe(expected);
});

test('a date text is a local day, and a missing date is now or nothing', () => {
  setClock('2026-03-31T15:20:30');
  expect(DateUtils.formatDateString('2026-03-01', 'YYYY-MM-DD HH:mm')).toBe('2026-03-01 00:00');
  expect(DateUtils.formatDateString(null, 'YYYY-MM-DD HH:mm')).toBe('2026-03-31 15:20');
  expect(DateUtils.millisecondsToDateString(null)).toBeUndefined();
});
