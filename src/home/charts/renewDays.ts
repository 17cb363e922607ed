import {useSyncExternalStore} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import type {DateFlag} from '@/core/dates/dateFlags';
import type {Params} from '@/core/net/SimpleHTTPService';
import {subscribeToAppState} from '@/forms/scan/useAppState';

/** Today's date. Phones keep the app open overnight: in the morning it comes to the front with another one. */
export const useToday = () => useSyncExternalStore(subscribeToAppState, () => DateUtils.getNowDate());

/** The names that charts offer for their days. */
const names: DateFlag[] = [
  ...(['yesterday', 'today', 'tomorrow', 'this_week', 'this_month', 'last_month'] as const),
  ...(['this_year', 'last_year', 'past_month', 'past_year'] as const),
];

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** What was chosen by name on an earlier day, as the name means it now: "today" moves on. Picked days stay. */
export function renewDays(params: Params, chosenOn: string): Params {
  const name = DateUtils.getDateFlag(names, textOf(params.startDate), textOf(params.endDate), chosenOn);
  return {...params, ...(name && DateUtils.dateFlagToTimeInterval(name))};
}
