import {dateFlags, type DateFlag, type TimeInterval} from '../dates/dateFlags';
import {DateUtils} from '../dates/DateUtils';
import {dayjs} from '../dates/dayjs';
import type {Params} from '../net/SimpleHTTPService';
import {OperationService} from './OperationService';

/** What was chosen by name on an earlier day, as the name means it now: "today" moves on. Picked days stay. */
export function renewDays(params: Params, chosenOn: string, usual: DateFlag = 'today'): Params {
  // The usual name counts before its likes.
  const choices = [usual, ...(Object.keys(dateFlags) as DateFlag[])].map(
    (name) => (day: string) => DateUtils.dateFlagToTimeInterval(name, day),
  );
  const renewed = {...params};
  for (const start of Object.keys(params).filter((name) => /^start|Start/.test(name) && params[name])) {
    // The field of the last day has the name of that of the first: "planStartDate" and "planEndDate".
    const end = start.replace(/^start/, 'end').replace('Start', 'End');
    const choice = [...choices, lastDays].find((daysOn) => {
      const {startDate, endDate} = daysOn(chosenOn);
      return startDate === params[start] && endDate === params[end];
    });
    if (!choice) continue;
    const {startDate, endDate} = choice(DateUtils.getNowDate());
    Object.assign(renewed, {[start]: startDate, [end]: endDate});
  }
  return renewed;
}

/** What any name comes to for who may look back only so far. */
function lastDays(day: string): TimeInterval {
  const earliest = dayjs(day).subtract(OperationService.earlDataDays ?? 0, 'day');
  return {startDate: DateUtils.dateToString(earliest.toDate()), endDate: day};
}
