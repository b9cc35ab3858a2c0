/*
 * Checks that a row is still found by its own time, even when that time has more digits than a
 * number holds exactly.
 */
import { expect, test } from 'vitest';
import { parseJson, writeJson } from '@/core/json';
import { isGoneAt } from './everyPage';

test.each(['1703606018123', '1703606018123456860'])(
  'a row of the time %s is found where it was',
  async (time) => {
    const row = parseJson(`{"time":${time}}`) as { time: number };
    // Answers with the row just for timestamps strictly later than its time.
    const load = async (timestamp: number) => ({
      success: true,
      data: BigInt(writeJson(timestamp)) > BigInt(time) ? [row] : [],
    });
    expect(await isGoneAt(row.time, load, (one) => one === row)).toBe(false);
  },
);
