import { yuan } from '@/core/money';
import { box, colors, picture, stroke, text } from '../pictures/draw';
import { receipts } from '../world/receipts';
import { upload } from './health';
import { cast } from './people';

type Line = [name: string, fen: number, code?: string];

const purchases: [shop: string, hoursAgo: number, lines: Line[]][] = [
  [
    '青禾超市',
    5,
    [
      ['鲜牛奶 950ml', 1980, '2100000000012'],
      ['全麦吐司', 1250, '2100000000029'],
      ['红富士苹果', 2360],
    ],
  ],
  [
    '灯下书店',
    51,
    [
      ['城市散步地图', 4800, '2100000000036'],
      ['方格笔记本', 1500],
    ],
  ],
  ['云杉超市', 146, [['洗衣液 2kg', 3990, '2100000000043']]],
];

const totalOf = (lines: Line[]) => lines.reduce((sum, [, fen]) => sum + fen, 0);

/** A till's slip, lying on a table. */
export function slip(shop: string, lines: Line[]) {
  const ink = { size: 15, color: colors.dark };
  const line = ([name, fen]: Line, y: number) =>
    text(name, 62, y, { ...ink, anchor: 'start' }) +
    text(yuan(fen), 238, y, { ...ink, anchor: 'end' });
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

export default async function seedReceipts(): Promise<void> {
  const { 小雨: me } = cast;
  for (const [shop_name, hoursAgo, lines] of purchases) {
    receipts.add(me.id, {
      isSaved: true,
      shop_name,
      time: Date.now() - hoursAgo * 3_540_000,
      pay_price: totalOf(lines),
      pictures: [await upload(me, 'serviceInvoice', slip(shop_name, lines))],
      goods: lines.map(([goods_name, , code_id = '']) => ({ code_id, goods_name })),
    });
  }
}
