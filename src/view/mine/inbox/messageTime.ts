import { getFormatDateStr } from '@/core/dateFormat';

/** The server counts a message's time in nanoseconds. */
export const messageTime = ({ create_timestamp }: { create_timestamp: number }) =>
  getFormatDateStr(Math.round(create_timestamp / 1_000_000));
