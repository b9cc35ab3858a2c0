import { twoDigits } from '@/core/dateFormat';
import { readTime } from '@/core/offerTerms';
import { validators } from '@/core/validators';

/**
 * When an offer holds, as "2026-03-05 09:30:00". Both are empty for an offer without a limit. A time
 * that is not one yet stands there as it was typed, so whoever sends a window asks `windowRefusal`.
 */
export interface TimeWindow {
  limit_start_time: string;
  limit_end_time: string;
}

/** Some hours of one day. The month 0 stands for no limit. */
export interface WindowChoice {
  month: number;
  day: number;
  from: string;
  to: string;
}

/** A month that lies half a year back or further is one of the next year. A nearer one is over. */
const yearOf = (month: number, now: Date) =>
  now.getFullYear() + (now.getMonth() + 1 - month >= 6 ? 1 : 0);

export const daysOf = (month: number, now = new Date()) =>
  new Date(yearOf(month, now), month, 0).getDate();

export const wrongTime = '请输入正确的时间格式';

export const isClockTime = (text: string) => validators.hourRegExp(`${text}:00`);

/** Why a server would refuse a window, if so. */
export function windowRefusal(
  { limit_start_time: start, limit_end_time: end }: TimeWindow,
  now = new Date(),
): string | false {
  if ([start, end].some((time) => time && !validators.hourRegExp(time.slice(11)))) return wrongTime;
  if (end && start >= end) return '结束时间需晚于开始时间';
  return readTime(end) <= now.getTime() && '结束时间已过，请重新设置时间';
}

export function choiceOf({
  limit_start_time: start,
  limit_end_time: end,
}: TimeWindow): WindowChoice {
  const [, month = 0, day = 1, to = '00:00'] = /-(\d+)-(\d+) (.*):\d\d$/.exec(end) ?? [];
  const [, from = '00:00'] = / (.*):\d\d$/.exec(start) ?? [];
  return { month: Number(month), day: Number(day), from, to };
}

export function windowOf({ month, day, from, to }: WindowChoice, now = new Date()): TimeWindow {
  if (month === 0) return { limit_start_time: '', limit_end_time: '' };
  const held = Math.min(day, daysOf(month, now));
  const date = `${yearOf(month, now)}-${twoDigits(month)}-${twoDigits(held)}`;
  return { limit_start_time: `${date} ${from}:00`, limit_end_time: `${date} ${to}:00` };
}
