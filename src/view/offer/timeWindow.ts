import { twoDigits } from '@/core/dateFormat';
import { validators } from '@/core/validators';

/**
 * When an offer holds, as "2026-03-05 09:30:00". Both are empty for an offer without a limit. A time
 * that is not one yet stands there as it was typed, so whoever sends a window asks `windowRefusal`.
 */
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

export const wrongTime = '请输入正确的时间格式';

export const isClockTime = (text: string) => validators.hourRegExp(`${text}:00`);

export const windowRefusal = ({ limit_start_time, limit_end_time }: TimeWindow) =>
  [limit_start_time, limit_end_time].some(
    (time) => time !== '' && !validators.hourRegExp(time.slice(11)),
  ) && wrongTime;

export function choiceOf({
  limit_start_time: start,
  limit_end_time: end,
}: TimeWindow): WindowChoice {
  const [, month = 0, day = 1, to = '00:00'] = /-(\d+)-(\d+) (.*):\d\d$/.exec(end) ?? [];
  const [, from = '00:00'] = / (.*):\d\d$/.exec(start) ?? [];
  return { month: Number(month), day: Number(day), from, to };
}

export function windowOf(
  { month, day, from, to }: WindowChoice,
  year = new Date().getFullYear(),
): TimeWindow {
  if (month === 0) return { limit_start_time: '', limit_end_time: '' };
  const date = `${year}-${twoDigits(month)}-${twoDigits(Math.min(day, daysOf(month, year)))}`;
  return { limit_start_time: `${date} ${from}:00`, limit_end_time: `${date} ${to}:00` };
}
