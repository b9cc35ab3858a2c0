import { randomInt, randomUUID } from 'node:crypto';
import { Format, formatDay } from '@/core/dateFormat';
import { AccountType } from '@/core/enumerations';
import { PayErrorCode } from '@/core/money';
import { OrderState, OrderType } from '@/core/orderStates';
import type { RequestPayAndGetGoodQueue } from '@/service/ServiceMarketRandom';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { type Card, cards } from './cards';
import { accounts, newOrderNumber } from './ledger';
import { type Listing, listings } from './listings';
import { move } from './orderMoves';
import type { Order } from './orders';
import { payments } from './payments';
import { type Person, people } from './people';
import { tickets } from './tickets';
import { award, selling } from './trading';

/** What a draw of the random purchase costs, in fen. */
export const drawPrice = 990;

/** How a game stands for one person. */
interface Terms {
  closed: boolean;
  /** Of the current period. */
  start_time: string;
  end_time: string;
  /** Draws a day. */
  chances: number;
  /** The cell that the next draws win; without it chance decides. */
  cell?: number;
}

class Draw {
  /** Also that of its payment and of its prize's order. */
  readonly id = randomUUID();
  readonly number = newOrderNumber();
  /** Nothing while it waits to be paid. */
  prize?: Listing;
  day = '';
  /** Its winner's phone has fetched the result. */
  isSeen = false;
}

/** An activity on a board of eight prizes. */
export class Game {
  readonly id = randomUUID();
  /** Clockwise from the top left. */
  prizes: Listing[] = [];
  readonly ownTerms = new Map<string, Partial<Terms>>();
  private readonly draws = new Map<string, Draw[]>();

  constructor(private readonly chances: number) {}

  termsOf(person: Person): Terms {
    return {
      closed: this.inStock.length === 0,
      start_time: `${formatDay()} 00:00:00`,
      end_time: `${formatDay()} 23:59:59`,
      chances: this.chances,
      ...this.ownTerms.get(person.id),
    };
  }

  private get inStock(): Listing[] {
    return this.prizes.filter((prize) => prize.isOnShelves && !prize.store.isClosed);
  }

  drawsOf = (person: Person) => this.draws.get(person.id) ?? [];

  find(person: Person, id: string): Draw {
    const draw = this.drawsOf(person).find((one) => one.id === id);
    if (!draw) throw new Refusal('订单不存在');
    return draw;
  }

  /** A draw whose answer may have been lost: it is given again before any new one is made. */
  unseenOf = (person: Person) => this.drawsOf(person).find((draw) => draw.prize && !draw.isSeen);

  /** An unseen draw is still to be played, and so counts as left. */
  chancesLeft(person: Person): number {
    const played = this.drawsOf(person).filter(({ day, isSeen }) => isSeen && day === formatDay());
    return Math.max(0, this.termsOf(person).chances - played.length);
  }

  whyClosed(person: Person): string | undefined {
    const { closed, start_time, end_time } = this.termsOf(person);
    const now = Format(new Date(), 'yyyy-MM-dd hh:mm:ss');
    if (closed || now > end_time) return '活动已结束';
    if (now < start_time) return '活动暂未开始';
    if (this.prizes.some(({ sellerId }) => sellerId === person.id)) return '主办方不能参加活动';
  }

  begin(person: Person): Draw {
    const draw = new Draw();
    this.draws.set(person.id, [...this.drawsOf(person), draw]);
    return draw;
  }

  decide(person: Person, draw: Draw): Listing {
    const { inStock } = this;
    const fixed = this.prizes[this.termsOf(person).cell ?? -1];
    draw.prize = fixed ?? (inStock[randomInt(inStock.length)] as Listing);
    draw.day = formatDay();
    return draw.prize;
  }

  /** What a draw has won. From now on its winner counts as having seen it. */
  reveal(person: Person, id: string): Listing {
    const draw = this.find(person, id);
    if (!draw.prize) throw new Refusal('订单尚未支付');
    draw.isSeen = true;
    return draw.prize;
  }
}

export const games = { random: new Game(3), wish: new Game(1) };
const { random, wish } = games;

const packingTime = 60_000;

const shippedAlready = {
  refuse_reson: '奖品已寄出，不能退款',
  refuse_detail: '',
  voucher_image: [],
};

/** Nobody sits in the games' stores: parcels leave, and refunds are decided, by themselves. */
function attend(order: Order): void {
  if (order.state === OrderState.OrderRefunding) {
    const isShipped = order.refund?.before === OrderState.OrderToBeReceived;
    if (isShipped) move(order, 'refuseRefund', () => ({ refusal: shippedAlready }));
    else move(order, 'agreeRefund');
  }
  const isDue = () => order.state === OrderState.OrderToBeSend && order.delivery.is_need_logistics;
  const parcel = { order_id: order.id, express_id: `LM${order.number}` };
  const ship = () => isDue() && selling.ship(order.listing.store.owner, parcel);
  if (isDue()) setTimeout(ship, packingTime).unref();
}

function awardPurchase(person: Person, draw: Draw, ticket?: Card): void {
  const { id, number } = draw;
  const amounts = { goodsAmount: drawPrice, discount: ticket ? drawPrice : 0 };
  award(person, random.decide(person, draw), { id, number, ticket, onMoved: attend, ...amounts });
}

/** The person's one open order. Its prize is awarded in the moment in which it is paid. */
function unpaidDrawOf(person: Person): Draw {
  const waiting = random.drawsOf(person).find(({ prize }) => !prize);
  if (waiting) return waiting;
  const draw = random.begin(person);
  payments.expect({
    id: draw.id,
    number: draw.number,
    ownerId: person.id,
    title: '随机购',
    amount: () => drawPrice,
    to: accounts.held(draw.id, { frozenIn: random.prizes[0]?.store.takings }),
    refusal: () => random.whyClosed(person),
    onPaid: () => awardPurchase(person, draw),
  });
  return draw;
}

function payFromBalance(person: Person, draw: Draw, request: RequestPayAndGetGoodQueue): void {
  try {
    payments.byBalance(person, draw.id, request.pay_password, request.post_time);
  } catch (error) {
    // The cashier knows this code without words; the games do not.
    const code = PayErrorCode.Error_Pay_Exemption_Limit_Not_Enough;
    throw error instanceof Refusal && error.code === code
      ? new Refusal('免密额度不足', code)
      : error;
  }
}

const paysDraw = (card: Card) => card.seller_type === AccountType.AccountType_RandomSheller;

/** An iPhone is refused with the order to pay at Alipay or WeChat Pay, and asks again afterwards. */
export function buyDraw(
  person: Person,
  request: RequestPayAndGetGoodQueue,
  isIphone: boolean,
): Draw {
  if (request.activity_id !== random.id) throw new Refusal('活动不存在');
  const named = request.order_id ? random.find(person, request.order_id) : undefined;
  const owed = named?.prize ? named : random.unseenOf(person);
  if (owed) return owed;

  const refusal = random.whyClosed(person);
  if (refusal) throw new Refusal(refusal);
  if (isIphone && random.chancesLeft(person) === 0) throw new Refusal('今天可玩次数不足');

  if (request.card_bag_id) {
    const ticket = tickets.take(person.id, request.card_bag_id, paysDraw);
    const draw = random.begin(person);
    awardPurchase(person, draw, ticket);
    return draw;
  }
  const draw = unpaidDrawOf(person);
  if (isIphone) throw new Refusal('', 1, { id: draw.id, order_id: draw.id, store_id: '' });
  payFromBalance(person, draw, request);
  return draw;
}

/** The shop whose coupons pay a draw of the random purchase. */
export const gamesShop = 'Lumo随机购';

/** Goods become an order; a coupon lies in the card bag at once. */
export function makeWish(person: Person): Draw {
  const owed = wish.unseenOf(person);
  if (owed) return owed;
  const refusal = wish.whyClosed(person) ?? (wish.chancesLeft(person) === 0 && '剩余次数不足');
  if (refusal) throw new Refusal(refusal);

  const draw = wish.begin(person);
  const prize = wish.decide(person, draw);
  if (prize.isPosted) {
    const { id, number } = draw;
    award(person, prize, { id, number, type: OrderType.OrderType_WishShop, onMoved: attend });
    return draw;
  }
  listings.take(prize, 1, person.id);
  const { AccountType_RandomSheller, AccountType_WishShopSeller } = AccountType;
  cards.add(person.id, {
    card_name: prize.name,
    shop_name: prize.shopName,
    card_type: prize.cardType,
    image_id: prize.cover,
    rule: prize.rule,
    discount: prize.price,
    come_from_id: wish.id,
    seller_type:
      prize.shopName === gamesShop ? AccountType_RandomSheller : AccountType_WishShopSeller,
  });
  return draw;
}

addControls({
  /** How a game stands for one person from now on (`Terms`). Answers the names of its prizes. */
  game({ person, game, ...terms }: { person: string; game: keyof typeof games } & Partial<Terms>) {
    games[game].ownTerms.set(people.named(person).id, terms);
    return games[game].prizes.map(({ name }) => name);
  },

  /** The names of what a person has won in a game, in order. */
  won: ({ person, game }: { person: string; game: keyof typeof games }) =>
    games[game].drawsOf(people.named(person)).flatMap(({ prize }) => prize?.name ?? []),
});
