import {DateUtils} from '../dates/DateUtils';
import {OperationService} from './OperationService';
import {renewDays} from './renewDays';

test.each([
  ['last 30 days, also where they were this month', '2026-01-01', '2026-01-31', '2026-01-02', '2026-02-01'],
  ['today', '2026-01-31', '2026-01-31', '2026-02-01', '2026-02-01'],
  ['this year', '2026-01-01', '2026-12-31', '2026-01-01', '2026-12-31'],
  ['all from 90 days ago on', '2025-11-02', undefined, '2025-11-03', undefined],
  ['the few days that the user may see', '2026-01-24', '2026-01-31', '2026-01-25', '2026-02-01'],
  ['days without a name', '2026-01-02', '2026-01-31', '2026-01-02', '2026-01-31'],
])('on the next day a list moves on: %s', (_, from, to, nextFrom, nextTo) => {
  jest.spyOn(DateUtils, 'getNowDate').mockReturnValue('2026-02-01');
  jest.spyOn(OperationService, 'earlDataDays', 'get').mockReturnValue(7);
  const params = {
    startCompleteTime: from,
    endCompleteTime: to,
    realStartDate: from,
    realEndDate: to,
    make: 'N',
  };
  expect(renewDays(params, '2026-01-31', 'last_30_days')).toEqual({
    startCompleteTime: nextFrom,
    endCompleteTime: nextTo,
    realStartDate: nextFrom,
    realEndDate: nextTo,
    make: 'N',
  });
});
