import { LQUrl } from '@/core/config';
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

type Handler<M> = M extends { kind: 'picture' }
  ? (call: Call<{ file_id: string }>) => MaybeLater<StoredFile | undefined>
  : M extends { request?: Class<infer Q>; reply?: Class<infer R> }
    ? (call: Call<Q>) => Result<R>
    : never;

/** Methods left out refuse loudly; pictures left out answer with the uploaded file of that id. */
type Handlers<T extends MethodTable> = { [K in keyof T]?: Handler<T[K]> };

export interface Served {
  service: string;
  application: string;
  // biome-ignore lint/suspicious/noExplicitAny: the registry holds handlers of all services
  handlers: Record<string, (call: Call<any>) => any>;
  /** Methods that answer without a login. */
  open: string[];
  reply: (method: string) => BaseResponse | undefined;
}

/** The server's side of a client: the same table of methods, answered. */
export function serve<T extends MethodTable>(
  client: ServiceClass<T>,
  handlers: Handlers<T>,
  options: { open?: (keyof T & string)[] } = {},
): Served {
  return {
    service: client.service,
    application: client.application ?? LQUrl.urlServerApp,
    handlers: handlers as Served['handlers'],
    open: options.open ?? [],
    reply: (method) => {
      const reply = client.methods[method]?.reply;
      return reply && (new reply() as BaseResponse);
    },
  };
}
