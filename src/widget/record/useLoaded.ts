import { useLayoutEffect, useSyncExternalStore } from 'react';
import type { DataOf } from './answers';
import { Loading, type LoadState } from './Loading';
import { useKeyed } from './useKeyed';
import { type Reloads, useReloads } from './useReloads';

export interface Loaded<Data> extends LoadState<Data> {
  /** Gives what the call has brought, nothing if it failed. */
  reload: () => Promise<Data | undefined>;
  setData: (change: (data: Data) => Data) => void;
}

/**
 * The record that a screen is about:
 *
 *     const bill = useLoaded(() => new ServiceBill().callBillDetail({ id }), { keys: [id] });
 *     return <LoadedPage of={bill}>{(detail) => <InfoRows rows={rowsOf(detail)} />}</LoadedPage>;
 *
 * The loader gives a reply or bare data. A refusal, an exception and nothing at all are failures.
 */
export function useLoaded<Answer>(
  load: () => Promise<Answer>,
  reloads: Reloads = {},
): Loaded<DataOf<Answer>> {
  const loading = useKeyed(() => new Loading(load), reloads.keys);
  const held = useSyncExternalStore(loading.subscribe, () => loading.held);
  useLayoutEffect(() => {
    loading.load = load;
  });
  useReloads(loading, reloads);
  return { ...held, reload: loading.reload, setData: loading.setData };
}
