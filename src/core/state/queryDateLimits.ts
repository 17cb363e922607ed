import {dayjs} from '../dates/dayjs';
import {OperationService} from './OperationService';

/** Between which days lists and reports can be asked for. */

/** The first day that the user may query, where there is a limit. */
export function minimumDateOfQueryData() {
  const days = OperationService.earlDataDays ?? 0;
  return days > 0 ? dayjs().startOf('day').subtract(days, 'day').toDate() : undefined;
}

export const defaultMinimumDateOfQueryData = () => new Date(2002, 0, 1);
export const defaultMaximumDateOfQueryData = () => dayjs().add(1, 'year').endOf('year').toDate();
