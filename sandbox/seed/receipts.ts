import { type Line, slip, totalOf } from '../pictures/slip';
import { receipts } from '../world/receipts';
import { upload } from './health';
import { cast, type Name } from './people';

const purchases: [buyer: Name, shop: string, hoursAgo: number, lines: Line[]][] = [
  [
    '小雨',
    '青禾超市',
    5,
    [
      ['鲜牛奶 950ml', 1980, '2100000000012'],
      ['全麦吐司', 1250, '2100000000029'],
      ['红富士苹果', 2360],
    ],
  ],
  [
    '小雨',
    '灯下书店',
    51,
    [
      ['城市散步地图', 4800, '2100000000036'],
      ['方格笔记本', 1500],
    ],
  ],
  ['小雨', '云杉超市', 146, [['洗衣液 2kg', 3990, '2100000000043']]],
  ['安琪', '麦浪烘焙', 9, [['可颂 12只', 9600, '2100000000050']]],
  [
    '安琪',
    '青禾超市',
    75,
    [
      ['燕麦奶 1L', 2590, '2100000000067'],
      ['白砂糖 1kg', 1380, '2100000000074'],
    ],
  ],
];

export default async function seedReceipts(): Promise<void> {
  for (const [buyer, shop_name, hoursAgo, lines] of purchases) {
    receipts.add(cast[buyer].id, {
      isSaved: true,
      shop_name,
      time: Date.now() - hoursAgo * 3_540_000,
      pay_price: totalOf(lines),
      pictures: [await upload(cast[buyer], 'serviceInvoice', slip(shop_name, lines))],
      goods: lines.map(([goods_name, , code_id = '']) => ({ code_id, goods_name })),
    });
  }
}
