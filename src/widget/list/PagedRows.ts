import { ListLength } from '@/core/Util';
import { type DataOf, dataOf } from '../record/answers';
import { isRefreshing, RefreshState, type RefreshStateValue } from './RefreshState';

/** How far a list has come: the rows that the server has handed out, and in how many pages. */
interface Progress {
  offset: number;
  pages: number;
}

export interface Paging<Row, Cursor, Answer> {
  /** Asks for the page after a cursor. Gives a reply or bare data; a failed call may also throw. */
  load: (cursor: Cursor) => Promise<Answer>;
  /** Where the rows are, in data that hold more than rows. */
  rowsOf?: (data: DataOf<Answer>) => Row[] | null | undefined;
  /** What the server wants to know of the last row or the pages so far; without it, the offset. */
  cursor?: (last: Row | undefined, progress: Progress) => Cursor;
  /** A shorter page is the last one. */
  pageLength?: number;
  /** For a list whose first page has another length. */
  firstPageLength?: number;
  /** Tells rows apart: one that has moved into the next page meanwhile is not shown twice. */
  idOf?: (row: Row) => string | number;
}

interface Held<Row, Data> {
  rows: Row[];
  refreshState: RefreshStateValue;
  /** All that came with the first page, as a total beside the rows. */
  data?: Data;
}

const { Idle, HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData } = RefreshState;

/** The rows of a list that the server hands out page by page. */
export class PagedRows<Row, Cursor, Answer> {
  held: Held<Row, DataOf<Answer>> = { rows: [], refreshState: HeaderRefreshing };

  /** Only the reply to the latest request counts. */
  private latestRequest = 0;
  private wasReload = true;
  private pages = 0;
  /** Rows that came a second time: the server counts them in its offsets. */
  private repeats = 0;
  private onChange: (() => void) | undefined;

  constructor(public paging: Paging<Row, Cursor, Answer>) {}

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
    };
  };

  /** Starts again from the first page; the rows stay until it has come. */
  reload = () => this.ask(true);

  /** Adds the next page, or repeats what has failed. */
  loadMore = async () => {
    const { refreshState } = this.held;
    if (isRefreshing(refreshState)) return;
    await this.ask(this.wasReload && refreshState === Failure);
  };

  /** Changes rows in place, as after a deletion. */
  setRows = (change: (rows: Row[]) => Row[]) => {
    const rows = change(this.held.rows);
    const { refreshState } = this.held;
    const isWhole = refreshState === NoMoreData || refreshState === EmptyData;
    this.hold(isWhole ? { rows, refreshState: rows.length ? NoMoreData : EmptyData } : { rows });
    // The last row on screen is gone, but the server has more.
    if (refreshState === Idle && rows.length === 0) void this.reload();
  };

  /** Replies that are still to come change nothing any more. */
  close = () => {
    this.latestRequest++;
  };

  private async ask(isReload: boolean) {
    const request = ++this.latestRequest;
    this.wasReload = isReload;
    this.hold({ refreshState: isReload ? HeaderRefreshing : FooterRefreshing });
    const data = await dataOf(() => this.paging.load(this.cursor(isReload)));
    if (request !== this.latestRequest) return;
    if (data === undefined) this.hold({ refreshState: Failure });
    else this.add(data, isReload);
  }

  private cursor(isReload: boolean): Cursor {
    const { rows } = this.held;
    const { cursor = (_last, { offset }) => offset as Cursor } = this.paging;
    if (isReload) return cursor(undefined, { offset: 0, pages: 0 });
    return cursor(rows.at(-1), { offset: rows.length + this.repeats, pages: this.pages });
  }

  private add(data: DataOf<Answer>, isReload: boolean) {
    const { rowsOf, pageLength = ListLength, firstPageLength = pageLength } = this.paging;
    // The older services say "no rows" with a null or an empty text.
    const found = data && rowsOf ? rowsOf(data) : data;
    const page: Row[] = Array.isArray(found) ? found : [];
    const added = isReload ? page : this.unknownOf(page);
    const rows = isReload ? page : [...this.held.rows, ...added];
    this.pages = isReload ? 1 : this.pages + 1;
    this.repeats = isReload ? 0 : this.repeats + page.length - added.length;
    const isLast = page.length < (isReload ? firstPageLength : pageLength);
    this.hold({
      rows,
      refreshState: rows.length === 0 ? EmptyData : isLast ? NoMoreData : Idle,
      data: isReload ? data || undefined : this.held.data,
    });
  }

  private unknownOf(page: Row[]) {
    const { idOf } = this.paging;
    if (!idOf) return page;
    const known = new Set(this.held.rows.map(idOf));
    return page.filter((row) => !known.has(idOf(row)));
  }

  private hold(change: Partial<typeof this.held>) {
    this.held = { ...this.held, ...change };
    this.onChange?.();
  }
}
