import type { Claim } from '../world/claims';

/**
 * The newest first, after the row with this time. All come at once, so the older lists' first
 * cursor, which is the present in words, passes them all.
 */
export function claimsAfter<Kept extends { createTime: number }>(
  held: Kept[],
  cursor: unknown,
): Kept[] {
  const before = Number(cursor) || Number.POSITIVE_INFINITY;
  return held.filter(({ createTime }) => createTime < before).reverse();
}

/** What a row of any kind says of its claim. */
export const rowOf = ({ id, title, createTime, isStopped }: Claim) => ({
  id,
  title,
  create_time: createTime,
  deactivate: isStopped,
});

/** Two generations of clients post to one method: these take a text as well as a number. */
export const either = null as string | number | null;
