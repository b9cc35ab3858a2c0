interface LoadingView {
  text: string;
  /** Touches pass through to the screen. */
  pointerEvents: boolean;
  offsetX: number;
  offsetY: number;
}

/** When the loading overlay shows and hides, and what it says. */
export class LoadingState {
  /** What is displayed, or nothing while the overlay is hidden. */
  view: LoadingView | undefined;

  private minWaitMS = 0;
  private timestamp = 0;
  private offsetX = 0;
  private offsetY = 0;
  private hideTimer: ReturnType<typeof setTimeout> | undefined;
  private timeoutTimer: ReturnType<typeof setTimeout> | undefined;
  private onChange: (() => void) | undefined;

  constructor(
    private readonly fallbackText = '',
    private timeout = 0,
    private onLoadingTimeout?: () => void,
  ) {}

  get isShown(): boolean {
    return this.view !== undefined;
  }

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
      clearTimeout(this.hideTimer);
      clearTimeout(this.timeoutTimer);
    };
  };

  /** A request to show or to hide. A shown overlay stays for the minimum after the latest show. */
  onMessage = (show: boolean, text?: string, minWait = 0) => {
    // Whoever asks last decides: an earlier hide must not uncover the screen under a newer call.
    clearTimeout(this.hideTimer);
    if (show) {
      this.minWaitMS = Math.max(this.minWaitMS, minWait);
      this.timestamp = Date.now();
      this.show(text ?? '数据加载中...');
      return;
    }
    const left = this.timestamp + this.minWaitMS - Date.now();
    if (this.minWaitMS > 0 && left > 0) {
      this.hideTimer = setTimeout(() => {
        this.minWaitMS = 0;
        this.dismiss();
      }, left);
    } else {
      this.dismiss();
    }
  };

  /** A boolean in place of the text says whether touches pass. */
  show(text: string | boolean = '', pointerEvents = text === true) {
    if (this.isShown) return;
    const { offsetX, offsetY } = this;
    const shown = (typeof text === 'string' && text) || this.fallbackText || 'Loading...';
    this.display({ text: shown, pointerEvents, offsetX, offsetY });
    if (this.timeout > 0) {
      this.timeoutTimer = setTimeout(() => {
        this.dismiss();
        this.onLoadingTimeout?.();
      }, this.timeout);
    }
  }

  dismiss() {
    if (!this.isShown) return;
    clearTimeout(this.timeoutTimer);
    this.display(undefined);
  }

  /** Moves the box of later displays by half of the given lengths. */
  setLoadingOffset(x: number, y: number): this {
    this.offsetX = x;
    this.offsetY = y;
    return this;
  }

  setLoadingTimeout(ms: number, callback?: () => void): this {
    this.timeout = ms;
    this.onLoadingTimeout = callback;
    return this;
  }

  clearLoadingTimeout() {
    this.setLoadingTimeout(0);
  }

  private display(view: LoadingView | undefined) {
    this.view = view;
    this.onChange?.();
  }
}
