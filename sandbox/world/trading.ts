/*
 * Takes orders from purchase or prize to evaluation or refund, on behalf of buyers and sellers.
 * `place` and `award` both open an order, which takes pieces out of the stock; only `place` also
 * registers a payment, whose callbacks read the order when it is paid. Later steps go through
 * `act`, which looks the order up for the side that may make the move and hands `move` a callback
 * that checks the request and returns the changed fields. `shownDue` links the two sides: it holds
 * the price the buyer knows, so that a seller's increase cannot be charged unseen.
 */
import { CardBagType, QuestionType, UserMarketStoreType } from '@/core/enumerations';
import { Bill_Type, isAmount, shortYuan } from '@/core/money';
import { OrderState, OrderType, VirtualType } from '@/core/orderStates';
import { Util } from '@/core/Util';
import { type GoodsInfo, ReceiveInfo } from '@/service/records/Order';
import { addressLine } from '@/service/records/ReceiveAddressInfo';
import type { RequestCreateOrder } from '@/service/ServiceCreateOrder';
import type {
  RequestAddExpressInfo,
  RequestModificationOrder,
  RequestSendNoLogisticsSend,
} from '@/service/ServiceMineStoreOrderManagement';
import type {
  RequestConfirmReceipt,
  RequestEvaluateOrder,
  RequestSetRandomAndWishAddress,
} from '@/service/ServiceOrderList';
import type { BuyerLaunchRefund, RequestSellerRefuse } from '@/service/ServiceRefund';
import { Refusal } from '../refusal';
import { addressesOf } from './addresses';
import { type Card, encryptNumber } from './cards';
import { type Listing, listings } from './listings';
import { heldOf, type MoveName, move, moverOf } from './orderMoves';
import { amountDue, Order, type OrderFacts, orders, type Party } from './orders';
import { parcels } from './parcels';
import { payments } from './payments';
import type { Person } from './people';
import { checkWords, questions } from './questions';
import { bestScore } from './stores';
import { tickets } from './tickets';
import { ownPictures } from './uploads';

/** The tickets that make this purchase cheaper. */
export const ticketsFor = (personId: string, listing: Listing): Card[] =>
  tickets.of(
    personId,
    (ticket) =>
      ticket.card_type === CardBagType.CardBagType_Ticket &&
      (ticket.discount > 0 || ticket.free_package) &&
      ticket.isFor(listing),
  );

/** The one that a request names; an empty id names none. */
export function pickTicket(usable: Card[], id: string): Card | undefined {
  const ticket = usable.find((card) => card.id === id);
  // A ticket that has been spent or does not fit is refused. Going on without it would charge the
  // buyer more than they expect.
  if (id && !ticket) throw new Refusal('优惠券不存在或已使用');
  return ticket;
}

/** One that is sold for money. */
export function marketListing(id: string): Listing {
  const listing = listings.find(id);
  const isSold = listing.market === UserMarketStoreType.UserMarketStoreType_Normal;
  if (!isSold) throw new Refusal('该商品不能直接购买');
  return listing;
}

/**
 * What the order shows of its listing, put together once when it opens. For goods the second line
 * is the first 40 characters of the description, for cards their content; an empty validity drops
 * its line.
 */
const goodsOf = ({
  id,
  cover,
  heading,
  name,
  validity,
  price,
  isGoods,
  rule,
}: Listing): GoodsInfo => ({
  store_id: id,
  product_image: { image_id: cover, title: heading, context: name, time_bucket: validity },
  goods_title: [isGoods ? name : heading],
  goods_context: [
    isGoods ? rule.product_description.slice(0, 40) : `卡的内容：${name}`,
    validity && `有效期：${validity}`,
  ].filter((line): line is string => !!line),
  product_price: price,
});

/**
 * Searches the buyer's own addresses only, and copies the fields, so that a later edit of the
 * address does not redirect the order.
 */
function deliveryTo(buyerId: string, addressId: string): ReceiveInfo {
  if (!addressId) throw new Refusal('请选择收货地址');
  const address = addressesOf(buyerId).find(addressId);
  return {
    ...new ReceiveInfo(),
    is_need_logistics: true,
    receiver_person: address.receive_name,
    phone_number: address.phone,
    receive_address: addressLine(address),
  };
}

/** Takes the pieces out of the stock: after this nothing may refuse. */
function open(buyer: Person, listing: Listing, fields: Partial<Order>): Order {
  const { count = 1 } = fields;
  // `fields` comes last and so wins over the values above it. The numbers come from
  // `listings.take`, which also lowers the stock, so this must run just once for each order.
  const order = new Order(listing, {
    buyerId: buyer.id,
    sellerId: listing.sellerId,
    goods: goodsOf(listing),
    rule: listing.rule,
    numbers: listings.take(listing, count, buyer.id),
    ...fields,
  });
  orders.add(order);
  return order;
}

/** An order at the listing's price, which waits for the cashier. */
export function place(buyer: Person, listing: Listing, fields: Partial<Order>): Order {
  const { count = 1, ticket } = fields;
  const goodsAmount = listing.price * count;
  const postage = ticket?.free_package ? 0 : listing.postage;
  // Capped so that the amount due never falls below 0: a ticket of 500 on a purchase of 300 takes
  // off 300.
  const discount = Math.min(ticket?.discount ?? 0, goodsAmount + postage);
  // Both checks have to stand before `open`, since a refusal after it would leave pieces taken for
  // an order that nobody gets.
  listings.checkPurchase(listing, count, buyer.id);
  if (!isAmount(goodsAmount + postage)) throw new Refusal('订单金额过大');
  const order = open(buyer, listing, { goodsAmount, postage, discount, ...fields });
  // Out of the bag from here on, so a second order cannot use the same ticket.
  if (ticket) tickets.take(buyer.id, ticket.id);
  order.shownDue = amountDue(order);
  payments.expect({
    id: order.id,
    number: order.number,
    ownerId: buyer.id,
    title: listing.name,
    description: listing.heading,
    billType: listing.isGoods ? undefined : Bill_Type.Bill_Type_Markets_Trade_Coupons,
    // A function, because the seller may change the price while the order waits.
    amount: () => amountDue(order),
    to: heldOf(order),
    // Answers `false` while the order can be paid, and the reason once it cannot.
    refusal: () => order.state !== OrderState.OrderToBePay && '订单已关闭',
    // Its request names no price.
    checkAmount(due) {
      // A lower price passes without a word. A higher one stops the payment once: with 1500 shown
      // and 1800 due, the first try is refused and notes 1800, and the next one goes through.
      if (due <= order.shownDue) return;
      order.shownDue = due;
      throw new Refusal(`卖家已将价格改为${shortYuan(due)}元，请确认后再支付`);
    },
    onPaid: () => move(order, 'pay'),
  });
  // An order with nothing to pay is already waiting for delivery when this returns.
  move(order, 'place');
  return order;
}

/** A prize: nothing is to be paid, and a parcel waits until its winner has given an address. */
export function award(winner: Person, listing: Listing, fields: Partial<Order> = {}): Order {
  const order = open(winner, listing, {
    type: OrderType.OrderType_RandomShop,
    delivery: { ...new ReceiveInfo(), is_need_logistics: listing.isPosted },
    ...fields,
  });
  move(order, 'award');
  return order;
}

/** A person's move. To all but the side whose move it is, the order does not exist. */
function act(user: Person, id: string, name: MoveName, change?: (order: Order) => Partial<Order>) {
  const party = moverOf(name);
  // Not a `Refusal`: only a mistake in the program can lead here, not something a user does.
  if (!party) throw new Error(`${name} is nobody's move`);
  const order = orders.of(party, user.id, id);
  // The callback gets the order as it stands before the move. If it throws, no changed fields are
  // handed over.
  move(order, name, () => change?.(order) ?? {});
  return order;
}

/**
 * Serves both the buyer's request for a refund and the seller's refusal. Only the reason is
 * required; a reason of mere spaces counts as none.
 */
function statementOf(user: Person, said: Omit<RequestSellerRefuse, 'order_id'>) {
  if (!said.refund_reason.trim()) throw new Refusal('请选择原因');
  return {
    refuse_reson: said.refund_reason,
    refuse_detail: said.refund_explain,
    voucher_image: ownPictures(user.id, said.refund_img),
  };
}

export function hide(party: Party, user: Person, id: string): void {
  // Some ids belong to another source of orders, which does its own hiding; for those, `act` is
  // not reached.
  const source = orders.sourceOf(id);
  if (source) {
    source.hide(user.id, id);
    return;
  }
  // Once more changes nothing: the first answer may have been lost.
  act(user, id, party === 'buyer' ? 'hideFromBuyer' : 'hideFromSeller', ({ hiddenFrom }) => ({
    hiddenFrom: [...hiddenFrom, party],
  }));
}

/** What a buyer may ask for. */
export const buying = {
  /** One that the user has a part in. Its buyer knows the price from then on. */
  look(user: Person, id: string): OrderFacts {
    const order = orders.seenBy(user.id, id);
    // Only the buyer's look counts. If the seller's did too, an increase could be charged without
    // the buyer having seen it.
    if (order instanceof Order && order.buyerId === user.id) order.shownDue = amountDue(order);
    return order;
  },

  buy(user: Person, request: RequestCreateOrder, fields?: Partial<Order>): Order {
    // Listing, ticket and address are all checked before `place` is called, so a refusal here has
    // taken nothing yet.
    const listing = marketListing(request.store_id);
    const { OrderType_BuyFromMarkets, OrderType_BuyFromMarketsVirtualProduct } = OrderType;
    return place(user, listing, {
      type: listing.isPosted ? OrderType_BuyFromMarkets : OrderType_BuyFromMarketsVirtualProduct,
      count: request.buy_count,
      buyerRemark: request.buyer_remark,
      ticket: pickTicket(ticketsFor(user.id, listing), request.card_bag_id),
      ...(listing.isPosted && { delivery: deliveryTo(user.id, request.receiver_address_id) }),
      ...fields,
    });
  },

  cancel: (user: Person, id: string) => act(user, id, 'cancel'),
  remind: (user: Person, id: string) => act(user, id, 'remind'),

  extend: (user: Person, id: string) =>
    act(user, id, 'extend', ({ isExtended }) => {
      if (isExtended) throw new Refusal('每个订单只能延长一次');
      return { isExtended: true };
    }),

  // Replaces the delivery as a whole, and with it the empty one that `award` has put there.
  giveAddress: (user: Person, request: RequestSetRandomAndWishAddress) =>
    act(user, request.order_id, 'address', () => ({
      delivery: deliveryTo(user.id, request.receiver_address_id),
      buyerRemark: request.buyer_remark,
    })),

  receive: (user: Person, { order_id, pay_password, verify_time }: RequestConfirmReceipt) =>
    act(user, order_id, 'receive', () => {
      // Somebody without a pay password confirms receipt without being asked for one.
      if (user.hasPayPassword) user.checkPayPassword(pay_password, verify_time);
      return {};
    }),

  evaluate(user: Person, { order_id, ...evaluation }: RequestEvaluateOrder): void {
    const { evaluate_context, evaluate_image, logistics_service, service_attitude } = evaluation;
    // Whole numbers from 0 to 5. A 0 means that no hearts were given: the order keeps it, but the
    // store is rated with 5.
    const isScore = (score: number) => Number.isInteger(score) && score >= 0 && score <= bestScore;
    const order = act(user, order_id, 'evaluate', () => {
      if (!evaluate_context.trim()) throw new Refusal('请填写评价内容');
      if (![logistics_service, service_attitude].every(isScore)) throw new Refusal('评分不正确');
      checkWords(evaluate_context);
      ownPictures(user.id, evaluate_image);
      return { evaluation };
    });
    // What a buyer says is read under the listing.
    const said = { authorId: user.id, text: evaluate_context, pictures: evaluate_image };
    // From here on the evaluation is accepted. The text under the listing and the store's rating
    // come after `act`, so a refused evaluation leaves neither behind.
    const isAnonymous = evaluation.is_anonymity;
    questions.add({ ...said, isAnonymous, objectId: order.listing.id, type: QuestionType.market });
    // Who gives no hearts has no complaint.
    order.listing.store.rate({
      logistics_service: logistics_service || bestScore,
      service_attitude: service_attitude || bestScore,
    });
  },

  askRefund: (user: Person, { id, refund_price: amount, ...said }: BuyerLaunchRefund) =>
    act(user, id, 'askRefund', ({ state }) => {
      if (!isAmount(amount) || amount === 0) throw new Refusal('退款金额不正确');
      // Without a payment the limit is 0, so any amount is refused.
      if (amount > (payments.of(id)?.amount ?? 0)) {
        throw new Refusal('退款金额不能大于订单实际付款金额');
      }
      const statement = statementOf(user, said);
      // `before` keeps the present state, to which the order returns if the seller refuses.
      return { refund: { amount, time: Date.now(), before: state, statement } };
    }),
};

/** What a seller may ask for, in their own store and in the back office alike. */
export const selling = {
  reprice: (user: Person, request: RequestModificationOrder) =>
    act(user, request.order_id, 'reprice', ({ goods, count, ticket, delivery, shownDue }) => {
      const { product_price: goodsAmount, postage_price: postage, pay_total_amount } = request;
      const total = goodsAmount + postage;
      // The total sent along must match its parts: 900 for the goods and 100 postage need 1000.
      if (![goodsAmount, postage, total].every(isAmount) || total !== pay_total_amount) {
        throw new Refusal('请输入正确的价格');
      }
      if (postage > 0 && !delivery.is_need_logistics) throw new Refusal('该订单不需要运费');
      if (postage > 0 && ticket?.free_package) throw new Refusal('买家使用了包邮券，不能收取运费');
      // Worked out anew from the ticket's full value, since the old discount may have been capped.
      // A ticket of 500 on goods of 300 took off 300; at a new price of 800 it takes off 500.
      const discount = Math.min(ticket?.discount ?? 0, total);
      // `shownDue` can only fall here. Going from 1500 to 1200 and back leaves it at 1200, so the
      // cashier stops the buyer once. For the goods price, 1000 for 3 pieces gives 334 each, and 3
      // times 334 covers the 1000.
      return {
        goodsAmount,
        postage,
        discount,
        shownDue: Math.min(shownDue, total - discount),
        // Rounded up: the app asks back no more than price times count.
        goods: { ...goods, product_price: Math.ceil(goodsAmount / count) },
        sellerRemark: request.seller_remark,
      };
    }),

  ship(user: Person, { order_id, express_id: express_number }: RequestAddExpressInfo): void {
    const { listing, delivery } = act(user, order_id, 'ship', ({ delivery }) => {
      if (!delivery.is_need_logistics) throw new Refusal('该订单不需要物流');
      // One to 40 letters, digits or hyphens, without spaces.
      if (!/^[0-9a-z-]{1,40}$/i.test(express_number)) throw new Refusal('请输入正确的物流单号');
      return { delivery: { ...delivery, express_number } };
    });
    // Posted only after the move has gone through. The route runs from the second entry of the
    // listing's origin to the second comma-separated part of the address.
    parcels.post(express_number, listing.origin[1], delivery.receive_address.split(',')[1]);
  },

  /** The numbers that came with the listing, as a delivery that is still to be sent. */
  prepared(user: Person, id: string): Partial<Order['envelope']> {
    // Looked up as the seller's, so nobody else gets to read the numbers. Each is opened with its
    // own key; then they are joined, say to `A，B`, and sealed together under one key. The order
    // itself stays unchanged.
    const numbers = orders
      .of('seller', user.id, id)
      .numbers.map((sealed) => Util.getAESDecodeCardNumber(sealed.secret_key, sealed.card_number));
    if (numbers.length === 0) return {};
    const { card_number: data, secret_key: secretKey } = encryptNumber(numbers.join('，'));
    return { type: VirtualType.VirtualType_CardNumber, data, secretKey };
  },

  // The same move as `ship`, for orders without a parcel. `is_need_logistics` decides between the
  // two, so an order can only be sent in the way that suits it.
  deliver: (user: Person, { order_id, type, data, secret_key }: RequestSendNoLogisticsSend) =>
    act(user, order_id, 'ship', ({ delivery }) => {
      if (delivery.is_need_logistics) throw new Refusal('该订单需要填写物流单号');
      // The values of a numeric enum include its names as strings, but a number never equals
      // those. A kind of 0 is refused even if the enum has it.
      const isKind = type > 0 && Object.values<number>(VirtualType).includes(type);
      if (!isKind || !data || secret_key.length !== 64) throw new Refusal('请输入正确的内容');
      return { envelope: { type, data, secretKey: secret_key } };
    }),

  agreeRefund: (user: Person, id: string) => act(user, id, 'agreeRefund'),

  refuseRefund: (user: Person, { order_id, ...said }: RequestSellerRefuse) =>
    act(user, order_id, 'refuseRefund', () => ({ refusal: statementOf(user, said) })),
};
