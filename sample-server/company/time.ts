/** Dates and times as the server writes them, in local time. */

const two = (part: number) => String(part).padStart(2, '0');

/** "YYYY-MM-DD HH:mm" */
export const minuteOf = (time: Date) =>
  `${time.getFullYear()}-${two(time.getMonth() + 1)}-${two(time.getDate())} ${two(time.getHours())}:${two(time.getMinutes())}`;

export const now = () => minuteOf(new Date());

/** The day so many days after today, "YYYY-MM-DD". */
export function day(offset = 0) {
  const date = new Date();
  date.setDate(date.getDate() + offset);
  return minuteOf(date).slice(0, 10);
}
