import { twoDigits } from '@/core/dateFormat';
import { Util } from '@/core/Util';

const two = (part: number) => twoDigits(Math.floor(part));

/** As "1天02时03分04秒". Empty when the deadline has passed, or is no time at all. */
export function timeLeft(deadline: string, now: number): string {
  const seconds = (Util.getTimestamp(deadline) - now) / 1000;
  if (!(seconds >= 0)) return '';
  const [minutes, hours] = [seconds / 60, seconds / 3600];
  return `${Math.floor(hours / 24)}天${two(hours % 24)}时${two(minutes % 60)}分${two(seconds % 60)}秒`;
}
