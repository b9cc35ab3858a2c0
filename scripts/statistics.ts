export function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

/** Stands behind a figure that has a limit. */
export const budget = (figure: number, most: number) =>
  `(at most ${most}: ${figure <= most ? 'met' : 'MISSED'})`;
