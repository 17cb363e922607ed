import {dayjs} from '@/core/dates/dayjs';

/** The moment that a date picker starts at. Without a readable text it starts at now. */
export function toDate(text: string | undefined) {
  const moment = dayjs(text ?? '');
  return moment.isValid() ? moment.toDate() : undefined;
}
