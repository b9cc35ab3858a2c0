export type Class<T> = new () => T;

export const ResultCode = {
  NoError: 0,
  Error_Code_OperateFail: 1,
  Error_Code_Not_Login: 2,
  Error_Register_Phone_Find: 10000,
  HttpClient_Error_Code_OperateFail: -1,
} as const;

const heldClasses = new WeakMap<object, Class<object>>();

/** An empty list that remembers what its rows are, so that a reply's rows can be checked. */
export function listOf<T extends object>(held: Class<T>): T[] {
  const list: T[] = [];
  heldClasses.set(list, held);
  return list;
}

/** What the rows of a list are, when the list is a record's default. */
export const heldClass = (list: object): Class<object> | undefined => heldClasses.get(list);

/** The base of every reply. A reply with data adds `data`, with its default, as its last field. */
export class BaseResponse {
  success = false;
  code = 0;
  code_message = '';
  time = '';

  /** Checks what `data` holds, at every depth that the records declare. */
  DataEntityCheck(): void {
    const { data } = new (this.constructor as Class<{ data?: unknown }>)();
    const own = this as { data?: unknown };
    // The transport hands on a bare number as its text.
    if (typeof data === 'number') own.data = Number(own.data);
    else checkNested(data, own.data);
  }
}

/** A reply with a text, often an id. */
export class ResponseText extends BaseResponse {
  data = '';
}

/** A reply with several texts: the ids of uploaded pictures. */
export class ResponseTexts extends BaseResponse {
  data: string[] = [];
}

/** A record with the fields of two others, in this order: so they travel. */
export function joined<A extends object, B extends object>(
  first: Class<A>,
  second: Class<B>,
): Class<A & B> {
  return class {
    constructor() {
      Object.assign(this, new first(), new second());
    }
  } as Class<A & B>;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  value !== null && typeof value === 'object';

/** Whether a value can stand where the record has this default. */
const fits = (value: unknown, fallback: unknown) =>
  isObject(fallback)
    ? isObject(value) && Array.isArray(value) === Array.isArray(fallback)
    : value !== undefined && value !== null;

export const EntityCheck = {
  /**
   * A fresh record of the class with the values of its declared fields. Absent fields keep
   * their defaults, and so do lists and records in whose place a text came: an empty one is how
   * the server says that there is nothing. Absent lists are also written into the raw object, so
   * that whoever reads it on finds a list.
   */
  check<T extends object>(entity: Class<T>, raw: unknown, flag: string): T {
    const result = new entity() as Record<string, unknown>;
    const source = isObject(raw) ? raw : {};
    for (const [key, fallback] of Object.entries(new entity())) {
      const value = source[key];
      if (fits(value, fallback)) result[key] = value;
      else if (Array.isArray(fallback) && fallback.length === 0) source[key] = [];
      else if (value !== '') console.error(`Entity check key = ${key} 未定义! flag=${flag}`);
    }
    return result as T;
  },
};

function checkNested(declared: unknown, value: unknown): void {
  if (!isObject(declared)) return;
  const held = heldClass(declared);
  if (held) {
    if (Array.isArray(value) && value.length > 0) checkRecord(held, value[0]);
  } else if (!Array.isArray(declared) && declared.constructor !== Object) {
    checkRecord(declared.constructor as Class<object>, value);
  }
}

function checkRecord(entity: Class<object>, value: unknown): void {
  EntityCheck.check(entity, value, entity.name);
  if (!isObject(value)) return;
  for (const [key, fallback] of Object.entries(new entity())) {
    if (value[key] !== undefined && value[key] !== null) checkNested(fallback, value[key]);
  }
}

/**
 * A record from what somebody else wrote: a field counts only when it has the type of its
 * default, so a screen can draw whatever comes.
 */
export function readRecord<T extends object>(entity: Class<T>, raw: unknown): T {
  const result = new entity() as Record<string, unknown>;
  if (!isObject(raw)) return result as T;
  for (const [key, fallback] of Object.entries(result)) {
    const value = raw[key];
    const isAlike =
      value !== null &&
      typeof value === typeof fallback &&
      Array.isArray(value) === Array.isArray(fallback);
    if (isAlike) result[key] = value;
  }
  return result as T;
}
