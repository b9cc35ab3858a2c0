export interface Page {
  status?: number;
  type: string;
  body: string | Uint8Array;
  /** Seconds for which a browser may keep it. */
  keep?: number;
}

/** Answers a plain GET below a path. Nothing means: not found. */
type PageHandler = (url: URL) => Page | undefined | Promise<Page | undefined>;

const handlers = new Map<string, PageHandler>();

export function addPages(pages: Record<string, PageHandler>): void {
  for (const [path, handler] of Object.entries(pages)) handlers.set(path, handler);
}

/** The handler of the longest path that the address begins with. */
export function findPage(pathname: string): PageHandler | undefined {
  const [path] = [...handlers.keys()]
    .filter((start) => pathname === start || pathname.startsWith(start.replace(/\/?$/, '/')))
    .sort((one, other) => other.length - one.length);
  return path === undefined ? undefined : handlers.get(path);
}
