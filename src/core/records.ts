import { LongNumber } from './json';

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

/** A list whose rows may be anything. The rows of a plain `[]` are texts or numbers. */
export const anyList = (): unknown[] => listOf(Object);

class Mark {
  constructor(readonly fallback: string | number) {}
}

let isMarking = false;

/**
 * The default of a field without which a reply is a failure: `amount = required(0)`.
 * The record holds the plain default; only the check gets to see the mark.
 */
export function required(fallback: number): number;
export function required(fallback: string): string;
export function required(fallback: string | number): unknown {
  return isMarking ? new Mark(fallback) : fallback;
}

function withMarks<T>(entity: Class<T>): T {
  isMarking = true;
  try {
    return new entity();
  } finally {
    isMarking = false;
  }
}

/** The base of every reply. A reply with data adds `data`, with its default, as its last field. */
export class BaseResponse {
  success = false;
  code = 0;
  code_message = '';
  time = '';

  /**
   * Takes the data that were sent, completed in every row and at every depth, and names the
   * absent keys, each once. Throws when a success lacks a required field.
   */
  DataEntityCheck(sent: unknown): string[] {
    const entity = this.constructor as Class<object>;
    const declared = this.success ? withMarks(entity) : new entity();
    if (!('data' in declared)) return [];
    const completion = new Completion(this.success);
    Object.assign(this, { data: completion.ofData(declared.data, sent) });
    return [...completion.absent];
  }
}

/** The code of a call that began and ended without any network: it was never sent. */
export const neverSent = -3;

/** The code of a call that nobody waits for any more: called off by its person, who may have left. */
export const calledOff = -2;

const codeOf = (outcome: unknown) => (isObject(outcome) ? outcome.code : undefined);

/**
 * Whether a failed reply, or what an older client threw, leaves it open if the server has acted.
 * Every other failure is a refusal: nothing has happened.
 */
export const mayHaveActed = (outcome: unknown): boolean =>
  codeOf(outcome) === ResultCode.HttpClient_Error_Code_OperateFail;

/** Whether there was no answer at all: what was asked for could not be read. */
export const isOutcomeUnknown = (outcome: unknown): boolean =>
  mayHaveActed(outcome) || codeOf(outcome) === neverSent;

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

/** A record or a list. A long number is neither. */
export const isObject = (value: unknown): value is Record<string, unknown> =>
  value !== null && typeof value === 'object' && !(value instanceof LongNumber);

const isNothing = (value: unknown) => value === undefined || value === null;

/** Whether a value can stand where the record has this default. `null` as a default takes all. */
const fits = (value: unknown, fallback: unknown) =>
  isNothing(fallback) ||
  (!isNothing(value) &&
    isObject(value) === isObject(fallback) &&
    Array.isArray(value) === Array.isArray(fallback));

/** A list that is not there, or an empty text, is how the server says that there is nothing. */
const isAbsent = (value: unknown, fallback: unknown) =>
  !fits(value, fallback) && !Array.isArray(fallback) && value !== '';

const absence = (key: string, flag: string) => `Entity check key = ${key} 未定义! flag=${flag}`;

export const EntityCheck = {
  /** A fresh record of the class with the values of its declared fields, as far as they fit. */
  check<T extends object>(entity: Class<T>, raw: unknown, flag: string): T {
    const result = new entity() as Record<string, unknown>;
    const source = isObject(raw) ? raw : {};
    for (const [key, fallback] of Object.entries(result)) {
      const value = source[key];
      if (fits(value, fallback)) result[key] = value;
      else if (isAbsent(value, fallback)) console.error(absence(key, flag));
    }
    return result as T;
  },
};

/** One walk through what was sent, beside the defaults that its records declare. */
class Completion {
  readonly absent = new Set<string>();

  constructor(private readonly isStrict: boolean) {}

  ofData(declared: unknown, sent: unknown): unknown {
    // The transport hands on a bare number as its text.
    if (typeof declared === 'number') return numberIn(sent) ?? declared;
    return this.of(declared, sent, 'data');
  }

  private of(declared: unknown, sent: unknown, key: string): unknown {
    if (declared instanceof Mark) return demand(declared, sent, key);
    const value = fits(sent, declared) ? sent : declared;
    if (Array.isArray(declared)) return this.ofRows(heldClass(declared), value as unknown[]);
    if (!isObject(declared)) return value;
    return this.ofRecord(declared, value === declared ? undefined : (value as typeof declared));
  }

  private ofRows(held: Class<object> | undefined, rows: unknown[]): unknown[] {
    if (!held || held === Object) return rows;
    // What is no record would be drawn as a row of defaults.
    return rows
      .filter((row) => fits(row, {}))
      .map((row) => this.of(this.isStrict ? withMarks(held) : new held(), row, ''));
  }

  private ofRecord(declared: object, sent?: Record<string, unknown>): object {
    const record = { ...sent };
    for (const [key, fallback] of Object.entries(declared)) {
      record[key] = this.of(fallback, sent?.[key], key);
      if (sent && !(fallback instanceof Mark) && isAbsent(sent[key], fallback)) {
        this.absent.add(absence(key, declared.constructor.name));
      }
    }
    return record;
  }
}

function numberIn(sent: unknown): number | LongNumber | undefined {
  if (sent instanceof LongNumber) return sent;
  const number = typeof sent === 'string' && sent.trim() !== '' ? Number(sent) : sent;
  return Number.isFinite(number) ? (number as number) : undefined;
}

function demand({ fallback }: Mark, sent: unknown, key: string): unknown {
  const isText = typeof sent === 'string' && sent !== '';
  const value = typeof fallback === 'string' && isText ? sent : numberIn(sent);
  if (value === undefined) throw new Error(`the reply lacks its ${key}`);
  return value;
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
