/*
 * Sells airline seats through a single agency account that is created on first use. Fares are
 * computed from the flight numbers and the day, so an offer is accepted only if its price matches
 * one of them. The offer becomes a listing reserved for one person, and that person must then book
 * it by the listing's id with complete passenger data. From then on the order's moves drive a
 * review entry, through which a clerk issues the ticket or decides on a refund.
 */
import { randomUUID } from 'node:crypto';
import { md5 } from '@/core/cipher';
import { formatDay } from '@/core/dateFormat';
import { CardBagType, UserMarketStoreType } from '@/core/enumerations';
import { OrderState, OrderType } from '@/core/orderStates';
import type { FlightInfo } from '@/service/records/Order';
import type {
  RequestCreateAirlineOrder,
  RequestCreateFlightMarketXC,
} from '@/service/ServiceCreateOrder';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import type { Card } from './cards';
import { type Listing, putOnSale } from './listings';
import { move } from './orderMoves';
import type { Order } from './orders';
import { type Person, people } from './people';
import { reviews } from './reviews';
import { stores } from './stores';
import { tickets } from './tickets';
import { pickTicket, place } from './trading';

/** Each cabin with its share of the full fare, in percent. */
const cabins = [
  ['特价经济舱', 70],
  ['经济舱', 100],
  ['公务舱', 260],
] as const;

/**
 * What a seat costs on these legs and this day ("yyyy-MM-dd"), in fen of whole yuan. The flight site
 * shows these fares, and only they can be booked.
 */
export function faresOf(flightNumbers: string[], day: string) {
  // The hash ties the fare to the numbers, their order and the day, so offer can compute it again
  // instead of storing it. The remainder is 0 to 209, which makes the full fare 900 to 2990 yuan
  // in steps of ten.
  const chance = Number.parseInt(md5(`${flightNumbers.join()} ${day}`).slice(0, 6), 16);
  const fullYuan = 900 + (chance % 210) * 10;
  // Yuan times percent is already fen: a full fare of 950 yuan gives 66500, 95000 and 247000 fen,
  // that is 665, 950 and 2470 yuan.
  return cabins.map(([cabin, percent]) => ({ cabin, price: fullYuan * percent }));
}

export const flightTicketsOf = (personId: string): Card[] =>
  tickets.of(personId, ({ card_type }) => card_type === CardBagType.CardBagType_Ticket_Aircraft);

let agent: Person | undefined;

/** Sells all flights. Nobody can log in as it. */
function agency(): Person {
  if (!agent) {
    agent = people.add('4000000000', randomUUID());
    agent.profile.nick_name = 'Lumo机票';
    stores.open(agent, { name: 'Lumo机票', isMerchant: true });
  }
  return agent;
}

/**
 * The fixed width is what lets days be compared as plain strings further down; the parse turns
 * away a month 13.
 */
const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text));

/**
 * By listing id. It ties each seat to the person it was offered to and keeps the day, which book
 * needs for the order and the passengers.
 */
const offered = new Map<string, { listing: Listing; personId: string; day: string }>();

/** The agency's clerk issues tickets and decides on refunds, as a reviewer does. */
function attend(order: Order): void {
  // Each call first withdraws the order's previous entry, so a task from an earlier state cannot
  // linger. A new one follows only while the order waits for its ticket or for a refund decision.
  const review = { kind: 'flight', id: order.id, ownerId: order.buyerId };
  reviews.withdraw(review.kind, review.id);
  if (order.state === OrderState.OrderToBeSend) {
    reviews.submit({
      ...review,
      title: `出票“${order.listing.name}”`,
      approve: () => move(order, 'ship'),
      reject: () => move(order, 'refundUnasked'),
    });
  } else if (order.state === OrderState.OrderRefunding) {
    reviews.submit({
      ...review,
      title: `退票“${order.listing.name}”`,
      approve: () => move(order, 'agreeRefund'),
      reject: (refuse_reson) =>
        move(order, 'refuseRefund', () => ({
          refusal: { refuse_reson, refuse_detail: '', voucher_image: [] },
        })),
    });
  }
}

function passengersOf(request: RequestCreateAirlineOrder, start_time: string): FlightInfo[] {
  const { name, sex, passport, country, birthday, buy_num } = request;
  const textAt = (list: unknown[], at: number) => String(list[at]).trim();
  const passengers = name.map((_, at) => ({
    name: textAt(name, at),
    sex: Number(sex[at]),
    passport: textAt(passport, at),
    country: textAt(country, at),
    birthday: textAt(birthday, at),
    start_time,
  }));
  const isComplete = (one: FlightInfo) =>
    Object.values(one).every(Boolean) &&
    [1, 2].includes(one.sex) &&
    isDay(one.birthday) &&
    one.birthday <= start_time;
  // The lists run in parallel, one entry per passenger. Their lengths must be compared because
  // textAt turns a missing entry into the text "undefined", which would pass as filled in.
  const lists = [name, sex, passport, country, birthday];
  if (lists.some(({ length }) => length !== buy_num) || !passengers.every(isComplete)) {
    throw new Refusal('请填写完整的乘机人信息');
  }
  return passengers;
}

type Flight = Omit<RequestCreateFlightMarketXC, 'card_bag_id' | 'airline_company_image'>;

export const flights = {
  /** Makes a seat something that this person can order. The price named only tells the cabin. */
  offer(user: Person, flight: Flight): string {
    const { airline_company, flight_number, start_time: day, reference_price } = flight;
    if (!airline_company || flight_number.length === 0 || !isDay(day)) {
      throw new Refusal('航班不存在');
    }
    if (day < formatDay()) throw new Refusal('航班已起飞');
    // The three shares differ, so a price fits one cabin at most: with a full fare of 950 yuan,
    // 95000 picks 经济舱 and 95001 is refused.
    const fare = faresOf(flight_number, day).find(({ price }) => price === reference_price);
    if (!fare) throw new Refusal('票价已变动，请重新查询');
    const listing = putOnSale({
      seller: agency().id,
      market: UserMarketStoreType.UserMarketStoreType_UnSet,
      shopName: airline_company,
      name: `${flight_number.join(' 转 ')} ${fare.cabin}`,
      price: fare.price,
      stock: 100,
    });
    offered.set(listing.id, { listing, personId: user.id, day });
    return listing.id;
  },

  book(user: Person, request: RequestCreateAirlineOrder): Order {
    const offer = offered.get(request.store_id);
    // An unknown listing and one offered to somebody else get the same refusal.
    if (offer?.personId !== user.id) throw new Refusal('航班不存在');
    const { listing, day } = offer;
    // The passengers are checked while the arguments are built, so incomplete data is refused
    // before place runs.
    return place(user, listing, {
      type: OrderType.OrderType_Flight,
      goods: {
        store_id: listing.id,
        product_image: { image_id: '', title: listing.shopName, context: day, time_bucket: day },
        goods_title: [listing.shopName],
        goods_context: [`航班信息：${listing.name}`, `出发日期：${day}`],
        product_price: listing.price,
      },
      count: request.buy_num,
      passengers: passengersOf(request, day),
      buyerRemark: request.buyer_remark,
      ticket: pickTicket(flightTicketsOf(user.id), request.card_bag_id),
      onMoved: attend,
    });
  },
};

addControls({
  /** What the seats of a flight cost: `{ numbers, day }`. */
  fares: ({ numbers, day }: { numbers: string[]; day: string }) => faresOf(numbers, day),
});
