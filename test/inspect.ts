// What the sweep asks of a page. Each of these runs there, and so stands by itself.

/** Whether there is more to see than a header and a message that passes. */
export function hasContent(): boolean {
  // Whatever lies inside one of these is passed over, not just the element that has the role.
  const passing = '[role=alert], [role=status], [role=progressbar]';
  return [...document.querySelectorAll('#root *')].some((element) => {
    // An element without width or starting below the window is not in view.
    const { top, width } = element.getBoundingClientRect();
    if (width === 0 || top >= innerHeight || element.closest(passing)) return false;
    // A field counts at any height, even within the 64 pixels left to the header.
    if (element.matches('input, textarea')) return true;
    // Only text directly inside the element counts. Otherwise a frame around a passing message
    // would count through the words of that message.
    const hasText = [...element.childNodes].some(
      (node) => node instanceof Text && node.data.trim(),
    );
    return top >= 64 && (hasText || element.matches('img, svg, canvas, video, iframe'));
  });
}

/** Words in view that an edge cuts without an ellipsis, or that lie on other words. */
export function findCramped(): string[] {
  // The last dialog in the document is taken as the front one. What lies behind it is left out, or
  // each covered word would be a fault.
  const front = [...document.querySelectorAll('[role=dialog]')].at(-1) ?? document.body;
  const faults = new Set<string>();
  const lines: { node: Text; box: DOMRect }[] = [];
  const quote = ({ data }: Text) => `"${data.trim().slice(0, 20)}"`;

  /** What the frames around a line leave of it. */
  function shownPart(node: Text, line: DOMRect): DOMRect | undefined {
    let { left, right, top, bottom } = line;
    let isCut = false;
    // Walks outwards and narrows the line by each frame that clips, so an outer frame judges only
    // what the inner ones left.
    for (let frame = node.parentElement; frame; frame = frame.parentElement) {
      const { overflowX, textOverflow, webkitLineClamp } = getComputedStyle(frame);
      if (overflowX === 'visible') continue;
      // The overflow of the body applies to the window, so the window's size counts and not the
      // body's own.
      const box =
        frame === document.body
          ? new DOMRect(0, 0, innerWidth, innerHeight)
          : frame.getBoundingClientRect();
      // Frames that scroll, end in an ellipsis or clamp their lines may cut text; plain hidden
      // ones may not.
      const mayCut =
        overflowX !== 'hidden' || textOverflow === 'ellipsis' || webkitLineClamp !== 'none';
      // Measured before the line is narrowed, with a pixel to spare: a line from 10 to 130 in a
      // hidden frame from 0 to 100 is cut, one that ends at 101 is not. Only the sides are judged,
      // not top and bottom.
      isCut ||= !mayCut && (left < box.left - 1 || right > box.right + 1);
      [left, right] = [Math.max(left, box.left), Math.min(right, box.right)];
      [top, bottom] = [Math.max(top, box.top), Math.min(bottom, box.bottom)];
      // Leaves before a fault is noted, so text wholly out of view is not reported.
      if (right - left < 1 || bottom - top < 1) return undefined;
    }
    if (isCut) faults.add(`${quote(node)} is cut off`);
    return new DOMRect(left, top, right - left, bottom - top);
  }

  const texts = document.createTreeWalker(front, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    const holder = node.parentElement;
    // Without these options checkVisibility would let transparent and hidden elements pass as
    // shown.
    const isShown = holder?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    if (!node.data.trim() || !isShown || holder?.closest('[role=alert], [aria-hidden=true]'))
      continue;
    const range = document.createRange();
    range.selectNode(node);
    // Wrapped text gives a box for each line, so one node can enter `lines` several times.
    for (const line of range.getClientRects()) {
      const box = shownPart(node, line);
      if (box) lines.push({ node, box });
    }
  }

  // A placeholder is no text node, so the walk above misses it and its width is measured with a
  // canvas.
  const pen = new OffscreenCanvas(0, 0).getContext('2d');
  for (const field of front.querySelectorAll<HTMLInputElement>('input:placeholder-shown')) {
    const { font, paddingLeft, paddingRight } = getComputedStyle(field);
    if (!pen || !field.checkVisibility()) continue;
    pen.font = font;
    // clientWidth includes the padding, which the words cannot use.
    const room =
      field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
    if (pen.measureText(field.placeholder).width > room + 1)
      faults.add(`"${field.placeholder}" is cut off`);
  }

  // A line's box is higher than its letters.
  for (const [at, { node, box }] of lines.entries()) {
    for (const { node: other, box: beside } of lines.slice(at + 1)) {
      const width = Math.min(box.right, beside.right) - Math.max(box.left, beside.left);
      const height = Math.min(box.bottom, beside.bottom) - Math.max(box.top, beside.top);
      // Two boxes 20 high may share 8 pixels of height but not 9. For unequal boxes the higher one
      // sets the measure.
      const isOver = width > 2 && height > Math.max(box.height, beside.height) * 0.4;
      // Lines of the same text may come close to each other without being a fault.
      if (isOver && node !== other) faults.add(`${quote(node)} lies on ${quote(other)}`);
    }
  }
  return [...faults];
}

/** Controls in view that a screen reader could not name. */
export function findUnnamed(): string[] {
  const roles = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch'];
  // A control passes by text, by its own aria-label or by a named element inside. A button holding
  // only an image with an empty alt is reported.
  return [...document.querySelectorAll(roles.map((role) => `[role=${role}]`).join())]
    .filter((control) => control.checkVisibility() && !control.closest('[aria-hidden=true]'))
    .filter((control) => !control.textContent?.trim() && !control.matches('[aria-label]'))
    .filter((control) => !control.querySelector('[aria-label], img[alt]:not([alt=""])'))
    .map((control) => {
      const { x, y } = control.getBoundingClientRect();
      return `the ${control.role} at ${Math.round(x)}, ${Math.round(y)} has no label`;
    });
}

/**
 * The wrappers below read `screen` when something happens. While it is empty, timers, listeners
 * and answers are not booked.
 */
export interface Probe {
  /** The screen that is open, and so to blame for what is started now. */
  screen: string;
  /** What screens have started and not ended. */
  running(): string[];
  /** By screen, the longest time in milliseconds from an answer of the backend to the drawn page. */
  drawing: Record<string, number>;
}

/** Before the app: keeps book of timers, listeners, cameras and answers in `globalThis.probe`. */
export function installProbe() {
  const started = new Map<unknown, string>();
  // Tracks stay in the map; running() asks each whether it is still live.
  const tracks = new Map<MediaStreamTrack, string>();
  // Kept in the order of adding, on which running() relies: if screens A and B each add one for
  // resize, only that of B is named.
  const listeners: { target: unknown; type: string; listener: unknown; screen: string }[] = [];
  const probe: Probe = {
    screen: '',
    drawing: {},
    running: () => [
      ...started.values(),
      ...[...tracks].flatMap(([track, screen]) =>
        track.readyState === 'live' ? `${screen}: the camera` : [],
      ),
      // Libraries add a listener once and for all: only one that comes again is left behind.
      ...listeners
        .filter(({ type }, at) => listeners.findIndex((other) => other.type === type) < at)
        .map(({ screen, type }) => `${screen}: a listener for ${type}`),
    ],
  };

  /** Longer waits belong to the chat's line and the location service, which outlive screens. */
  const longestWait = 4000;
  const timers = [
    ['setTimeout', 'clearTimeout'],
    ['setInterval', 'clearInterval'],
    ['requestAnimationFrame', 'cancelAnimationFrame'],
  ] as const;
  for (const [start, stop] of timers) {
    type Start = (action: (...given: unknown[]) => void, ...rest: unknown[]) => number;
    // Taken before the replacement below, so the wrappers call the browser's functions and not
    // themselves.
    const [begin, end] = [window[start].bind(window) as Start, window[stop].bind(window)];
    // Timeouts and intervals share their numbers, and either clear function ends both. Frames are
    // numbered apart, so 7 may stand for both: hence the keys "false 7" and "true 7".
    const keyOf = (id: number) => `${start === 'requestAnimationFrame'} ${id}`;
    const watched: Start = (action, ...rest) => {
      const id = begin(
        (...given) => {
          // A timeout or frame is over once it fires; an interval stays booked until it is
          // cleared. Deleting first also covers an action that throws.
          if (start !== 'setInterval') started.delete(keyOf(id));
          action(...given);
        },
        ...rest,
      );
      // A timeout of 4000 is still booked, one of 4001 is not; intervals are booked at any length.
      const isLong = start === 'setTimeout' && Number(rest[0]) > longestWait;
      if (probe.screen && !isLong)
        started.set(keyOf(id), `${probe.screen}: ${start} ${rest[0] ?? ''}`);
      return id;
    };
    const ended = (id: number) => {
      started.delete(keyOf(id));
      end(id);
    };
    Object.assign(window, { [start]: watched, [stop]: ended });
  }

  for (const target of [window, document] as EventTarget[]) {
    const { addEventListener, removeEventListener } = EventTarget.prototype;
    const find = (type: string, listener: unknown) =>
      listeners.findIndex(
        (each) => each.target === target && each.type === type && each.listener === listener,
      );
    target.addEventListener = (type, listener, options) => {
      const { screen } = probe;
      // Object() makes the lookup work for a boolean or missing `options` too.
      const endsByItself = Object(options).once || Object(options).signal;
      // The browser ignores a listener added twice, so the book takes it once.
      if (screen && !endsByItself && find(type, listener) < 0)
        listeners.push({ target, type, listener, screen });
      addEventListener.call(target, type, listener, options);
    };
    target.removeEventListener = (type, listener, options) => {
      const at = find(type, listener);
      if (at >= 0) listeners.splice(at, 1);
      removeEventListener.call(target, type, listener, options);
    };
  }

  const { mediaDevices } = navigator;
  const getUserMedia = mediaDevices?.getUserMedia.bind(mediaDevices);
  if (getUserMedia) {
    mediaDevices.getUserMedia = async (wish) => {
      // Read before waiting: the screen may have changed by the time the camera opens, and the one
      // that asked is to blame.
      const { screen } = probe;
      const stream = await getUserMedia(wish);
      for (const track of stream.getTracks()) tracks.set(track, screen);
      return stream;
    };
  }

  const { fetch, requestIdleCallback } = window;
  window.fetch = async (...given) => {
    const answer = await fetch(...given);
    // The clock starts when the answer arrives, so the backend's own time is left out.
    const [{ screen }, since] = [probe, performance.now()];
    const drawn = () => {
      probe.drawing[screen] = Math.max(probe.drawing[screen] ?? 0, performance.now() - since);
    };
    if (screen && answer.url.includes('/api/')) {
      // A body can be read only once, so the copy is read and the app keeps the original.
      const read = answer.clone().text();
      // Waits for the body, the next frame and then an idle moment. A body that breaks off books
      // no time and raises no unhandled rejection.
      read.then(
        () => requestAnimationFrame(() => requestIdleCallback(drawn)),
        () => {},
      );
    }
    return answer;
  };
  Object.assign(globalThis, { probe });
}
