import type { StoredFile } from './world/files';

export interface Page {
  status?: number;
  type: string;
  body: string | Uint8Array;
  /** Seconds for which a browser may keep it. */
  keep?: number;
}

/** What a POST carried: the fields of its form and its files. */
export interface Posted {
  fields: Record<string, string>;
  files: StoredFile[];
}

/** Nothing means: not found. */
type Answer = Page | undefined | Promise<Page | undefined>;

function byPath<Handler>() {
  const handlers = new Map<string, Handler>();
  return {
    add(added: Record<string, Handler>): void {
      for (const [path, handler] of Object.entries(added)) handlers.set(path, handler);
    },
    /** The handler of the longest path that the address begins with. */
    find(pathname: string): Handler | undefined {
      const [path] = [...handlers.keys()]
        .filter((start) => pathname === start || pathname.startsWith(start.replace(/\/?$/, '/')))
        .sort((one, other) => other.length - one.length);
      return path === undefined ? undefined : handlers.get(path);
    },
  };
}

/** Answers to a GET below a path. They only show: a link or a preview may ask at any time. */
export const { add: addPages, find: findPage } = byPath<(url: URL) => Answer>();

/** Answers to a POST below a path: whatever acts. */
export const { add: addPosts, find: findPost } = byPath<(url: URL, posted: Posted) => Answer>();

/** An answer that is only its status. */
export const bare = (status: number, body = ''): Page => ({
  status,
  type: 'text/plain; charset=utf-8',
  body,
});
