import {OperationService} from './OperationService';
import {defaultMaximumDateOfQueryData, minimumDateOfQueryData} from './queryDateLimits';
import {SystemConfigService} from './SystemConfigService';

test('queries may reach back to the start of the earliest day', () => {
  jest.useFakeTimers({now: new Date(2026, 2, 1, 15, 30)});
  SystemConfigService.data = {earlDataDays: 30};
  OperationService.load([], false);
  expect(minimumDateOfQueryData()).toBeUndefined();
  OperationService.load([{id: 1, pid: 0, code: 'NO_EARL_DATA', name: ''}], false);
  expect(minimumDateOfQueryData()).toEqual(new Date(2026, 0, 30));
  expect(defaultMaximumDateOfQueryData()).toEqual(new Date(2027, 11, 31, 23, 59, 59, 999));
  jest.useRealTimers();
});
