/*
 * Feeds `Loading` and `allOf` hand-made answers and compares what they hold or give afterwards.
 * The race test leaves its promises open and settles them by index, so that replies can overtake
 * each other.
 */
import { expect, test, vi } from 'vitest';
import { allOf } from './answers';
import { Loading } from './Loading';

vi.spyOn(console, 'warn').mockImplementation(() => {});

/** A record whose answers the test gives one by one, in any order. */
function slowRecord() {
  const answers: ((answer: unknown) => void)[] = [];
  const record = new Loading(() => new Promise<unknown>((resolve) => answers.push(resolve)));
  const answer = (at: number, data: string) => {
    answers[at]?.({ success: true, data });
    // A timer fires only after the pending promise callbacks, so by then `reload` has taken or
    // dropped the answer.
    return new Promise((resolve) => setTimeout(resolve));
  };
  return { record, answer };
}

// Only undefined and null count as failure, which is why a balance of 0 must come through as data.
test.each<[string, () => Promise<unknown>, unknown]>([
  ['a reply', async () => ({ success: true, data: { id: 1 } }), { id: 1 }],
  ['a reply with a balance of nothing', async () => ({ success: true, data: 0 }), 0],
  ['bare data', async () => ({ id: 1 }), { id: 1 }],
  ['a refusal with its defaults', async () => ({ success: false, data: { id: 0 } }), undefined],
  ['an exception', () => Promise.reject(new Error('fail code=1')), undefined],
  ['no record', async () => null, undefined],
])('%s', async (_name, load, data) => {
  const record = new Loading(load);
  await record.reload();
  // `toEqual` passes over keys that are undefined, so the `reason` that `reload` also stores need
  // not be listed.
  expect(record.held).toEqual({ data, isLoading: false, isFailed: data === undefined });
});

test('data outlast a later failure', async () => {
  const record = new Loading(async () => ({ success: true, data: 'paid' }));
  await record.reload();
  record.load = async () => ({ success: false, data: '' });
  expect(await record.reload()).toBeUndefined();
  expect(record.held).toEqual({ data: 'paid', isLoading: false, isFailed: true });
});

test('a reply older than a newer request, an edit or the closing changes nothing', async () => {
  const { record, answer } = slowRecord();
  void record.reload();
  void record.reload();
  await answer(1, 'newer');
  await answer(0, 'older');
  expect(record.held.data).toBe('newer');

  void record.reload();
  // An edit during a load starts another request, the fourth. That makes answer 2 outdated and
  // leaves answer 3 open for the check after `close`.
  record.setData(() => 'edited');
  await answer(2, 'before the edit');
  expect(record.held.data).toBe('edited');

  record.close();
  await answer(3, 'too late');
  expect(record.held.data).toBe('edited');
});

test('several calls give all their data or none', async () => {
  const order = Promise.resolve({ success: true, data: 'order' });
  expect(await allOf({ order, fen: Promise.resolve(0) })).toEqual({ order: 'order', fen: 0 });
  // `dataOf` catches the rejection and gives undefined, which empties the whole result although
  // the order came.
  expect(await allOf({ order, fen: Promise.reject(new Error('fail')) })).toBeUndefined();
});
