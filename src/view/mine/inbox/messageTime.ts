/*
 * Divides a nanosecond timestamp down to whole milliseconds, which getFormatDateStr then turns
 * into text.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { nanosecondsPerMillisecond } from '@/core/durations';

export const messageTime = ({ create_timestamp }: { create_timestamp: number }) =>
  getFormatDateStr(Math.round(create_timestamp / nanosecondsPerMillisecond));
