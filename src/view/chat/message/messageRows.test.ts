/*
 * Checks how messages merge into the rows of a chat, newest first with times between them, and how
 * the bar of a message opens and closes. The results feed the next call, as in a running chat, so
 * the tests also cover merging into rows that already hold times.
 */
import { expect, test } from 'vitest';
import { MessageViewEntity } from '@/service/im/chatRecords';
import { type ChatRow, isItem, mergeItems, toggleBar } from './messageRows';

const minute = 60_000;

const item = (messageId: string, timestamp: number, fields: Partial<MessageViewEntity> = {}) =>
  Object.assign(new MessageViewEntity(), { messageId, timestamp, ...fields });

/**
 * Shortens rows for comparison: an item becomes its id, followed by its place unless that is 0,
 * and a time becomes its minutes.
 */
const brief = (rows: ChatRow[]) =>
  rows.map((row) => (isItem(row) ? row.messageId + (row.place || '') : row.timestamp / minute));

test('the time stands above the first message and after more than five silent minutes', () => {
  const five = 5 * minute;
  // b comes exactly five minutes after a and gets no time; c comes one millisecond more than that
  // after b and gets one. As the newest is first, a time follows its message in the array.
  const rows = mergeItems([], [item('a', 0), item('b', five), item('c', 2 * five + 1)]);
  expect(brief(rows)).toEqual(['c', (2 * five + 1) / minute, 'b', 'a', 0]);
  expect(mergeItems([], [])).toEqual([]);
});

test('older pages, new messages and new states find their places', () => {
  let rows = mergeItems([], [item('c', 3), item('b', 2, { isSending: true })]);
  // The last argument marks an older page. It settles equal timestamps: a2 shares 2 with b and
  // goes behind it, while d, merged without the flag, shares 3 with c and goes before it.
  rows = mergeItems(rows, [item('a2', 2), item('a1', 1)], true);
  rows = mergeItems(rows, [item('d', 3)]);
  // The same id replaces the item instead of adding one, and isSending does not survive from the
  // old state.
  rows = mergeItems(rows, [item('b', 2, { sendSuccess: false })]);
  expect(rows.filter(isItem).map(({ messageId }) => messageId)).toEqual([
    'd',
    'c',
    'b',
    'a2',
    'a1',
  ]);
  expect(rows.filter(isItem)[2]).toMatchObject({ isSending: false, sendSuccess: false });
});

test('each element of a message keeps its own item', () => {
  // Id and place together identify an item, so the new text reaches place 1 and leaves the other
  // element alone.
  const rows = mergeItems([], [item('a', 1, { place: 1, text: 'two' }), item('a', 1)]);
  const again = mergeItems(rows, [item('a', 1, { place: 1, text: 'new' })]);
  expect(again.filter(isItem).map(({ text }) => text)).toEqual(['new', '']);
});

test('one bar is open at a time', () => {
  const open = (rows: ChatRow[]) =>
    rows.filter((row) => isItem(row) && row.isShowItem).map((row) => brief([row])[0]);
  const at = (rows: ChatRow[], index: number) => rows[index] as MessageViewEntity;
  const rows = mergeItems([], [item('b', 2), item('a', 1)]);
  // Each toggle takes its item from the rows the previous one returned. Opening a closes b, and
  // toggling a again leaves no bar open.
  const first = toggleBar(rows, at(rows, 0));
  expect(open(first)).toEqual(['b']);
  const second = toggleBar(first, at(first, 1));
  expect(open(second)).toEqual(['a']);
  expect(open(toggleBar(second, at(second, 1)))).toEqual([]);
});
