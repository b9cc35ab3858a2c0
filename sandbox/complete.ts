import { heldClass } from '@/core/records';

const isObject = (value: unknown): value is Record<string, unknown> =>
  value !== null && typeof value === 'object';

/** An answer with every field that its record declares: what it lacks takes its default. */
export function complete(declared: unknown, value: unknown): unknown {
  if (value === undefined || value === null) return declared;
  if (!isObject(declared) || !isObject(value)) return value;
  if (Array.isArray(declared)) {
    const Held = heldClass(declared);
    return Held && Array.isArray(value) ? value.map((row) => complete(new Held(), row)) : value;
  }
  const result: Record<string, unknown> = { ...value };
  for (const [key, fallback] of Object.entries(declared))
    result[key] = complete(fallback, value[key]);
  return result;
}
