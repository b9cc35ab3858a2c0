// In milliseconds, as `Date` counts.
export const minute = 60_000;
export const hour = 60 * minute;
export const day = 24 * hour;

/** The server tells the times of messages and articles in nanoseconds. */
export const nanosecondsPerMillisecond = 1_000_000;
