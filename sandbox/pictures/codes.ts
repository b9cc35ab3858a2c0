/*
 * Draws the things that the app can scan: QR codes, bar codes, number plates and documents. Plates
 * and documents carry their content twice, in print and as a QR code made by the same `qr` helper.
 * Bar codes go through a list of widths in which bars and gaps take turns, starting with a bar,
 * whichever of the two encodings supplies it.
 */
import { encode } from 'uqr';
import { code128 } from '@/core/code128';
import { pairsOf } from '@/core/documents';
import { type Area, specimenLayout } from '@/core/specimens';
import { escapeHtml } from '../pages/shared/html';
import { box, colors, gradient, icon, type Picture, path, picture, text } from './draw';

const { white, dark, grey, red } = colors;

/** Fills the area to its edges: the white around it is the caller's. */
function qr(content: string, { x, y, width }: Area): string {
  const { data, size } = encode(content, { border: 0 });
  // Each dark cell becomes a unit square, as `M3 0h1v1h-1z` for the fourth cell of the first row;
  // the view box then scales the cells to the area.
  const cells = data.flatMap((row, y) => row.map((on, x) => (on ? `M${x} ${y}h1v1h-1z` : '')));
  return `<svg x="${x}" y="${y}" width="${width}" height="${width}" viewBox="0 0 ${size} ${size}">${path(cells.join(''), '#000')}</svg>`;
}

export const qrCode = (content: string) =>
  picture(
    240,
    240,
    box(0, 0, 240, 240, { fill: white }) + qr(content, { x: 20, y: 20, width: 200, height: 200 }),
  );

/** Twelve digits with the thirteenth that checks them, as goods and books carry it. */
export function withCheckDigit(digits: string): string {
  // Weights 1 and 3 take turns: 690123456789 sums to 26 + 3 × 34 = 128, so the check digit is 2.
  // The outer remainder turns a 10 into 0.
  const sum = [...digits].reduce((sum, digit, at) => sum + Number(digit) * (at % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/**
 * Four widths for each digit, which add up to 7 units.
 */
const digitWidths = '3211 2221 2122 1411 1132 1231 1114 1312 1213 3112'.split(' ');
/** The first digit has no bars: it tells which of the next six stand mirrored. */
const mirrored = '000000 001011 001101 001110 010011 011001 011100 010101 010110 011010'.split(' ');

/** The widths of bars and gaps, in turn. */
function ean13(code: string): number[] {
  const [first = 0, ...digits] = [...code].map(Number);
  const parts = digits.map((digit, at) => {
    // A fresh array each time, so reversing it in place leaves the table alone.
    const widths = [...(digitWidths[digit] ?? '')].map(Number);
    // A first digit of 6 has `011100`, which mirrors the second to fourth of the next six. The
    // last six find no entry and stay as they are.
    return mirrored[first]?.[at] === '1' ? widths.reverse() : widths;
  });
  // The guards of 3, 5 and 3 units bring the total to 95. The five in the middle also shift the
  // turn, so the left digits begin with a gap and the right ones with a bar.
  return [1, 1, 1, ...parts.slice(0, 6).flat(), 1, 1, 1, 1, 1, ...parts.slice(6).flat(), 1, 1, 1];
}

export function barCode(code: string): Picture {
  // Only thirteen digits with a correct last one become EAN-13; everything else goes to Code 128.
  const widths = withCheckDigit(code.slice(0, 12)) === code ? ean13(code) : code128(code);
  const unit = 300 / widths.reduce((sum, width) => sum + width, 0);
  let x = 30;
  const bars = widths.map((width, at) => {
    // `x` moves on for gaps too, and the bar is drawn back from its new place. The code spans 30
    // to 330, whatever its length.
    x += width * unit;
    return at % 2 ? '' : box(x - width * unit, 24, width * unit, 110, { fill: '#000' });
  });
  const digits = text(escapeHtml(code), 180, 160, { size: 20, color: dark });
  return picture(360, 180, box(0, 0, 360, 180, { fill: white }) + bars.join('') + digits);
}

export function plateSpecimen(plate: string): Picture {
  // The dot follows the second character: `京A12345` prints as `京A·12345`.
  const print = escapeHtml(`${plate.slice(0, 2)}·${plate.slice(2)}`);
  return picture(
    480,
    160,
    box(0, 0, 480, 160, { fill: '#1546A8', radius: 12 }) +
      box(6, 6, 468, 148, { fill: 'none', radius: 9, stroke: white, line: 3 }) +
      text('样张', 174, 38, { size: 18, color: colors.yellow, weight: 700 }) +
      text(print, 174, 108, { size: plate.length > 7 ? 46 : 52, weight: 700 }) +
      box(344, 20, 120, 120, { fill: white, radius: 4 }) +
      qr(plate, { x: 356, y: 32, width: 96, height: 96 }),
  );
}

export function documentSpecimen(title: string, message: string, hasPortrait: boolean): Picture {
  const { card, code, portrait } = specimenLayout;
  const pairs = pairsOf(message);
  // Up to six rows stand 34 apart; more share 230, so ten stand 23 apart.
  const step = Math.min(34, 230 / pairs.length);
  const fields = pairs.map(([label, value], at) => {
    const y = 78 + at * step;
    return (
      text(escapeHtml(label), 20, y, { size: 12, color: '#2B6CB0', anchor: 'start' }) +
      text(escapeHtml(value), 102, y, { size: 14, color: dark, anchor: 'start' })
    );
  });
  const face =
    box(portrait.x, portrait.y, portrait.width, portrait.height, { fill: '#CFE0F3' }) +
    icon('user-fill', grey, 68, portrait.x + 2, portrait.y + 20);
  // Later parts cover earlier ones, so the paper comes first. The white box reaches 10 beyond the
  // QR code on each side, since `qr` adds no margin.
  return picture(
    card.width,
    card.height,
    gradient('paper', '#F6FAFF', '#E2EEFA') +
      box(0, 0, card.width, card.height, { fill: 'url(#paper)' }) +
      text(title, 20, 42, { size: 22, color: dark, weight: 700, anchor: 'start' }) +
      box(288, 30, 80, 40, { fill: 'none', radius: 6, stroke: red, line: 2.5 }) +
      text('样张', 328, 59, { size: 24, color: red, weight: 700 }) +
      fields.join('') +
      (hasPortrait ? face : '') +
      box(code.x - 10, code.y - 10, code.width + 20, code.height + 20, { fill: white }) +
      qr(message, code),
  );
}
