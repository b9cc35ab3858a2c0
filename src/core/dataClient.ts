import { attemptKey, dataOf, HttpClient, readReply } from './HttpClient';
import { BaseResponse, type Class } from './records';

type Kind = 'post' | 'once' | 'reply' | 'upload' | 'link';

/**
 * Makes a request from an operation's arguments. Each has a default, as a record's fields have,
 * so that a server can tell what belongs there: `(id = '', count = 0) => ({ id, count })`.
 */
type Builder = () => object;

export class DataMethod<K extends Kind, Name extends string, B extends Builder, Data = unknown> {
  constructor(
    readonly kind: K,
    readonly method: Name,
    readonly request: B,
    /** Another service of the server than the client's own. */
    readonly service?: string,
    readonly reply?: Class<BaseResponse & { data: Data }>,
  ) {}

  /**
   * Declares the data by their default, from which replies are completed:
   * `.giving(() => new Order())`, `.giving(() => listOf(Order))`, `.giving(() => required(''))`.
   */
  giving<D>(fallback: () => D): DataMethod<K, Name, B, D> {
    class Reply extends BaseResponse {
      data = fallback();
    }
    return new DataMethod(this.kind, this.method, this.request, this.service, Reply);
  }
}

const nothing = () => ({});

const posting =
  <K extends Kind>(kind: K) =>
  <Name extends string, B extends Builder = typeof nothing>(
    method: Name,
    request?: B,
    service?: string,
  ) =>
    new DataMethod(kind, method, request ?? (nothing as NoInfer<B>), service);

/** Gives the reply's data alone, and throws a `CallFailure` when the call fails. */
export const post = posting('post');

/** The same for what a second call would store, order or publish again: see `callOnce`. */
export const postOnce = posting('once');

/** Gives the whole reply and never throws: for callers that read its code. */
export const postForReply = posting('reply');

/** Sends one file; its path is the operation's last argument. */
export const postFile = posting('upload');

/** The address of a picture. */
export const link = <Name extends string, Key extends string = 'file_id'>(
  method: Name,
  key?: Key,
) =>
  new DataMethod(
    'link',
    method,
    (id = '') => ({ [key ?? 'file_id']: id }) as Record<NoInfer<Key>, string>,
  );

export type DataTable = Record<string, DataMethod<Kind, string, Builder>>;

type Given<B extends Builder> = Extract<Required<Parameters<B>>, unknown[]>;

type DataOperation<M> =
  M extends DataMethod<infer K, string, infer B, infer Data>
    ? {
        post: (...given: Given<B>) => Promise<Data>;
        once: (...given: Given<B>) => Promise<Data>;
        reply: (...given: Given<B>) => Promise<BaseResponse & { data: Data }>;
        upload: (...given: [...Given<B>, path: string]) => Promise<Data>;
        link: (id: string) => string;
      }[K]
    : never;

export interface DataClass<T extends DataTable> {
  readonly service: string;
  readonly operations: T;
}

/** A client of the older kind: each operation hands back only the data of its reply. */
export function dataClient<T extends DataTable>(
  service: string,
  operations: T,
): (new () => HttpClient & { [K in keyof T]: DataOperation<T[K]> }) & DataClass<T> {
  class Service extends HttpClient {
    static readonly service = service;
    static readonly operations = operations;
  }
  const prototype = Service.prototype as unknown as Record<string, unknown>;
  for (const [name, operation] of Object.entries(operations)) {
    const { kind, method, reply, service: owner = service } = operation;
    const request: (...given: unknown[]) => object = operation.request;

    function address(this: HttpClient, id: string) {
      return this.getGetUrl(
        this.getUploadUrl(owner, method),
        request(id) as Record<string, string>,
      );
    }

    async function send(this: HttpClient, ...given: unknown[]) {
      const files = kind === 'upload' ? [given.pop() as string] : undefined;
      const url = files ? this.getUploadUrl(owner, method) : this.getUrl(owner, method);
      const isOnce = kind === 'once';
      const raw = await this.callPostResponse(url, request(...given), files, { isOnce });
      const attempt = isOnce ? attemptKey(url) : undefined;
      const answer = reply ? readReply(reply, raw, name, attempt) : raw;
      return kind === 'reply' ? answer : dataOf(answer);
    }

    prototype[name] = kind === 'link' ? address : send;
  }
  return Service as never;
}
