import { type DataOf, outcomeOf } from './answers';

export interface LoadState<Data> {
  /** Nothing until a load has succeeded; from then on the latest that did. */
  data: Data | undefined;
  isLoading: boolean;
  /** The latest load failed: whatever `data` holds is older. */
  isFailed: boolean;
  /** Why the server refused the latest load. */
  reason?: string;
}

/** One record of the server, and where its loading stands. */
export class Loading<Answer> {
  held: LoadState<DataOf<Answer>> = { data: undefined, isLoading: true, isFailed: false };

  /** Only the reply to the latest request counts. */
  private latestRequest = 0;
  private onChange: (() => void) | undefined;

  constructor(public load: () => Promise<Answer>) {}

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
    };
  };

  /** Asks again; the data stay meanwhile. Gives what this call has brought, nothing if it failed. */
  reload = async () => {
    const request = ++this.latestRequest;
    this.hold({ isLoading: true });
    const { data: answer, reason } = await outcomeOf(this.load);
    const data = answer ?? undefined;
    if (request === this.latestRequest) {
      const isFailed = data === undefined;
      this.hold({ data: data ?? this.held.data, isLoading: false, isFailed, reason });
    }
    return data;
  };

  /** Changes the loaded record in place, as after a saved edit. */
  setData = (change: (data: DataOf<Answer>) => DataOf<Answer>) => {
    const { data, isLoading } = this.held;
    if (data === undefined) return;
    this.hold({ data: change(data) });
    // A reply that is under way may be older than the change, and would undo it.
    if (isLoading) void this.reload();
  };

  /** Replies that are still to come change nothing any more. */
  close = () => {
    this.latestRequest++;
  };

  private hold(change: Partial<LoadState<DataOf<Answer>>>) {
    this.held = { ...this.held, ...change };
    this.onChange?.();
  }
}
