import { HttpClient, type RawReply } from './HttpClient';

interface DataMethod<Arguments extends unknown[], Result> {
  method: string;
  kind: 'post' | 'reply' | 'upload' | 'link';
  /** Another service of the server than the client's own. */
  service?: string;
  request: (...given: Arguments) => object;
  result?: Result;
}

type Posted<A extends unknown[], R> = DataMethod<A, Promise<R>>;

const nothing = () => ({});

/** Gives the reply's data alone, and throws when the call fails. */
export const post = <R = unknown, A extends unknown[] = []>(
  method: string,
  request: (...given: A) => object = nothing,
  service?: string,
): Posted<A, R> => ({ method, kind: 'post', request, service });

/** Gives the whole reply and never throws: for callers that read its code. */
export const postForReply = <A extends unknown[] = []>(
  method: string,
  request: (...given: A) => object = nothing,
): Posted<A, RawReply> => ({ method, kind: 'reply', request });

/** Sends one file; its path is the operation's last argument. */
export const postFile = <R = unknown, A extends unknown[] = []>(
  method: string,
  request: (...given: A) => object = nothing,
): Posted<[...A, path: string], R> => ({
  method,
  kind: 'upload',
  request: (...given) => request(...(given.slice(0, -1) as unknown as A)),
});

/** The address of a picture. */
export const link = (method: string, key = 'file_id'): DataMethod<[id: string], string> => ({
  method,
  kind: 'link',
  request: (id) => ({ [key]: id }),
});

// biome-ignore lint/suspicious/noExplicitAny: each method brings its own arguments
type DataTable = Record<string, DataMethod<any, any>>;

type DataOperations<T extends DataTable> = {
  [K in keyof T]: T[K] extends DataMethod<infer A, infer R> ? (...given: A) => R : never;
};

/** A client of the older kind: each operation hands back only the data of its reply. */
export function dataClient<const T extends DataTable>(
  service: string,
  operations: T,
): (new () => HttpClient & DataOperations<T>) & { service: string; operations: T } {
  class Service extends HttpClient {
    static readonly service = service;
    static readonly operations = operations;
  }
  const prototype = Service.prototype as unknown as Record<string, unknown>;
  for (const [name, { method, kind, request, service: other = service }] of Object.entries(
    operations,
  )) {
    prototype[name] = function (this: HttpClient, ...given: unknown[]) {
      const body = request(...given);
      if (kind === 'link') {
        const address = this.getUploadUrl(other, method);
        return this.getGetUrl(address, body as Record<string, string>);
      }
      if (kind === 'upload') {
        const path = given[given.length - 1] as string;
        return this.callPost(this.getUploadUrl(other, method), body, [path]);
      }
      const address = this.getUrl(other, method);
      return kind === 'reply' ? this.callPostResponse(address, body) : this.callPost(address, body);
    };
  }
  return Service as never;
}
