import { attempts } from './attempts';
import { attemptKey, HttpClient, readReply } from './HttpClient';
import type { BaseResponse, Class } from './records';

interface MethodOptions<Request = never> {
  /** A second call would store, order or publish the same again; or whether this one's would. */
  isOnce?: boolean | ((request: Request) => boolean);
  /** Name the method as a right that a merchant can give to their staff. */
  title?: string;
  description?: string;
}

interface Method<Request, Reply> extends MethodOptions {
  kind: 'call' | 'ask' | 'uploadWith' | 'upload' | 'picture';
  request?: Class<Request>;
  reply?: Class<Reply>;
}

interface Call<Q, R> extends Method<Q, R> {
  kind: 'call';
}
interface Ask<R> extends Method<never, R> {
  kind: 'ask';
}
interface UploadWith<Q, R> extends Method<Q, R> {
  kind: 'uploadWith';
}
interface Upload<R> extends Method<never, R> {
  kind: 'upload';
}
interface Picture extends Method<never, never> {
  kind: 'picture';
}

/** Only declared fields are sent, and `name?: string` declares none: each needs its default. */
type RequestClass<Q> = Class<Q> & Class<Required<NoInfer<Q>>>;

/** A server method that takes a record. */
export const call = <Q extends object, R extends BaseResponse>(
  request: RequestClass<Q>,
  reply: Class<R>,
  options?: MethodOptions<NoInfer<Q>>,
): Call<Q, R> => ({ kind: 'call', request, reply, ...options });

/**
 * The same for what a second call would store, order or publish again. One runs at a time, and the
 * user is asked before another follows one that may have worked. A method that also changes says
 * which requests add: `{ isOnce: ({ id }) => !id }`.
 */
export const callOnce: typeof call = (request, reply, options) =>
  call(request, reply, { isOnce: true, ...options });

/** A server method that takes nothing. */
export const ask = <R extends BaseResponse>(reply: Class<R>, options?: MethodOptions): Ask<R> => ({
  kind: 'ask',
  reply,
  ...options,
});

/** An upload of files with a record beside them. */
export const uploadWith = <Q extends object, R extends BaseResponse>(
  request: RequestClass<Q>,
  reply: Class<R>,
  options?: MethodOptions<NoInfer<Q>>,
): UploadWith<Q, R> => ({ kind: 'uploadWith', request, reply, ...options });

/** An upload of files alone. */
export const upload = <R extends BaseResponse>(
  reply: Class<R>,
  options?: MethodOptions,
): Upload<R> => ({
  kind: 'upload',
  reply,
  ...options,
});

/** A picture that views fetch by its address. */
export const picture: Picture = { kind: 'picture' };

// biome-ignore lint/suspicious/noExplicitAny: each method brings its own records
type AnyMethod = Method<any, any>;
export type MethodTable = Record<string, AnyMethod>;

type FieldOf<Given> = Given extends unknown ? keyof Given : never;

/**
 * A record, or only the fields that differ from their defaults. One that the record does not declare
 * is refused, also where the compiler's own check does not look: in a variable or a spread.
 */
type Fields<Q, Given> = Given & Record<Exclude<FieldOf<Given>, keyof Q>, never>;

type Operation<M> =
  M extends Call<infer Q, infer R>
    ? <Given extends Partial<Q>>(request: Fields<Q, Given>) => Promise<R>
    : M extends Ask<infer R>
      ? () => Promise<R>
      : M extends UploadWith<infer Q, infer R>
        ? <Given extends Partial<Q>>(request: Fields<Q, Given>, files: string[]) => Promise<R>
        : M extends Upload<infer R>
          ? (files: string[]) => Promise<R>
          : never;

type Operations<T extends MethodTable> = {
  [K in keyof T & string as T[K]['kind'] extends 'picture' ? never : `call${K}`]: Operation<T[K]>;
} & {
  [K in keyof T & string as T[K]['kind'] extends 'picture' ? `getUrl${K}` : never]: (
    fileId: string,
  ) => string;
} & {
  [K in keyof T & string as T[K]['kind'] extends 'upload' | 'uploadWith'
    ? `getUrl${K}`
    : never]: () => string;
};

interface ActionRecord {
  action: string;
  title: string;
  description: string;
}

export interface ServiceClass<T extends MethodTable> {
  readonly service: string;
  readonly application: string | undefined;
  readonly methods: T;
  /**
   * For a form with questions of its own, as for the pay password: asks before them what a method that
   * `isOnce` would ask after them.
   */
  mayBegin(method: keyof T & string): Promise<boolean>;
}

type Client<T extends MethodTable> = (new () => HttpClient & Operations<T>) &
  ServiceClass<T> & { readonly [K in keyof T & string as `Action${K}`]: ActionRecord };

/**
 * The client of one server service, made from the table of its methods: `callSaveX` for each
 * method that posts, `getUrlX` for each address that a view fetches by itself.
 */
export function serviceClient<T extends MethodTable>(
  service: string,
  methods: T,
  application?: string,
): Client<T> {
  class Service extends HttpClient {
    static readonly service = service;
    static readonly application = application;
    static readonly methods = methods;
    static mayBegin = (method: string) =>
      attempts.mayBegin(attemptKey(new HttpClient().getUrl(service, method, application)));
  }
  const operations = Service.prototype as unknown as Record<string, unknown>;
  for (const [name, method] of Object.entries(methods)) {
    const { title = '', description = '' } = method;
    Object.defineProperty(Service, `Action${name}`, {
      value: { action: `${service}_${name}`, title, description },
    });
    if (method.kind !== 'picture') operations[`call${name}`] = operation(name, method);
    if (method.kind !== 'call' && method.kind !== 'ask') {
      operations[`getUrl${name}`] = function (this: HttpClient, fileId?: string) {
        const address = this.getUploadUrl(service, name, application);
        return this.getGetUrl(address, fileId === undefined ? {} : { file_id: fileId });
      };
    }
  }
  return Service as unknown as Client<T>;

  function operation(name: string, method: AnyMethod) {
    const { kind, request, reply, isOnce } = method;
    const isUpload = kind === 'upload' || kind === 'uploadWith';
    return async function (this: HttpClient, ...given: unknown[]) {
      const body = request && filled(new request(), given[0]);
      const files = isUpload ? (given[request ? 1 : 0] as string[]) : undefined;
      const address = isUpload
        ? this.getUploadUrl(service, name, application)
        : this.getUrl(service, name, application);
      const adds = typeof isOnce === 'function' ? isOnce(body as never) : isOnce;
      const raw = await this.callPostResponse(address, body, files, { isOnce: adds });
      const attempt = adds ? attemptKey(address) : undefined;
      const answer = readReply(reply as Class<BaseResponse>, raw, `call${name}`, attempt);
      if (!answer.success) console.warn(`调用 ${name} 返回失败！`);
      return answer;
    };
  }
}

/** The record's own fields and no others, each with its default where nothing was given. */
function filled(record: object, given: unknown): object {
  const fields = (given ?? {}) as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(record).map(([key, fallback]) => [
      key,
      fields[key] === undefined ? fallback : fields[key],
    ]),
  );
}
