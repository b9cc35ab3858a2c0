/*
 * Draws a till's slip with the shop's name, a row for each line and the total beneath. Amounts are
 * summed in fen and become yuan only when a row is printed.
 */
import { yuan } from '@/core/money';
import { box, colors, picture, stroke, text } from './draw';

export type Line = [name: string, fen: number, code?: string];

export const totalOf = (lines: Line[]) => lines.reduce((sum, [, fen]) => sum + fen, 0);

/** A till's slip, lying on a table. */
export function slip(shop: string, lines: Line[]) {
  const ink = { size: 15, color: colors.dark };
  const line = ([name, fen]: Line, y: number) =>
    text(name, 62, y, { ...ink, anchor: 'start' }) +
    text(yuan(fen), 238, y, { ...ink, anchor: 'end' });
  // Rows stand 32 apart from 118 on, so three lines end at 182, above the rule at 212 and the
  // total at 248.
  return picture(
    300,
    300,
    box(0, 0, 300, 300, { fill: '#D8CBB6' }) +
      box(45, 16, 210, 268, { fill: '#FDFCF8' }) +
      text(shop, 150, 62, { ...ink, size: 26, weight: 700 }) +
      stroke('M62 84h176M62 212h176', colors.light, 2, 'stroke-dasharray="4 6"') +
      lines.map((one, at) => line(one, 118 + at * 32)).join('') +
      line(['合计', totalOf(lines)], 248),
  );
}
