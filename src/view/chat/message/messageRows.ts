import { imUtil, MessageViewEntity, type TimeRow } from '@/service/im/chatRecords';

export type ChatRow = MessageViewEntity | TimeRow;

/** In milliseconds: a longer silence is followed by a row with the time. */
const longestSilence = 300_000;

export const isItem = (row: ChatRow): row is MessageViewEntity => 'messageId' in row;

export const keyOf = (row: ChatRow): string =>
  isItem(row) ? `${row.messageId} ${row.place}` : `time ${row.timestamp}`;

/**
 * The rows, the newest first, with the items of a batch added, or put in the place of their
 * former selves. Of items with equal times those that came later are the newer ones, unless the
 * batch is a page of older history.
 */
export function mergeItems(rows: ChatRow[], batch: MessageViewEntity[], isOlder = false) {
  const added = new Map(batch.map((item) => [keyOf(item), item]));
  const known = rows.filter(isItem).map((item) => {
    const key = keyOf(item);
    const next = added.get(key);
    added.delete(key);
    return next ?? item;
  });
  const items = isOlder ? [...known, ...added.values()] : [...added.values(), ...known];
  return withTimes(items.sort((one, other) => other.timestamp - one.timestamp));
}

/** Puts the time above the oldest item, and above each that follows a long silence. */
function withTimes(items: MessageViewEntity[]): ChatRow[] {
  return items.flatMap((item, at) => {
    const older = items[at + 1];
    const isAfterSilence = !older || item.timestamp - older.timestamp > longestSilence;
    return isAfterSilence ? [item, imUtil.getTimeModel(item.timestamp)] : [item];
  });
}

/** Opens or closes the bar of one item; of all others it closes. */
export const toggleBar = (rows: ChatRow[], item: MessageViewEntity): ChatRow[] =>
  rows.map((row) => {
    if (!isItem(row)) return row;
    const isShowItem = row === item && !row.isShowItem;
    return isShowItem === row.isShowItem
      ? row
      : Object.assign(new MessageViewEntity(), row, { isShowItem });
  });
