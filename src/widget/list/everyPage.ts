import { ListLength } from '@/core/Util';

type Known = { id: string } | { id_: string };

const idOf = (row: Known) => ('id_' in row ? row.id_ : row.id);

/**
 * A whole list, for a screen that does not page: after a full page it asks for the next. Nothing
 * when one of them fails. Where the server alone decides how long a page is, `pageLength` is 1: only
 * an empty one is the last.
 */
export async function everyPage<Row extends Known>(
  load: (held: Row[]) => Promise<{ success: boolean; data: Row[] }>,
  pageLength = ListLength,
): Promise<Row[] | undefined> {
  const held: Row[] = [];
  for (;;) {
    const { success, data } = await load(held);
    if (!success) return undefined;
    // A server that does not page answers with the same rows again.
    const added = data.filter((row) => !held.some((other) => idOf(other) === idOf(row)));
    held.push(...added);
    if (added.length < pageLength) return held;
  }
}
