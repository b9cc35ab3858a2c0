/*
 * Runs the orders that grow out of offers, for the provider, for the demander and for the list
 * they share. Most steps are moves: the handler finds the trade by person, order and side, then
 * hands `trades.move` a name and perhaps evidence. `answersTo` builds the calls both sides have in
 * common, so each service adds just its own. Accepting is wrapped to turn a lack of money into a
 * coded reply.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { PayErrorCode } from '@/core/money';
import type { RequestOrderId } from '@/service/records/Order';
import type { RequestWithEvidence, RequestWithPassword } from '@/service/records/paymentOrders';
import { ServiceMarketPaymentDemand } from '@/service/ServiceMarketPaymentDemand';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { ServicePaymentOrder } from '@/service/ServicePaymentOrder';
import { Refusal } from '../refusal';
import { Answer, type Call, serve } from '../serve';
import { offers } from '../world/offers';
import { type Evidence, type MoveName, type Side, type Trade, trades } from '../world/offerTrades';
import { pageOf } from '../world/paging';

/**
 * Shared by the detail and the list. Title, margin and type come after the spreads, so they win
 * over equal keys in the shop or state.
 */
const factsOf = ({ offer, title, margin, state }: Trade) => ({
  ...offer.shop,
  ...state,
  title,
  margin,
  user_market_payment_type: offer.user_market_payment_type,
});

/**
 * The side is part of the lookup, so an order is sought only in the role the called service stands
 * for.
 */
const tradeOf = (side: Side, { user, request }: Call<RequestOrderId>) =>
  trades.own(user.id, request.order_id, side).trade;

const move = (side: Side, name: MoveName, call: Call<RequestOrderId>, evidence?: Evidence) =>
  trades.move(tradeOf(side, call), side, name, evidence);

/**
 * Returns a handler rather than doing the move, so that one line per call is enough in the tables
 * below.
 */
const withEvidence = (side: Side, name: MoveName) => (call: Call<RequestWithEvidence>) =>
  move(side, name, call, { text: call.request.explain, pictures: call.request.images });

/**
 * The password is checked before the move, so a throw from the check leaves the trade as it was.
 */
const withPassword = (side: Side, name: MoveName) => (call: Call<RequestWithPassword>) => {
  call.user.checkPayPassword(call.request.pay_password, call.request.verify_time);
  move(side, name, call);
};

/**
 * The side is fixed here once and closed over by each handler, so the request itself never says
 * which side is acting.
 */
const answersTo = (side: Side) => ({
  ViewOrderDetail(call: Call<RequestOrderId>) {
    const trade = tradeOf(side, call);
    return {
      ...factsOf(trade),
      ...trade.concession,
      amount_total: trade.total,
      total_pay_amount: trade.price,
      payment_id: trade.offer.id,
      service_charge: trade.serviceCharge,
      order_number: trade.number,
      wait_confirm_time: trade.settledAt ? getFormatDateStr(trade.settledAt) : '',
    };
  },
  Refund: withEvidence(side, 'Refund'),
  Reject: withEvidence(side, 'Reject'),
  Agree: withPassword(side, 'Agree'),
  Cancel: withPassword(side, 'Cancel'),
  RequestServices: (call: Call<RequestOrderId>) => move(side, 'RequestServices', call),
});

/** Too little balance is no failure here, but a success with its code. */
function accepting(accept: () => Trade) {
  try {
    // `accept` must run inside the `try`: called earlier, its refusal would pass by the `catch`.
    const { id, stakeAmount } = accept();
    return { order_id: id, seller_pay_money: stakeAmount };
  } catch (error) {
    const short = PayErrorCode.Error_Money_Not_Enough;
    // Just this one code becomes an answer, with empty data; other refusals and errors are thrown
    // on.
    if (error instanceof Refusal && error.code === short) return new Answer({}, short);
    throw error;
  }
}

export default [
  serve(ServiceMarketPaymentProvide, {
    ...answersTo('provider'),

    AcceptMarketPayment: ({ user, request }) =>
      accepting(() => trades.acceptDemand(user.id, offers.get(request.payment_id, 'demander'))),

    ApplyOrder: (call) =>
      accepting(() => {
        // The move comes first, and the trade is then looked up again for the id and stake that
        // `accepting` reports.
        move('provider', 'ApplyOrder', call);
        return tradeOf('provider', call);
      }),

    // A refusal carries a text but no pictures, so the list is passed empty.
    RefuseOrder: (call) =>
      move('provider', 'RefuseOrder', call, { text: call.request.reject_explain, pictures: [] }),

    Send(call) {
      const { mark, certificate_image } = call.request;
      move('provider', 'Send', call, { text: mark, pictures: certificate_image });
    },

    // `payment_id` is split off, so that the terms handed to `update` don't contain it.
    UpdateProvide: ({ user, request: { payment_id, ...terms } }) =>
      offers.update(offers.own(user.id, payment_id, 'provider'), terms),

    // Stopping and starting set the same flag on an offer of the person's own, so a stopped one
    // can be released again.
    StopProvide: ({ user, request }) =>
      offers.setReleased(offers.own(user.id, request.payment_id, 'provider'), false),

    StartPayment: ({ user, request }) =>
      offers.setReleased(offers.own(user.id, request.payment_id, 'provider'), true),
  }),

  serve(ServiceMarketPaymentDemand, {
    ...answersTo('demander'),

    CreateOrder({ user, request }) {
      const offer = offers.get(request.payment_id);
      const bill = { text: request.concessional_name, pictures: request.bill_image };
      // An offer from a provider is ordered with the amount and bill of the request. A demand gets
      // its trade through `forDemand` instead, which takes neither and requires the demand to be
      // the person's own.
      const { id, price, number } = offer.isProvided
        ? trades.order(user.id, offer, request.need_pay_total_amount, bill)
        : trades.forDemand(offers.own(user.id, offer.id));
      return { order_id: id, amount_money: price, order_number: number };
    },

    Receive: withPassword('demander', 'Receive'),

    UpdateDemand({ user, request: { payment_id, ...terms } }) {
      const offer = offers.own(user.id, payment_id, 'demander');
      offers.update(offer, terms);
      // Unpaid trades are dropped after the update, so none made on the former terms is left
      // waiting for payment.
      trades.dropUnpaid(offer);
    },

    StopDemand: ({ user, request }) =>
      trades.stopDemand(offers.own(user.id, request.payment_id, 'demander')),
  }),

  serve(ServicePaymentOrder, {
    // One list holds the person's trades from both sides, and `is_buyer` tells them apart.
    GetPaymentOrderListByUserId: ({ user, request }) =>
      pageOf(trades.of(user.id), ({ trade }) => trade.time, request.timestamp).map(
        ({ trade, side }) => ({
          ...factsOf(trade),
          order_id: trade.id,
          total_amount: trade.total,
          amount_after_discount: trade.price,
          is_buyer: side === 'demander',
          timestamp: trade.time,
        }),
      ),

    DisputeFlow({ user, request }) {
      // No side is given, since either party may read the steps; the side found then marks which
      // are one's own.
      const { trade, side } = trades.own(user.id, request.order_id);
      return trade.steps.map((step) => ({
        is_mine: step.side === side,
        reason: step.text,
        explain: step.text,
        images: step.pictures,
      }));
    },

    // The two deletions differ only in the side they pass on.
    DeleteProvideOrder: ({ user, request }) => trades.remove(user.id, request.order_id, 'provider'),
    DeleteDemandOrder: ({ user, request }) => trades.remove(user.id, request.order_id, 'demander'),
  }),
];
