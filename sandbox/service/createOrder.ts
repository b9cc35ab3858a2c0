/*
 * Prepares and places orders, both for market listings and for flights. The view data and the
 * discount lists show which tickets a user may apply, and the order methods answer through toPay
 * with the amount due. Flight requests first collect the user's flight coupons and then make an
 * offer, whose result is answered as store_id.
 */
import { shortYuan } from '@/core/money';
import { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { ServiceCreateOrder } from '@/service/ServiceCreateOrder';
import { ServiceOrderDiscount } from '@/service/ServiceOrderDiscount';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { addressesOf } from '../world/addresses';
import type { Card } from '../world/cards';
import { flights, flightTicketsOf } from '../world/flights';
import { amountDue, type Order } from '../world/orders';
import type { Person } from '../world/people';
import { buying, marketListing, ticketsFor } from '../world/trading';

/**
 * The explanation joins only the parts that apply: a discount with free postage gives two parts
 * with a comma between them, and a ticket with neither gives an empty string.
 */
const discountOf = ({ id, card_name, discount, free_package }: Card) => ({
  card_id: id,
  discount,
  ticket_name: card_name,
  rule_explain: [discount > 0 && `立减${shortYuan(discount)}元`, free_package && '包邮']
    .filter(Boolean)
    .join('，'),
});

const withPostage = (ticket: Card) => ({
  ...discountOf(ticket),
  free_package: ticket.free_package,
});

const toPay = (order: Order) => ({
  order_id: order.id,
  order_number: order.number,
  total_money: amountDue(order),
});

/** The coupons that a flight can be paid with. One that the search began with must be among them. */
function flightTickets(user: Person, couponId = ''): Card[] {
  const tickets = flightTicketsOf(user.id);
  // An empty couponId means that no coupon was chosen beforehand, so the check is skipped.
  if (couponId && !tickets.some(({ id }) => id === couponId))
    throw new Refusal('机票券不存在或已使用');
  return tickets;
}

export default [
  serve(ServiceCreateOrder, {
    GetCreateOrderViewData({ user, request: { store_id, address_id } }) {
      const listing = marketListing(store_id);
      const { store, postage } = listing;
      const book = addressesOf(user.id);
      // A given address_id is looked up in the user's own book. Without one the default is used,
      // and where that is missing too, the answer holds an empty address record.
      const address = address_id ? book.find(address_id) : book.default;
      return {
        shop_name: store.title,
        seller_personal_info_image: store.face,
        express_fee: postage,
        receive_address: address ?? new ReceiveAddressInfo(),
        discount_data: ticketsFor(user.id, listing).map(withPostage),
      };
    },

    CreateOrder: ({ user, request }) => toPay(buying.buy(user, request)),

    // The fields are worked out in order, so a coupon that is not among the user's flight tickets
    // is refused before flights.offer is called.
    CreateFlightMarketXC: ({ user, request }) => ({
      discount_data: flightTickets(user, request.card_bag_id).map(withPostage),
      store_id: flights.offer(user, request),
    }),

    CreateAirlineOrder: ({ user, request }) => toPay(flights.book(user, request)),
  }),

  serve(ServiceOrderDiscount, {
    GetOrderDiscountList: ({ user, request }) =>
      ticketsFor(user.id, marketListing(request.store_id)).map(discountOf),

    CreateFlightMarketXC: ({ user, request }) => ({
      discount_data: flightTickets(user).map(discountOf),
      store_id: flights.offer(user, request),
    }),
  }),
];
