import { ListLength } from '@/core/Util';
import { isRefreshing, RefreshState, type RefreshStateValue } from './RefreshState';

/** The rows of a page, or the reply that holds them; nothing when they could not be loaded. */
type Page<Row> = Row[] | { success: boolean; data: Row[] } | undefined;

export interface Paging<Row, Cursor> {
  /** Asks the server for the page after a cursor. A refused or failed call may also throw. */
  load: (cursor: Cursor) => Promise<Page<Row>>;
  /** What the server wants to know of the last row; without it, the number of rows held. */
  cursor?: (last: Row | undefined) => Cursor;
  /** A shorter page is the last one. */
  pageLength?: number;
}

interface Held<Row> {
  rows: Row[];
  refreshState: RefreshStateValue;
}

/** The rows of a list that the server hands out page by page. */
export class PagedRows<Row, Cursor> {
  held: Held<Row> = { rows: [], refreshState: RefreshState.HeaderRefreshing };

  /** Only the reply to the latest request counts. */
  private latestRequest = 0;
  private wasReload = true;
  private onChange: (() => void) | undefined;

  constructor(public paging: Paging<Row, Cursor>) {}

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
    await this.ask(this.wasReload && refreshState === RefreshState.Failure);
  };

  /** Changes rows in place, as after a deletion. What is known of further pages stays. */
  setRows = (change: (rows: Row[]) => Row[]) => {
    this.hold({ rows: change(this.held.rows) });
  };

  /** Replies that are still to come change nothing any more. */
  close = () => {
    this.latestRequest++;
  };

  private async ask(isReload: boolean) {
    const request = ++this.latestRequest;
    const { HeaderRefreshing, FooterRefreshing, Failure } = RefreshState;
    this.wasReload = isReload;
    this.hold({ refreshState: isReload ? HeaderRefreshing : FooterRefreshing });
    const page = await this.load(isReload ? [] : this.held.rows);
    if (request !== this.latestRequest) return;
    if (!page) this.hold({ refreshState: Failure });
    else this.add(page, isReload);
  }

  private async load(before: Row[]): Promise<Row[] | undefined> {
    const { load, cursor } = this.paging;
    try {
      const page = await load(cursor ? cursor(before.at(-1)) : (before.length as Cursor));
      if (!page || Array.isArray(page)) return page;
      return page.success ? page.data : undefined;
    } catch (error) {
      console.warn('加载列表失败：', error);
      return undefined;
    }
  }

  private add(page: Row[], isReload: boolean) {
    const { paging, held } = this;
    const rows = isReload ? page : [...held.rows, ...page];
    const isLast = page.length < (paging.pageLength ?? ListLength);
    const { EmptyData, NoMoreData, Idle } = RefreshState;
    this.hold({ rows, refreshState: rows.length === 0 ? EmptyData : isLast ? NoMoreData : Idle });
  }

  private hold(change: Partial<Held<Row>>) {
    this.held = { ...this.held, ...change };
    this.onChange?.();
  }
}
