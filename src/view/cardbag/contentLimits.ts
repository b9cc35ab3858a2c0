import { toFen } from '@/core/money';
import { Util } from '@/core/Util';

export const contentUnits = ['元', '折'] as const;
type Unit = (typeof contentUnits)[number];

const limits = {
  元: { what: '价格', least: Util.minPrice, most: Util.maxPrice },
  折: { what: '折扣', least: Util.minDiscount, most: Util.maxDiscount },
};

/** The limit that a card's worth has crossed, and what is said of it. What is no number crosses none. */
export function crossedLimit(text: string, unit: Unit) {
  const { what, least, most } = limits[unit];
  const hundredths = toFen(text);
  if (hundredths > toFen(most)) return { limit: most, message: `最高${what}${most}${unit}` };
  if (hundredths < toFen(least)) return { limit: least, message: `最低${what}${least}${unit}` };
  return undefined;
}
