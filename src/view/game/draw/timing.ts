import { day, minute } from '@/core/durations';
import { Util } from '@/core/Util';
import type { ActivityRules } from '@/service/records/draws';

export const cellCount = 8;

const fastSteps = 31;
/** The first step on which the highlight is slow enough to stop. */
const firstStop = fastSteps + 11;

/** The milliseconds before a step of the highlight, counted from 1. */
export const delayBefore = (step: number) =>
  step <= fastSteps ? 100 : 200 + (step - fastSteps) * 10;

/** A prize that is on no cell ends the run after one slow round. */
export const isLastStep = (step: number, isOnPrize: boolean) =>
  step >= firstStop && (isOnPrize || step >= firstStop + cellCount - 1);

type Period = Pick<ActivityRules, 'start_time' | 'end_time'>;

/** Where a moment lies. The first and the last second belong to the period. */
export function placeIn({ start_time, end_time }: Period, now = Date.now()) {
  const second = now - (now % 1000);
  if (Util.getTimestamp(start_time) > second) return 'before';
  return Util.getTimestamp(end_time) < second ? 'after' : 'within';
}

/**
 * After how many milliseconds the rules are worth another look. The next period has draws of its own;
 * the longer an activity has been over, the less often it is asked for.
 */
export function pauseBeforeReload(
  { closed, end_time }: Pick<ActivityRules, 'closed' | 'end_time'>,
  now = Date.now(),
): number {
  const overFor = now - Util.getTimestamp(end_time) || 0;
  if (!closed && overFor < 0) return Math.min(2000 - overFor, day);
  return Math.min(Math.max(overFor + 2000, 30_000), 5 * minute);
}
