import { LongNumber } from '@/core/json';
import { heldClass, isObject } from '@/core/records';
import { Refusal } from '../refusal';

const isNumber = (value: unknown) => Number.isFinite(value) || value instanceof LongNumber;
const isPlain = (value: unknown) => typeof value === 'string' || isNumber(value);

/**
 * What was sent, read through its record: fields that the record lacks are dropped, gaps take
 * their defaults, and a value of another type is refused.
 */
export function readRequest(declared: unknown, sent: unknown, name = 'params'): unknown {
  if (sent === undefined || sent === null) return declared;
  const wrong = () => new Refusal(`请求参数格式错误：${name}`);
  // A field without a type takes a text as well as a number.
  if (declared === undefined || declared === null) {
    if (!isPlain(sent)) throw wrong();
    return sent;
  }

  if (Array.isArray(declared)) {
    if (!Array.isArray(sent)) throw wrong();
    const Held = heldClass(declared);
    if (Held === Object) return sent;
    const isRow = Held ? isObject : isPlain;
    if (!sent.every(isRow)) throw wrong();
    return Held ? sent.map((row) => readRequest(new Held(), row, name)) : sent;
  }

  if (isObject(declared)) {
    if (!isObject(sent) || Array.isArray(sent)) throw wrong();
    const fields = Object.entries(declared);
    // `{}` declares a map, whose keys are the sender's.
    if (fields.length === 0) return sent;
    return Object.fromEntries(
      fields.map(([key, fallback]) => [key, readRequest(fallback, sent[key], key)]),
    );
  }

  if (isNumber(declared) ? !isNumber(sent) : typeof sent !== typeof declared) throw wrong();
  return sent;
}
