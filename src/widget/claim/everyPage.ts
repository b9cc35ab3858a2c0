import { ListLength } from '@/core/Util';

/**
 * A whole list, for a screen that does not page: after a full page it asks for the next. Nothing
 * when one of them fails.
 */
export async function everyPage<Row extends { id: string }, Shown>(
  shown: (row: Row) => Shown,
  load: (held: NoInfer<Row>[]) => Promise<{ success: boolean; data: NoInfer<Row>[] }>,
): Promise<Shown[] | undefined> {
  const held: Row[] = [];
  for (;;) {
    const { success, data } = await load(held);
    if (!success) return undefined;
    // A server that does not page answers with the same rows again.
    const added = data.filter(({ id }) => !held.some((row) => row.id === id));
    held.push(...added);
    if (added.length < ListLength) return held.map(shown);
  }
}
