/*
 * Draws a single product in one colour, on a square of 200. `drawGoods` looks the mark up in a
 * table of hand-made drawings and otherwise takes the icon of that name, so an entry here wins
 * over an icon, and a mark found in neither ends in the error that `icon` throws. Within a
 * drawing, later pieces cover earlier ones, and many joints rely on that order.
 */
import { box, circle, colors, icon, mix, path, stroke } from './draw';

const { white, dark, light, yellow, orange, red } = colors;

/**
 * A quarter of the way to the dark colour: white becomes `#ced0d3`.
 */
const shade = (color: string) => mix(color, dark, 0.25);
const tint = (color: string) => mix(color, white, 0.55);

/** Goods for which the icon set has no likeness, each within 200 by 200. */
const drawings: Record<string, (color: string) => string> = {
  // The rail goes first, so that both halves of the towel hang over it; the darker back half shows
  // on the right.
  towel: (color) =>
    stroke('M14 26h172', light, 10) +
    box(62, 18, 104, 172, { fill: shade(color), radius: 12 }) +
    box(36, 14, 112, 150, { fill: color, radius: 12 }) +
    box(36, 118, 112, 14, { fill: white }) +
    box(36, 140, 112, 6, { fill: tint(color) }),
  // Both ends of the cord run under the plugs, which therefore have to come after it.
  cable: (color) =>
    stroke('M38 80v70a31 31 0 0 0 62 0V50a31 31 0 0 1 62 0v76', color, 11) +
    box(23, 10, 30, 30, { fill: light, radius: 3 }) +
    box(17, 34, 42, 56, { fill: shade(color), radius: 9 }) +
    box(152, 166, 20, 24, { fill: light, radius: 6 }) +
    box(146, 122, 32, 50, { fill: shade(color), radius: 9 }),
  deskLamp: (color) =>
    path('M92 92 150 58l48 112h-88z', tint(color)) +
    stroke('M62 176 28 100l66-60', dark, 9) +
    circle(28, 100, 11, color) +
    circle(124, 76, 17, white) +
    path('M82 98a50 50 0 1 1 84-48z', color) +
    box(20, 172, 92, 18, { fill: color, radius: 9 }),
  tube: (color) =>
    path('M54 24h92l-20 134H74z', color) +
    box(52, 10, 96, 16, { fill: shade(color), radius: 3 }) +
    box(72, 156, 56, 34, { fill: shade(color), radius: 7 }) +
    icon('hand-heart-fill', white, 54, 73, 54),
  // The cord starts at 40, just below the top edge of the case at 36, which hides its end. The
  // four lights centre on 90, the middle of the case.
  powerBank: (color) =>
    stroke('M100 40V28c0-26 74-26 74 16v84', light, 8) +
    box(163, 124, 22, 36, { fill: shade(light), radius: 6 }) +
    box(36, 36, 108, 154, { fill: color, radius: 20 }) +
    icon('lightning-fill', white, 70, 55, 66) +
    [63, 81, 99, 117].map((x) => circle(x, 164, 5, white)).join(''),
  // The acorns reach below the top of the lid at 76, so they seem to stick out of the box.
  nutBox: (color) =>
    icon('acorn-fill', '#9A6B4A', 72, 30, 12) +
    icon('acorn-fill', '#C08B5C', 66, 102, 20) +
    box(28, 96, 144, 94, { fill: color, radius: 10 }) +
    box(18, 76, 164, 30, { fill: mix(color, red, 0.5), radius: 8 }) +
    box(88, 76, 24, 114, { fill: yellow }),
  parcel: (color) =>
    path('M44 34h112l28 40H16z', tint(color)) +
    box(16, 74, 168, 104, { fill: color, radius: 4 }) +
    path('M90 34h20l4 40v34H86V74z', shade(color)) +
    box(112, 122, 60, 44, { fill: white, radius: 3 }) +
    stroke('M121 134h42M121 144h26M121 155h34', dark, 4) +
    icon('arrow-fat-up-fill', shade(color), 30, 28, 136),
  candle: (color) =>
    path('M100 10c30 34 24 58 0 58s-30-24 0-58z', orange) +
    stroke('M100 58v30', dark, 4) +
    box(44, 82, 112, 108, { fill: color, radius: 18 }) +
    box(64, 114, 72, 48, { fill: white, radius: 6 }) +
    icon('flower-fill', color, 36, 82, 120),
  // The light ring from 42 to 54 covers the gap between the cap, which ends at 46, and the body,
  // which begins at 48.
  flask: (color) =>
    box(72, 10, 56, 36, { fill: shade(color), radius: 10 }) +
    box(62, 48, 76, 142, { fill: color, radius: 18 }) +
    box(68, 42, 64, 12, { fill: light, radius: 4 }) +
    stroke('M80 76v88', tint(color), 7),
};

/** A thing by itself, as one of the drawings above or as an icon of the set. */
export const drawGoods = (mark: string, color: string) =>
  drawings[mark]?.(color) ?? icon(mark, color, 200);
