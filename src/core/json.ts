/**
 * A whole number with more digits than a JavaScript number keeps. It counts and
 * sorts like a number and travels back to the server digit for digit.
 */
export class LongNumber extends Number {
  constructor(readonly digits: string) {
    super(digits);
  }
  toJSON() {
    return mark + this.digits;
  }
  override toString() {
    return this.digits;
  }
}

const mark = '\u0000long:';
const markInJson = JSON.stringify(mark).slice(1, -1);
const textOrNumber = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?/g;
const longWhole = /^-?\d{16,}$/;
const writtenLong = new RegExp(`"${markInJson.replace(/\\/g, '\\\\')}(-?\\d+)"`, 'g');

/** `JSON.parse` that loses no digit of a long whole number. */
export function parseJson(text: string): unknown {
  if (!/\d{16}/.test(text)) return JSON.parse(text);
  const marked = text.replace(textOrNumber, (token) =>
    longWhole.test(token) && !Number.isSafeInteger(Number(token))
      ? `"${markInJson}${token}"`
      : token,
  );
  return JSON.parse(marked, (_, value) =>
    typeof value === 'string' && value.startsWith(mark)
      ? new LongNumber(value.slice(mark.length))
      : value,
  );
}

export function writeJson(value: unknown): string {
  const text = JSON.stringify(value);
  return text.includes(markInJson) ? text.replace(writtenLong, '$1') : text;
}

/** The object that a text holds, or nothing: for texts that others wrote. */
export function readObject(text: unknown): Record<string, unknown> | undefined {
  const value = readJson(text);
  return value !== null && typeof value === 'object' && !Array.isArray(value)
    ? (value as Record<string, unknown>)
    : undefined;
}

/** The list that a text holds, or an empty one. */
export function readList<T>(text: unknown): T[] {
  const value = readJson(text);
  return Array.isArray(value) ? value : [];
}

function readJson(text: unknown): unknown {
  if (typeof text !== 'string' || text === '') return undefined;
  try {
    return parseJson(text);
  } catch {
    return undefined;
  }
}
