import { twoDigits } from '@/core/dateFormat';
import { validators } from '@/core/validators';

/** When an offer holds, as "2026-03-05 09:30:00". Both are empty for an offer without a limit. */
export interface TimeWindow {
  limit_start_time: string;
  limit_end_time: string;
}

/** Some hours of one day of this year. The month 0 stands for no limit. */
export interface WindowChoice {
  month: number;
  day: number;
  from: string;
  to: string;
}

export const daysOf = (month: number, year = new Date().getFullYear()) =>
  new Date(year, month, 0).getDate();

export const isClockTime = (text: string) => validators.hourRegExp(`${text}:00`);

export function choiceOf({
  limit_start_time: start,
  limit_end_time: end,
}: TimeWindow): WindowChoice {
  const [, month = 0, day = 1, to = '00:00'] = /-(\d+)-(\d+) (\d\d:\d\d)/.exec(end) ?? [];
  const [from = '00:00'] = /\d\d:\d\d/.exec(start) ?? [];
  return { month: Number(month), day: Number(day), from, to };
}

/** Nothing while one of the two times is none. */
export function windowOf(
  { month, day, from, to }: WindowChoice,
  year = new Date().getFullYear(),
): TimeWindow | undefined {
  if (month === 0) return { limit_start_time: '', limit_end_time: '' };
  if (!isClockTime(from) || !isClockTime(to)) return undefined;
  const date = `${year}-${twoDigits(month)}-${twoDigits(Math.min(day, daysOf(month, year)))}`;
  return { limit_start_time: `${date} ${from}:00`, limit_end_time: `${date} ${to}:00` };
}
