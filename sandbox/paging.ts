let newest = 0;

/** Now, in milliseconds; never the same twice, so that lists can be paged by it. */
export function nextTime(): number {
  newest = Math.max(Date.now(), newest + 1);
  return newest;
}

const pageSize = 10;

/** The newest rows that are older than the last one that the app holds; 0 when it holds none. */
export function pageOf<Row>(rows: Row[], timeOf: (row: Row) => number, before: number): Row[] {
  return rows
    .filter((row) => !before || timeOf(row) < before)
    .sort((one, other) => timeOf(other) - timeOf(one))
    .slice(0, pageSize);
}
