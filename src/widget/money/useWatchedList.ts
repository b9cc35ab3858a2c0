import { useRef } from 'react';
import { isOutcomeUnknown } from '@/core/records';
import { cancelled, type Outcome } from '../form/submitOnce';

interface Row {
  id: string;
  /** By the server's clock, as a text that grows with time. */
  time: string;
}

/** One page of a list, the newest first; nothing when it cannot be read. */
type Load<Found> = (before?: string) => Promise<Found[] | undefined>;

/** The row that has joined the list, `false` if none has, nothing when that cannot be told. */
type Look<Found> = (isEarlier?: boolean) => Promise<Found | false | undefined>;

async function watch<Found extends Row>(load: Load<Found>) {
  const known = await load();
  if (!known) return undefined;
  const since = known[0]?.time ?? '';
  const isNew = ({ id, time }: Found) => time >= since && known.every((one) => one.id !== id);

  return async function find(
    fits: (row: Found) => boolean,
    before?: string,
  ): Promise<Found | false | undefined> {
    const page = await load(before);
    const found = page?.find((row) => fits(row) && isNew(row));
    if (found) return found;
    const last = page?.at(-1);
    // Much may have come in meanwhile.
    return last && isNew(last) ? find(fits, last.time) : page && false;
  };
}

/**
 * For a request that has no id of its own. It reads the list that the new thing will join before it
 * sends. Until an attempt's outcome is known, the next one only sends if that has come to nothing,
 * even when it asks for something else.
 */
export function useWatchedList<Found extends Row>(load: Load<Found>) {
  const inDoubt = useRef<Look<Found>>(undefined);

  return async <Reply extends Outcome>(
    fits: (row: Found) => boolean,
    send: (look: Look<Found>) => Promise<Reply>,
  ) => {
    const isCleared = !!inDoubt.current;
    if (inDoubt.current) {
      const earlier = await inDoubt.current();
      if (earlier === undefined) return cancelled;
      inDoubt.current = undefined;
      if (earlier) return { success: true, data: earlier };
    }
    const find = await watch(load);
    if (!find) return cancelled;
    // An attempt that another visit of the screen has left in doubt is in the list already, if at all.
    const look: Look<Found> = async (isEarlier) =>
      isEarlier && !isCleared ? undefined : find(fits);
    const reply = await send(look);
    inDoubt.current = isOutcomeUnknown(reply) ? look : undefined;
    return reply;
  };
}
