import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useAppEvent } from '../useAppEvent';
import { PagedRows, type Paging } from './PagedRows';

interface PagedListOptions<Row, Cursor> extends Paging<Row, Cursor> {
  /** Events after which the list loads anew. */
  events?: readonly string[];
}

/**
 * The rows of a list screen and their paging:
 *
 *     const bills = usePagedList({
 *       load: (timestamp: number) => new ServiceBill().callGetBillList({ timestamp }),
 *       cursor: (last) => last?.create_time ?? 0,
 *       events: [EventNames.balanceAccount],
 *     });
 *     return <ZFlatList {...bills.list} renderItem={…} />;
 *
 * A list that depends on a filter calls `reload` in an effect on the filter.
 */
export function usePagedList<Row, Cursor = number>(options: PagedListOptions<Row, Cursor>) {
  const [pages] = useState(() => new PagedRows(options));
  const { rows, refreshState } = useSyncExternalStore(pages.subscribe, () => pages.held);

  useLayoutEffect(() => {
    pages.paging = options;
  });
  useEffect(() => {
    void pages.reload();
    return pages.close;
  }, [pages]);
  useAppEvent(options.events ?? [], () => void pages.reload());

  const { reload, loadMore, setRows } = pages;
  const list = { data: rows, refreshState, onHeaderRefresh: reload, onFooterRefresh: loadMore };
  return { rows, setRows, reload, list };
}
