import { useLayoutEffect, useSyncExternalStore } from 'react';
import type { DataOf } from '../record/answers';
import { useKeyed } from '../record/useKeyed';
import { type Reloads, useReloads } from '../record/useReloads';
import { PagedRows, type Paging } from './PagedRows';
import type { RefreshStateValue } from './RefreshState';

/** Rows, bare or in a reply; nothing when they could not be loaded. */
type Page<Row> = Row[] | { success: boolean; data: Row[] } | null | undefined;

type Options<Row, Cursor, Answer> = Paging<Row, Cursor, Answer> & Reloads;
type WithRowsOf<Row, Cursor, Answer> = Options<Row, Cursor, Answer> &
  Required<Pick<Paging<Row, Cursor, Answer>, 'rowsOf'>>;
type OnlyRows<Row, Cursor> = Omit<Options<Row, Cursor, Page<Row>>, 'rowsOf'>;
type Unpaged<T> = Omit<T, 'cursor' | 'pageLength' | 'firstPageLength'>;

export interface PagedList<Row, Data = Row[]> {
  rows: Row[];
  /** All that came with the first page; nothing until it has come. */
  data: Data | undefined;
  setRows: (change: (rows: Row[]) => Row[]) => void;
  reload: () => Promise<void>;
  /** The props of a `ZFlatList`. */
  list: {
    data: Row[];
    refreshState: RefreshStateValue;
    onHeaderRefresh: () => Promise<void>;
    onFooterRefresh: () => Promise<void>;
    keyExtractor?: (row: Row) => string;
  };
}

/**
 * The rows of a list screen and their paging:
 *
 *     const bills = usePagedList({
 *       load: (timestamp: number) => new ServiceBill().callGetBillList({ timestamp, kind }),
 *       cursor: (last) => last?.create_time ?? 0,
 *       keys: [kind],
 *       events: [EventNames.balanceAccount],
 *     });
 *     return <ZFlatList {...bills.list} renderItem={…} />;
 *
 * Without `cursor` the loader is given the offset; `(_, { pages }) => pages` gives it a page's index.
 */
export function usePagedList<Row, Answer, Cursor = number>(
  options: WithRowsOf<Row, Cursor, Answer>,
): PagedList<Row, DataOf<Answer>>;
export function usePagedList<Row, Cursor = number>(options: OnlyRows<Row, Cursor>): PagedList<Row>;
export function usePagedList<Row, Cursor, Answer>(options: Options<Row, Cursor, Answer>) {
  return useRows(options);
}

/** The same for a list that comes in one reply. With `rowsOf`, `data` holds its other fields. */
export function useWholeList<Row, Answer>(
  options: Unpaged<WithRowsOf<Row, void, Answer>>,
): PagedList<Row, DataOf<Answer>>;
export function useWholeList<Row>(options: Unpaged<OnlyRows<Row, void>>): PagedList<Row>;
export function useWholeList<Row, Answer>(options: Options<Row, void, Answer>) {
  return useRows({ ...options, cursor: () => {}, pageLength: Number.POSITIVE_INFINITY });
}

function useRows<Row, Cursor, Answer>(
  options: Options<Row, Cursor, Answer>,
): PagedList<Row, unknown> {
  const pages = useKeyed(() => new PagedRows(options), options.keys);
  const { rows, refreshState, data } = useSyncExternalStore(pages.subscribe, () => pages.held);
  useLayoutEffect(() => {
    pages.paging = options;
  });
  useReloads(pages, options);

  const { reload, pull, loadMore, setRows } = pages;
  const { idOf } = options;
  const list = {
    data: rows,
    refreshState,
    onHeaderRefresh: pull,
    onFooterRefresh: loadMore,
    ...(idOf && { keyExtractor: (row: Row) => String(idOf(row)) }),
  };
  return { rows, data, setRows, reload, list };
}
