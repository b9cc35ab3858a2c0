/*
 * Draws a logo for a shop from its file name alone. The ending of the name selects a mark and a
 * color from a table of trades, and the characters before that ending become the lettering. A name
 * that is not among the known logo names yields undefined, so a caller can tell it from a drawn
 * one.
 */
import { ShopLogoNames } from '@/core/shopLogos';
import { box, colors, gradient, icon, mix, type Picture, picture, text } from './draw';

/** What a shop sells stands at the end of its name. */
const trades: [ending: string, mark: string, color: string][] = [
  ['超市', 'shopping-cart-simple-fill', colors.green],
  ['便利', 'bag-simple-fill', colors.blue],
  ['鲜果', 'orange-slice-fill', colors.orange],
  ['服饰', 't-shirt-fill', colors.pink],
  ['家居', 'armchair-fill', '#B98A5E'],
  ['运动', 'sneaker-fill', colors.deepBlue],
  ['书店', 'book-open-fill', colors.teal],
  ['咖啡', 'coffee-fill', '#9A6B4A'],
  ['茶饮', 'tea-bag-fill', '#5BAF6A'],
  ['烘焙', 'bread-fill', colors.yellow],
  ['面馆', 'bowl-steam-fill', colors.red],
  ['火锅', 'cooking-pot-fill', '#E0473F'],
  ['小厨', 'chef-hat-fill', colors.purple],
];

const anyTrade = ['', 'storefront-fill', colors.blue] as const;

/**
 * A name with none of the listed endings gets anyTrade instead of undefined, so the result can be
 * destructured unchecked.
 */
export const tradeOf = (shop: string) => trades.find(([trade]) => shop.endsWith(trade)) ?? anyTrade;

/** The logo of a shop: its first characters over the mark of its trade. */
export function shopLogo(file: string): Picture | undefined {
  if (!ShopLogoNames.includes(file)) return undefined;
  const name = file.slice(0, file.indexOf('.'));
  const [ending, mark, color] = tradeOf(name);
  // From 慢火咖啡 the ending 咖啡 is cut off, which leaves 慢火 at size 18; three characters are drawn at
  // 15.
  const own = name.slice(0, name.length - ending.length).slice(0, 3);
  return picture(
    80,
    80,
    gradient('logo', mix(color, colors.white, 0.15), mix(color, colors.dark, 0.12)) +
      box(0, 0, 80, 80, { fill: 'url(#logo)' }) +
      icon(mark, colors.white, 30, 25, 12) +
      text(own, 40, 62, { size: own.length > 2 ? 15 : 18, weight: 700 }),
  );
}
