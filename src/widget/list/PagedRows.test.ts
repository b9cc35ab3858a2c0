/*
 * Drives `PagedRows` through paging, failures and overlapping requests, and compares what it holds
 * afterwards. Where the order of replies matters, `slowServer` keeps each request open until the
 * test answers it; elsewhere a loader slices an array that the test may change between requests.
 * `settled` lets the replies take effect before `held` is read.
 */
import { expect, test, vi } from 'vitest';

import { PagedRows } from './PagedRows';
import { RefreshState } from './RefreshState';

const { HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData, Idle } = RefreshState;

/** A server whose answers the test gives one by one, in any order. */
function slowServer() {
  // In the order of the requests: `at(-1)` is the latest one, `at(-2)` the one before it.
  const calls: { cursor: number; answer: (rows: number[] | 'refused' | 'broken') => void }[] = [];
  const load = vi.fn(
    (cursor: number) =>
      new Promise<{ success: boolean; data: number[] }>((resolve, reject) => {
        const answer = (rows: number[] | 'refused' | 'broken') => {
          if (rows === 'broken') reject(new Error('fail code=1'));
          else if (rows === 'refused') resolve({ success: false, data: [] });
          else resolve({ success: true, data: rows });
        };
        calls.push({ cursor, answer });
      }),
  );
  return { load, calls };
}

/**
 * A timer fires after the promise callbacks that are already queued, and those that they queue in
 * turn, so an answer has reached the list by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/**
 * The first answer goes to a reload, later ones to `loadMore`. Each must settle before the next
 * request, as `loadMore` does nothing while the list is refreshing.
 */
async function listAfter(...answers: (number[] | 'refused' | 'broken')[]) {
  const { load, calls } = slowServer();
  const list = new PagedRows<number, number, unknown>({ load, pageLength: 3 });
  for (const [at, answer] of answers.entries()) {
    // Not awaited: the promise ends only after the answer that the next line gives.
    void (at === 0 ? list.reload() : list.loadMore());
    calls.at(-1)?.answer(answer);
    await settled();
  }
  return { list, calls, load };
}

// With a page length of 3, three rows leave the list open for more and fewer end it. In the last
// case the retry asks for the failed page again, so 4 follows 3.
test.each([
  { answers: [[]], refreshState: EmptyData, rows: [] },
  { answers: [[1, 2]], refreshState: NoMoreData, rows: [1, 2] },
  { answers: [[1, 2, 3]], refreshState: Idle, rows: [1, 2, 3] },
  { answers: [[1, 2, 3], [4]], refreshState: NoMoreData, rows: [1, 2, 3, 4] },
  { answers: [[1, 2, 3], []], refreshState: NoMoreData, rows: [1, 2, 3] },
  { answers: [[1, 2, 3], 'refused' as const], refreshState: Failure, rows: [1, 2, 3] },
  { answers: [[1, 2, 3], 'broken' as const, [4]], refreshState: NoMoreData, rows: [1, 2, 3, 4] },
])('pages $answers', async ({ answers, ...held }) => {
  const { list } = await listAfter(...answers);
  expect(list.held).toMatchObject(held);
});

test('a failed reload keeps the rows, and the retry reloads', async () => {
  const { list, calls } = await listAfter([1, 2, 3]);
  void list.pull();
  expect(list.held.refreshState).toBe(HeaderRefreshing);
  calls.at(-1)?.answer('refused');
  await settled();
  expect(list.held).toMatchObject({ rows: [1, 2, 3], refreshState: Failure });
  // The failed request was a reload, so this repeats it from offset 0 instead of asking for the
  // page at offset 3.
  void list.loadMore();
  expect(calls.at(-1)?.cursor).toBe(0);
});

test('only one page loads at a time, and a reload drops the page that comes late', async () => {
  const { list, calls, load } = await listAfter([1, 2, 3]);
  void list.loadMore();
  void list.loadMore();
  // The first page and one next page: the second `loadMore` found the list refreshing and
  // returned.
  expect(load).toHaveBeenCalledTimes(2);
  expect(list.held.refreshState).toBe(FooterRefreshing);
  void list.reload();
  // The reload wants two pages, since one was held and another was loading, but two rows are a
  // short page and end it early.
  calls.at(-1)?.answer([7, 8]);
  await settled();
  // The older request answers last. Its number is no longer the latest, so its rows are dropped.
  calls.at(-2)?.answer([4, 5, 6]);
  await settled();
  expect(list.held).toMatchObject({ rows: [7, 8], refreshState: NoMoreData });
});

test('a reload keeps as many pages as were held, and shows them at once', async () => {
  const server = Array.from({ length: 9 }, (_, at) => at + 1);
  const load = vi.fn(async (offset: number) => server.slice(offset, offset + 3));
  const list = new PagedRows({ load, pageLength: 3 });
  await list.reload();
  await list.loadMore();
  // Changes the 5 in the second page, so the new value shows only if the reload reads beyond the
  // first page.
  server[4] = 50;
  const seen: unknown[] = [];
  list.subscribe(() => seen.push(list.held));
  await list.reload();
  // One entry means one change: nothing is shown between the two pages that the reload reads.
  expect(seen).toMatchObject([{ rows: [1, 2, 3, 4, 50, 6], refreshState: Idle }]);

  // Whoever reaches the end meanwhile gets the next page, too.
  load.mockClear();
  // `loadMore` finds the reload under way and raises its goal from two pages to three, so the
  // offsets 0, 3 and 6 are asked once each.
  await Promise.all([list.reload(), list.loadMore()]);
  expect(list.held.rows).toHaveLength(9);
  expect(load).toHaveBeenCalledTimes(3);
  await list.pull();
  expect(list.held.rows).toHaveLength(3);
});

test('a row deleted during a reload does not come back with an older answer', async () => {
  const { list, calls } = await listAfter([1, 2]);
  void list.reload();
  // Changing rows during a reload starts another one. The answer [1, 2] then belongs to an
  // outdated request and cannot bring the 2 back.
  list.setRows((rows) => rows.filter((row) => row !== 2));
  calls.at(-2)?.answer([1, 2]);
  calls.at(-1)?.answer([1]);
  await settled();
  expect(list.held.rows).toEqual([1]);
});

test('a row deleted while the next page loads stays deleted', async () => {
  const { list, calls } = await listAfter([1, 2, 3]);
  void list.loadMore();
  // The page that arrives is joined to the rows as they are then, not as they were when it was
  // asked for.
  list.setRows((rows) => rows.filter((row) => row !== 2));
  calls.at(-1)?.answer([4]);
  await settled();
  expect(list.held.rows).toEqual([1, 3, 4]);
});

// A list known to be complete switches between its two end states as rows come and go. One that
// has more on the server stays idle while a row is left, and pulls again when none is.
test.each([
  { page: [1, 2], left: [], refreshState: EmptyData },
  { page: [], left: [1], refreshState: NoMoreData },
  { page: [1, 2, 3], left: [1], refreshState: Idle },
  { page: [1, 2, 3], left: [], refreshState: HeaderRefreshing },
])('$page changed to $left is in state $refreshState', async ({ page, left, refreshState }) => {
  const { list } = await listAfter(page);
  list.setRows(() => left);
  expect(list.held.refreshState).toBe(refreshState);
});

test('rows pushed into the next page show once, and the offset passes them', async () => {
  const server = [1, 2, 3, 4, 5, 6, 7];
  // Offset 0 gives two rows and later offsets three, to match the two page lengths below.
  const load = vi.fn(async (offset: number) => server.slice(offset, offset + (offset ? 3 : 2)));
  const list = new PagedRows({
    load,
    idOf: (row: number) => row,
    firstPageLength: 2,
    pageLength: 3,
  });
  await list.reload();
  // Offset 2 now gives [8, 1, 2]: one new row and two repeats. Three rows held and two repeats
  // make the next offset 5, then 8, where two rows end the list.
  server.unshift(10, 9, 8);
  while (list.held.refreshState === Idle) await list.loadMore();
  expect(list.held.rows.toSorted((a, b) => a - b)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  // An offset without them would ask for the same rows again, and for ever after a page of them.
  expect(load.mock.calls.flat()).toEqual([0, 2, 5, 8]);
});

test('bare data with more than rows, asked by the index of the page', async () => {
  // The null list counts as a page without rows and ends the paging. `data` stays that of the
  // first page, so the total remains 2.
  const pages = [
    { total: 2, list: [1, 2] },
    { total: 0, list: null },
  ];
  const list = new PagedRows({
    load: async (index: number) => pages[index],
    cursor: (_last: number | undefined, { pages }) => pages,
    rowsOf: (data) => data.list,
    pageLength: 2,
  });
  await list.reload();
  await list.loadMore();
  expect(list.held).toEqual({ rows: [1, 2], refreshState: NoMoreData, data: pages[0] });
});
