/*
 * Stocks the boards of the two games with eight prizes each, sold by an owner and a store made for
 * that game. A prize goes from a short tuple, through a drawn picture, to a listing on sale. The
 * finished lists are then handed to their games, which count as closed while they have no prizes.
 * `openGames` starts this on its first call, from code or as a sandbox control.
 */
import { randomUUID } from 'node:crypto';
import { AccountType, CardBagType, CommonType } from '@/core/enumerations';
import { shortYuan } from '@/core/money';
import { CardRule } from '@/service/records/CardRule';
import { addControls } from '../control';
import { addCardFace } from '../pictures/covers';
import { colors, tile } from '../pictures/draw';
import { addPhoto, addPicture } from '../pictures/things';
import { drawPrice, games, gamesShop } from './games';
import { putOnSale } from './listings';
import { people } from './people';
import { stores } from './stores';

const { green, blue, orange, pink, red, teal, purple, deepBlue, yellow } = colors;

/** With a shop it is a coupon, without one goods. */
type Prize = [name: string, fen: number, mark: string, color: string, shop?: string];

const bought: Prize[] = [
  ['蓝牙耳机', 12_900, 'headphones-fill', deepBlue],
  ['纯棉毛巾', 1990, 'towel', teal],
  ['坚果礼盒', 6800, 'nutBox', orange],
  ['护手霜', 2500, 'tube', pink],
  ['充电宝', 7900, 'powerBank', green],
  ['笔记本', 1500, 'notebook-fill', purple],
  ['台灯', 8900, 'deskLamp', yellow],
  ['数据线', 1290, 'cable', blue],
];

/**
 * The order is the place on the board, and a fixed `cell` counts from 0, so cell 2 is the pen. The
 * first coupon is worth exactly one draw and names `gamesShop`, by which `makeWish` makes it a
 * card that pays for a random purchase.
 */
const wished: Prize[] = [
  ['随机购免费券', drawPrice, 'gift-fill', red, gamesShop],
  ['咖啡5元券', 500, 'coffee-fill', orange, '慢火咖啡'],
  ['钢笔', 4900, 'pen-nib-fill', deepBlue],
  ['超市3元券', 300, 'shopping-cart-simple-fill', green, '青禾超市'],
  ['烘焙8元券', 800, 'bread-fill', yellow, '麦浪烘焙'],
  ['购书10元券', 1000, 'book-open-fill', teal, '灯下书店'],
  ['棉袜', 1200, 'sock-fill', pink],
  ['茶饮2元券', 200, 'tea-bag-fill', purple, '叶底茶饮'],
];

type Sign = [name: string, mark: string, color: string];

/** The store behind a game, whose owner has a password that nobody knows. */
async function stockBoard(
  phone: string,
  [name, mark, color]: Sign,
  accountType: number,
  prizes: Prize[],
) {
  const owner = people.add(phone, randomUUID());
  owner.profile.nick_name = name;
  const picture = await addPicture(tile(mark, color, 120));
  stores.open(owner, { name, accountType, picture });
  // Made side by side, yet `Promise.all` keeps the order of `prizes`, so that `at` below finds the
  // right picture.
  const pictures = await Promise.all(
    prizes.map(async ([, , mark, color, shop]) => [
      await (shop ? addCardFace : addPhoto)(mark, color),
    ]),
  );
  // The cheaper the prize, the larger its stock: 200 fen give 300 + 10,000 = 10,300, and 12,900
  // fen give 300 + 155 = 455.
  return prizes.map(([title, price, , , shopName], at) =>
    putOnSale({
      seller: owner.id,
      name: title,
      price,
      stock: 300 + Math.round(2_000_000 / price),
      pictures: pictures[at] ?? [],
      rule: Object.assign(new CardRule(), {
        product_description: `${name}的本期奖品。${shopName ? `获得后放入卡券包，可在${shopName}抵用${shortYuan(price)}元。` : '获得后填写收货地址，包邮寄出。'}`,
      }),
      ...(shopName
        ? { shopName, cardType: CardBagType.CardBagType_Ticket }
        : {
            kind: CommonType.CommonType_Goods,
            isPosted: true,
            origin: ['上海市', '上海市', '闵行区'],
          }),
    }),
  );
}

async function stockBoth(): Promise<void> {
  const { AccountType_RandomSheller, AccountType_WishShopSeller } = AccountType;
  [games.random.prizes, games.wish.prizes] = await Promise.all([
    stockBoard('13000001002', [gamesShop, 'gift-fill', red], AccountType_RandomSheller, bought),
    stockBoard(
      '13000001003',
      ['Lumo心愿空间', 'shooting-star-fill', purple],
      AccountType_WishShopSeller,
      wished,
    ),
  ]);
}

let stocking: Promise<void> | undefined;

/** Puts the prizes on both boards, once. Until then the games are closed. */
export function openGames(): Promise<void> {
  // The promise is kept rather than a flag, so a call during the stocking waits for the same work
  // and opens no second pair of stores.
  stocking ??= stockBoth();
  return stocking;
}

addControls({ openGames });
