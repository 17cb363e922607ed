import {useEffect, useEffectEvent, useRef, useSyncExternalStore} from 'react';
import {dateFlags, type DateFlag} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {subscribeToAppState} from '@/forms/scan/useAppState';

/** Today's date. Phones keep the app open overnight: in the morning it comes to the front with another one. */
export const useToday = () => useSyncExternalStore(subscribeToAppState, () => DateUtils.getNowDate());

/** Calls back once another day has begun, with the one before. */
export function useNewDay(begin: (before: string) => void) {
  const today = useToday();
  const held = useRef(today);
  const tell = useEffectEvent(begin);
  useEffect(() => {
    const before = held.current;
    held.current = today;
    if (before !== today) tell(before);
  }, [today]);
}

/** What was chosen by name on an earlier day, as the name means it now: "today" moves on. Picked days stay. */
export function renewDays(params: Params, chosenOn: string, usual?: DateFlag): Params {
  const [before, now] = [getRanges(chosenOn, usual), getRanges(DateUtils.getNowDate(), usual)];
  const renewed = {...params};
  for (const start of Object.keys(params)) {
    const end = start.replace(/^start|Start/, (word) => (word === 'start' ? 'end' : 'End'));
    const place = before.findIndex(
      ({startDate, endDate}) => startDate === params[start] && endDate === params[end],
    );
    if (end === start || !params[start] || !now[place]) continue;
    renewed[start] = now[place].startDate;
    renewed[end] = now[place].endDate;
  }
  return renewed;
}

/** All that has a name, and the last days of who may look back only so far. The usual name counts before its likes. */
function getRanges(day: string, usual: DateFlag = 'today') {
  const names = [usual, ...(Object.keys(dateFlags) as DateFlag[])];
  const earliest = dayjs(day).subtract(OperationService.earlDataDays ?? 0, 'day');
  return [
    ...names.map((name) => DateUtils.dateFlagToTimeInterval(name, day)),
    {startDate: DateUtils.dateToString(earliest.toDate()), endDate: day},
  ];
}
