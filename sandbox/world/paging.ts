import { Format, timePattern } from '@/core/dateFormat';
import { ListLength } from '@/core/Util';

let newest = 0;

/** Now, in milliseconds; never the same twice, so that lists can be paged by it. */
export function nextTime(): number {
  newest = Math.max(Date.now(), newest + 1);
  return newest;
}

/** Sorts the newest to the front. */
export const byNewest = (one: { time: number }, other: { time: number }) => other.time - one.time;

/** The newest rows that are older than the last one that the app holds; 0 when it holds none. */
export function pageOf<Row>(rows: Row[], timeOf: (row: Row) => number, before: number): Row[] {
  return rows
    .filter((row) => !before || timeOf(row) < before)
    .sort((one, other) => timeOf(other) - timeOf(one))
    .slice(0, ListLength);
}

/** For the older lists, whose cursor is a text. Its fraction tells rows of one second apart. */
export const stampOf = (time: number) =>
  `${Format(new Date(time), timePattern)}.${String(time % 1000).padStart(3, '0')}`;

/** A page after such a cursor. The phone's own clock has no fraction, and means its second too. */
export function pageAfterStamp<Row extends { time: number }>(rows: Row[], stamp: string): Row[] {
  const isOlder = (own: string) =>
    stamp.includes('.') ? own < stamp : own.slice(0, stamp.length) <= stamp;
  const older = rows.filter(({ time }) => isOlder(stampOf(time)));
  return pageOf(older, ({ time }) => time, 0);
}

export interface PageRequest {
  skip_number: number;
  page_size: number;
}

/** For the lists that are paged by how many rows the app holds. */
export const pageFrom = <Row>(rows: Row[], held: number, size = ListLength) =>
  rows.slice(Math.max(0, held)).slice(0, Math.max(0, size));

/** The same where the app names the size of a page, too. */
export const slicePage = <Row>(rows: Row[], { skip_number, page_size }: PageRequest) =>
  pageFrom(rows, skip_number, Math.min(page_size, 50));
