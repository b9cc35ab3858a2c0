/*
 * Answers the two prize games, a paid random draw and a wish, through one set of helpers.
 * GetRuleNew describes the game and what the user can still do in it. PayAndGetGoodQueue takes the
 * turn and returns ids without the prize's name or picture. GetSimpleGoodInfo is called afterwards
 * with the order id and reveals those, so the draw has to come first.
 */
import { shortYuan } from '@/core/money';
import { ServiceMarketRandom } from '@/service/ServiceMarketRandom';
import { ServiceMarketWish } from '@/service/ServiceMarketWish';
import { serve } from '../serve';
import '../world/gamePrizes';
import { buyDraw, drawPrice, type Game, games, makeWish } from '../world/games';
import { accounts } from '../world/ledger';
import type { Listing } from '../world/listings';
import type { Person } from '../world/people';

const { random, wish } = games;

const randomRules = `1. 每次支付${shortYuan(drawPrice)}元，从八件商品中随机获得一件，每件商品的机会相同。
2. 获得的商品会生成订单，填写收货地址后免费寄出。
3. 可以用卡券包中的“随机购免费券”代替付款。
4. 网络中断不会重复扣款，再点一次即可看到结果。`;

const wishRules = `1. 每天可以免费许愿，次数在零点恢复。
2. 获得的卡券会直接放入卡券包。
3. 获得的实物会生成订单，填写收货地址后免费寄出。`;

function activityOf(game: Game, person: Person) {
  const { closed, start_time, end_time } = game.termsOf(person);
  // For the random draw the comparison with `wish` gives false, and spreading false adds nothing,
  // so `type` appears on wish goods alone.
  const goods = game.prizes.map(({ id, name, cover, kind }) => ({
    store_id: id,
    name,
    image: cover,
    can_click: true,
    ...(game === wish && { type: kind }),
  }));
  return { activity_id: game.id, closed, start_time, end_time, goods };
}

/**
 * One id serves as both `id` and `order_id`; without a prize, `store_id` is undefined.
 */
const drawn = ({ id, prize }: { id: string; prize?: Listing }) => ({
  id,
  order_id: id,
  store_id: prize?.id,
});

const resultOf = ({ id, name, cover }: Listing) => ({
  store_id: id,
  title: `获得${name}`,
  image: cover,
});

const stockOf = ({ prizes }: Game) =>
  prizes.map(({ id, name, cover, stock }) => ({ id, name, image_id: cover, count: stock }));

export default [
  serve(ServiceMarketRandom, {
    // The password-free check adds the price to what is already used: with a limit of 100 and 90
    // used, a price of 10 passes and 11 does not.
    GetRuleNew: ({ user }) => ({
      ...activityOf(random, user),
      rule_title: '随机购规则',
      rule_context: randomRules,
      once_money: drawPrice,
      account_is_enough: accounts.balance(user.id).amount >= drawPrice,
      exemption_is_enough: user.passwordFree.used + drawPrice <= user.passwordFree.limit,
      is_exemption_password: user.passwordFree.isOn,
      is_set_pay_password: user.hasPayPassword,
      play_count: random.chancesLeft(user),
    }),
    PayAndGetGoodQueue: ({ user, request, os }) => drawn(buyDraw(user, request, os === 'ios')),
    GetSimpleGoodInfo: ({ user, request }) => resultOf(random.reveal(user, request.order_id)),
    GetMarketRandomPrizeListNew: () => stockOf(random),
  }),

  serve(ServiceMarketWish, {
    GetRuleNew: ({ user, origin }) => ({
      ...activityOf(wish, user),
      rule_title: '心愿空间规则',
      rule_context: wishRules,
      count: wish.chancesLeft(user),
      random_shop: `${origin}/rights-shop`,
    }),
    PayAndGetGoodQueue: ({ user }) => drawn(makeWish(user)),
    // Extends the shared result with a second title line that depends on `isPosted`: a parcel
    // still needs an address, anything else is already in the card pack.
    GetSimpleGoodInfo({ user, request }) {
      const prize = wish.reveal(user, request.order_id);
      const result = resultOf(prize);
      const place = prize.isPosted ? '请到我的订单填写地址' : '已放入卡券包';
      return { ...result, title: `${result.title}\n${place}`, type: prize.kind };
    },
    GetMarketWishListNew: () => stockOf(wish),
  }),
];
