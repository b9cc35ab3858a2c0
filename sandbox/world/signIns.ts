import { formatDay } from '@/core/dateFormat';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { accounts, transfer } from './ledger';
import { people } from './people';

/** By the day of the streak; the last holds from then on. */
const rewards = [5, 6, 7, 8, 9, 10, 20];

const streaks = new Map<string, { lastDay: string; days: number }>();

function dayBefore(days: number): string {
  const date = new Date();
  date.setDate(date.getDate() - days);
  return formatDay(date);
}

/** Once a day by the server's clock: a phone's can be set to any day. */
export function signIn(personId: string) {
  const streak = streaks.get(personId);
  if (streak?.lastDay === dayBefore(0)) throw new Refusal('您今天已经签到过了');
  const days = streak?.lastDay === dayBefore(1) ? streak.days + 1 : 1;
  const points = rewards[Math.min(days, rewards.length) - 1] ?? 0;
  transfer(accounts.pointsPool, accounts.points(personId), points, { title: '每日签到' });
  streaks.set(personId, { lastDay: dayBefore(0), days });
  return { days, points };
}

/** For seeds and tests: the person has signed in on so many days in a row, the last `daysAgo`. */
export function setStreak(personId: string, days: number, daysAgo = 1): void {
  streaks.set(personId, { lastDay: dayBefore(daysAgo), days });
}

addControls({
  signInStreak: ({ of, days, daysAgo }: { of: string; days: number; daysAgo?: number }) =>
    setStreak(people.named(of).id, days, daysAgo),
});
