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

/** What has been read so far, from the first page on. */
interface Read<Row> {
  rows: Row[];
  pages: number;
  /** Rows that came a second time: the server counts them in its offsets. */
  repeats: number;
  isWhole: boolean;
}

const nothing = { rows: [], pages: 0, repeats: 0, isWhole: false };

/** The rows of a list that the server hands out page by page. */
export class PagedRows<Row, Cursor, Answer> {
  held: Held<Row, DataOf<Answer>> = { rows: [], refreshState: HeaderRefreshing };

  /** Only the reply to the latest request counts. */
  private latestRequest = 0;
  private isReloading = false;
  private wasReload = true;
  /** How many pages a reload reads. */
  private wanted = 1;
  private read: Read<Row> = nothing;
  private onChange: (() => void) | undefined;

  constructor(public paging: Paging<Row, Cursor, Answer>) {}

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
    };
  };

  /** Reads all that is held again, unseen: whoever has scrolled far stays where they are. */
  reload = () => {
    const isExtending = this.held.refreshState === FooterRefreshing;
    return this.readAgain(this.read.pages + Number(isExtending));
  };

  /** For whoever asks for it at the top of the list: shows that it loads, and begins with one page. */
  pull = () => {
    this.hold({ refreshState: HeaderRefreshing });
    return this.readAgain(1);
  };

  /** Adds the next page, or repeats what has failed. */
  loadMore = async () => {
    const { refreshState } = this.held;
    if (isRefreshing(refreshState)) return;
    if (this.wasReload && refreshState === Failure) return this.reload();
    this.hold({ refreshState: FooterRefreshing });
    // A reload that is under way brings the next page, too.
    if (this.isReloading) this.wanted += 1;
    else await this.readNext();
  };

  /** Changes rows in place, as after a deletion. */
  setRows = (change: (rows: Row[]) => Row[]) => {
    const rows = change(this.held.rows);
    const { refreshState } = this.held;
    const isWhole = refreshState === NoMoreData || refreshState === EmptyData;
    this.read = { ...this.read, rows };
    this.hold(isWhole ? { rows, refreshState: rows.length ? NoMoreData : EmptyData } : { rows });
    // The last row on screen is gone, but the server has more.
    if (refreshState === Idle && rows.length === 0) void this.pull();
    // A reply that is under way may be older than the change, and would undo it.
    else if (this.isReloading) void this.reload();
  };

  /** Replies that are still to come change nothing any more. */
  close = () => {
    this.latestRequest++;
  };

  private async readAgain(pages: number) {
    const request = this.begin(true);
    this.wanted = pages;
    if (this.held.refreshState === Failure) this.hold({ refreshState: HeaderRefreshing });
    let read: Read<Row> = nothing;
    let first: DataOf<Answer> | undefined;
    do {
      const data = await this.ask(read);
      if (request !== this.latestRequest) return;
      if (data === undefined) return this.fail();
      if (read === nothing) first = data || undefined;
      read = this.join(read, data);
    } while (!read.isWhole && read.pages < this.wanted);
    this.show(read, first);
  }

  private async readNext() {
    const request = this.begin(false);
    const data = await this.ask(this.read);
    if (request !== this.latestRequest) return;
    if (data === undefined) this.fail();
    else this.show(this.join(this.read, data), this.held.data);
  }

  private begin(isReload: boolean): number {
    this.isReloading = isReload;
    this.wasReload = isReload;
    return ++this.latestRequest;
  }

  private ask({ rows, pages, repeats }: Read<Row>) {
    const { load, cursor = (_last, { offset }) => offset as Cursor } = this.paging;
    return dataOf(() => load(cursor(rows.at(-1), { offset: rows.length + repeats, pages })));
  }

  private join({ rows, pages, repeats }: Read<Row>, data: DataOf<Answer>): Read<Row> {
    const { rowsOf, idOf, pageLength = ListLength, firstPageLength = pageLength } = this.paging;
    // The older services say "no rows" with a null or an empty text.
    const found = data && rowsOf ? rowsOf(data) : data;
    const page: Row[] = Array.isArray(found) ? found : [];
    const known = new Set(idOf && rows.map(idOf));
    const added = idOf ? page.filter((row) => !known.has(idOf(row))) : page;
    return {
      rows: [...rows, ...added],
      pages: pages + 1,
      repeats: repeats + page.length - added.length,
      isWhole: page.length < (pages === 0 ? firstPageLength : pageLength),
    };
  }

  private show(read: Read<Row>, data: DataOf<Answer> | undefined) {
    const { rows, isWhole } = read;
    this.read = read;
    this.isReloading = false;
    const refreshState = rows.length === 0 ? EmptyData : isWhole ? NoMoreData : Idle;
    this.hold({ rows, refreshState, data });
  }

  private fail() {
    this.isReloading = false;
    this.hold({ refreshState: Failure });
  }

  private hold(change: Partial<typeof this.held>) {
    this.held = { ...this.held, ...change };
    this.onChange?.();
  }
}
