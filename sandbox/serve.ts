import { LQUrl } from '@/core/config';
import type { DataClass, DataMethod, DataTable } from '@/core/dataClient';
import type { BaseResponse, Class } from '@/core/records';
import type { MethodTable, ServiceClass } from '@/core/serviceClient';
import type { StoredFile } from './world/files';
import type { Person } from './world/people';

/** Data together with a code that the app reads although the call succeeded. */
export class Answer<T> {
  constructor(
    readonly data: T,
    readonly code: number,
    readonly message = '',
  ) {}
}

export interface Call<Request> {
  /** Who asks. Reading it refuses the call when nobody is logged in. */
  readonly user: Person;
  readonly token: string;
  readonly deviceId: string;
  /** The kind of phone, as it says itself: `android` or `ios`. */
  readonly os: string;
  /** The sandbox's address as the caller knows it, for replies that hold whole addresses. */
  readonly origin: string;
  /** The fields that the request's record declares, each of its type. */
  readonly request: Request;
  readonly files: StoredFile[];
}

type Partly<T> = T extends (infer Row)[]
  ? Partly<Row>[]
  : T extends object
    ? { [K in keyof T]?: Partly<T[K]> }
    : T;

type Data<R> = R extends { data: infer D } ? Partly<D> : undefined;
type MaybeLater<T> = T | Promise<T>;
// biome-ignore lint/suspicious/noConfusingVoidType: a handler may simply return nothing
type Result<R> = MaybeLater<Data<R> | Answer<Data<R>> | undefined | void>;

/** A `Refusal` keeps the viewer out; nothing stands for a picture that does not exist. */
type PictureHandler<Query> = (call: Call<Query>) => MaybeLater<StoredFile | undefined>;

type Handler<M> = M extends { kind: 'picture' }
  ? PictureHandler<{ file_id: string }>
  : M extends { request?: Class<infer Q>; reply?: Class<infer R> }
    ? (call: Call<Q>) => Result<R>
    : never;

type DataHandler<M> =
  M extends DataMethod<infer Kind, string, infer Builder, infer D>
    ? Kind extends 'link'
      ? PictureHandler<ReturnType<Builder>>
      : (call: Call<ReturnType<Builder>>) => unknown extends D ? unknown : Result<{ data: D }>
    : never;

/** Methods left out refuse loudly; pictures left out answer with the uploaded file of that id. */
type Handlers<T extends MethodTable> = { [K in keyof T]?: Handler<T[K]> };

/** The older clients are answered under the server's names, too, not under their operations'. */
type DataHandlers<T extends DataTable> = { [K in keyof T as T[K]['method']]?: DataHandler<T[K]> };

type HandlersOf<Client> = Client extends { operations: infer T extends DataTable }
  ? DataHandlers<T>
  : Client extends { methods: infer T extends MethodTable }
    ? Handlers<T>
    : never;

/** One method of the server, as a client's table describes it. */
export interface Method {
  service: string;
  name: string;
  /** Application, service and name, as they stand in its address. */
  path: string;
  isPicture: boolean;
  /** Its request with nothing but defaults. */
  request: () => object;
  reply?: Class<BaseResponse>;
}

export interface Served extends Method {
  handler: (call: Call<unknown>) => unknown;
  /** It answers without a login. */
  isOpen: boolean;
}

export type AnyClient = ServiceClass<MethodTable> | DataClass<DataTable>;

export function methodsOf(client: AnyClient): Method[] {
  const named = (service: string, name: string, application = LQUrl.urlServerApp) => ({
    service,
    name,
    path: `${application}/${service}/${name}`,
  });
  if ('operations' in client) {
    return Object.values(client.operations).map(({ kind, service, method, request, reply }) => ({
      ...named(service ?? client.service, method),
      isPicture: kind === 'link',
      request,
      reply,
    }));
  }
  return Object.entries(client.methods).map(([name, { kind, request, reply }]) => ({
    ...named(client.service, name, client.application),
    isPicture: kind === 'picture',
    request: () => (request ? new request() : kind === 'picture' ? { file_id: '' } : {}),
    reply,
  }));
}

/**
 * The server's side of a client: the same table of methods, answered. Several files may answer
 * one service, and one file several clients: `export default [serve(…), serve(…)]`.
 */
export function serve<Client extends AnyClient>(
  client: Client,
  handlers: NoInfer<HandlersOf<Client>>,
  options: { open?: (keyof HandlersOf<Client>)[] } = {},
): Served[] {
  const open: unknown[] = options.open ?? [];
  const served = new Map<string, Served>();
  for (const method of methodsOf(client)) {
    const handler = (handlers as Record<string, Served['handler']>)[method.name];
    if (!handler) continue;
    // Two operations of an older client may post to one method, each with fields of its own.
    const twin = served.get(method.path);
    const request = () => ({ ...twin?.request(), ...method.request() });
    served.set(method.path, { ...method, request, handler, isOpen: open.includes(method.name) });
  }
  return [...served.values()];
}
