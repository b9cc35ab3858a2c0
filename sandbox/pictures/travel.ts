/*
 * Draws the pictures for travel: three glyphs and a tile for each invented airline. The tiles are
 * keyed by code, as airlineYH.png, so a new entry among the airlines brings its picture with it.
 */
import { colors, glyph, type Picture, tile } from './draw';

/** Invented ones, by the letters that their flight numbers begin with. */
export const airlines = [
  { code: 'YH', name: '云海航空', color: colors.deepBlue },
  { code: 'QL', name: '青鸾航空', color: colors.teal },
  { code: 'XG', name: '霞光航空', color: colors.orange },
  { code: 'YF', name: '远帆航空', color: colors.purple },
];

export const travel: Record<string, Picture> = {
  'plane.png': glyph('airplane-in-flight-fill', colors.blue),
  'child.png': glyph('person-simple-walk', colors.grey),
  'infant.png': glyph('baby', colors.grey),
  ...Object.fromEntries(
    airlines.map(({ code, color }) => [`airline${code}.png`, tile('airplane-tilt-fill', color)]),
  ),
};
