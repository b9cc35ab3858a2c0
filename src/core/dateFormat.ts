export const twoDigits = (count: number) => String(count).padStart(2, '0');

const two = (value: number, run: string) => (run.length === 1 ? String(value) : twoDigits(value));

/** Writes a time by a pattern of letters: `yyyy-MM-dd hh:mm:ss`, with `h` from 0 to 23. */
export function Format(date: Date, pattern: string): string {
  const fields: [RegExp, (run: string) => string][] = [
    [/y+/, (run) => String(date.getFullYear()).padStart(4, '0').slice(-run.length)],
    [/M+/, (run) => two(date.getMonth() + 1, run)],
    [/d+/, (run) => two(date.getDate(), run)],
    [/h+/, (run) => two(date.getHours(), run)],
    [/m+/, (run) => two(date.getMinutes(), run)],
    [/s+/, (run) => two(date.getSeconds(), run)],
    [/q+/, (run) => two(Math.floor(date.getMonth() / 3) + 1, run)],
    [/S/, () => String(date.getMilliseconds())],
  ];
  return fields.reduce((text, [letters, write]) => text.replace(letters, write), pattern);
}

export const timePattern = 'yyyy-MM-dd hh:mm:ss';

/** The day of a time, or today, as `yyyy-MM-dd`. */
export const formatDay = (time: Date | number = Date.now()) => Format(new Date(time), 'yyyy-MM-dd');

export function getFormatDateStr(timestamp: number | string, pattern = timePattern): string {
  return Format(new Date(Number.parseInt(String(timestamp), 10)), pattern);
}

/** Shifted so that writing it with local fields gives the UTC clock. */
export function getUTCTimestamp(now = new Date()): number {
  return now.getTime() + now.getTimezoneOffset() * 60_000;
}

/** The day of a text `yyyy-MM-dd hh:mm:ss`. */
export const datePart = (time: string) => time.split(' ', 1)[0] ?? '';
