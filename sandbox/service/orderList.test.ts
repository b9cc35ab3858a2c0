/*
 * Checks through the client's service classes that buyers, sellers and merchants get consistent
 * views of the same orders, and that others learn nothing of them. Orders are told directly into
 * the world in a wanted state, which spares each test the steps that lead there. The person set by
 * `as` stays in place for later calls made without it, so the order of the calls within a test
 * matters.
 */
import { expect, test } from 'vitest';
import { QuestionType } from '@/core/enumerations';
import { OrderState, QueryOrderStatus as Query, VirtualType } from '@/core/orderStates';
import { Util } from '@/core/Util';
import { OrderListApi } from '@/service/OrderListApi';
import { ServiceAppPay } from '@/service/ServiceAppPay';
import { ServiceMineStoreOrderManagement } from '@/service/ServiceMineStoreOrderManagement';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ServiceOrderManager } from '@/service/ServiceOrderManager';
import { ServiceRefund } from '@/service/ServiceRefund';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { as, withSandbox } from '../testing';
import { encryptNumber } from '../world/cards';
import { offerAt } from '../world/offers';
import { tradeOn } from '../world/offerTrades';
import { tellOrder } from '../world/orderStories';
import { orders } from '../world/orders';
import { people } from '../world/people';
import { questions } from '../world/questions';

withSandbox();

const [list, store, office] = [
  new ServiceOrderList(),
  new ServiceMineStoreOrderManagement(),
  new ServiceOrderManager(),
];

/**
 * Every call settles two new people, so the seller of a second trade is a stranger to the first.
 */
function trade() {
  const [buyer, seller] = [people.settle({}), people.settle({})];
  const order = (state: number) => tellOrder({ buyer: buyer.id, seller: seller.id, state }).id;
  return { buyer, seller, order };
}

test('buyer, seller and merchant list the same orders; a deleted one leaves only one list', async () => {
  const { buyer, seller, order } = trade();
  const [open, order_id] = [order(OrderState.OrderToBeSend), order(OrderState.OrderCanceled)];
  // The second time is that of somebody whose first answer was lost.
  for (const _ of ['first', 'second']) {
    // Deleting an order that is already gone has to succeed too, or a client that repeats a lost
    // request would show an error.
    expect(await as(buyer, () => list.callDeleteOrder({ order_id }))).toMatchObject({
      success: true,
    });
  }
  const { data: bought } = await list.callGetOrderList({
    order_status: Query.QueryOrderStatus_All,
  });
  expect(bought.map((row) => row.order_id)).toEqual([open]);
  // The other service has to give the very same rows for the order still to be sent, not merely
  // the same ids.
  expect(await new OrderListApi().callGetToBeSend(0)).toEqual(bought);

  const closed = { query_status: Query.QueryOrderStatus_OrderClose };
  // The order that the buyer deleted is still in the seller's list, because a deletion counts for
  // one side only.
  const { data } = await as(seller, () => store.callGetOrderManagementPendingDeliveryList(closed));
  expect(data).toMatchObject([{ id: order_id }]);
  expect((await office.callGetOrderList(closed)).data).toEqual(data);
  // Still asked as the seller. The state narrows the result to the open order, and 1000 is the
  // amount an order gets when the story names no price.
  const found = await office.callSelectOrderByMultiCondition({
    order_flow: OrderState.OrderToBeSend,
  });
  expect(found.data).toMatchObject([{ order_buyer_id: buyer.id, order_amount: 1000 }]);
  expect((await office.callSelectOrderTypeCount({})).data).toHaveLength(2);
});

test('a stranger learns nothing of an order, and its buyer is no merchant', async () => {
  const { buyer, order } = trade();
  const order_id = order(OrderState.OrderRefunding);
  // All five ways to an order must answer a stranger with the same words as for an order that does
  // not exist; a different refusal would reveal that it does.
  const replies = await as(trade().seller, () =>
    Promise.all([
      list.callGetOrderDetailsInfo({ id: order_id }),
      list.callGetVirtualMessageByOrderIdAndUser({ order_id }),
      store.callGetOrderDetailByOrderID({ order_id }),
      new ServiceRefund().callBuyerRefuseReason({ order_id }),
      new ServiceTemporaryContact().callContactSellerByOrder({ order_id }),
    ]),
  );
  for (const reply of replies) expect(reply.code_message).toBe('订单不存在');
  // Even the order's own buyer is refused here, because this service answers merchants.
  expect((await as(buyer, () => office.callGetOrderDetail({ order_id }))).success).toBe(false);
});

test('the numbers that came with a listing wait for the delivery, and for the seller alone', async () => {
  const { buyer, seller } = trade();
  const numbers = ['ZY-1', 'ZY-2', 'ZY-3'].map(encryptNumber);
  const goods = { numbers, stock: 3 };
  const story = { buyer: buyer.id, seller: seller.id, state: OrderState.OrderToBeSend };
  // Two of the three numbers go to this order, so the third must not appear in what the seller
  // reads.
  const order_id = tellOrder({ ...story, goods, count: 2 }).id;
  const read = () => list.callGetVirtualMessageByOrderIdAndUser({ order_id });
  const { type, data, secretKey } = (await as(seller, read)).data;
  expect(type).toBe(VirtualType.VirtualType_CardNumber);
  // The numbers come back encrypted together with the key for them, and are joined by a full-width
  // comma once decrypted.
  expect(Util.getAESDecodeCardNumber(secretKey, data)).toBe('ZY-1，ZY-2');
  // Before the delivery the buyer gets an empty text and no refusal, so the page can still be
  // shown.
  expect((await as(buyer, read)).data.data).toBe('');
});

test('an anonymous evaluation stands under the listing without its author', async () => {
  const { buyer, order } = trade();
  const order_id = order(OrderState.OrderToBeEvaluated);
  await as(buyer, () =>
    list.callEvaluateOrder({ order_id, evaluate_context: '一般', is_anonymity: true }),
  );
  // Looked up by the listing and not by the order, since that is where later buyers read it.
  const said = questions.on(orders.find(order_id).listing.id, QuestionType.market);
  expect(said).toMatchObject([{ text: '一般', isAnonymous: true }]);
});

test('a price that the buyer may not have seen is told before it is taken', async () => {
  // The payment below posts no password, so the buyer needs an allowance that covers the highest
  // price, 5000.
  const [buyer, seller] = [
    people.settle({ balance: 10_000, payPassword: '246810', passwordFree: 10_000 }),
    people.settle({}),
  ];
  const order_id = tellOrder({ buyer: buyer.id, seller: seller.id }).id;
  const reprice = (product_price: number) => {
    const prices = { product_price, pay_total_amount: product_price };
    return as(seller, () => store.callModificationOrder({ order_id, ...prices }));
  };
  const pay = () => as(buyer, () => new ServiceAppPay().callPay({ order_id }));
  // The price changes twice before the buyer looks. Paying is then refused with the current price
  // in the message; 1000 is 10 yuan, so amounts count in hundredths.
  await reprice(500);
  await reprice(1000);
  expect((await pay()).code_message).toContain('10元');
  await reprice(5000);
  // Opening the details counts as having seen the new price, so the next payment goes through
  // although it is higher.
  await as(buyer, () => list.callGetOrderDetailsInfo({ id: order_id }));
  expect((await pay()).success).toBe(true);
});

test("a pay-for-another order stands among its buyer's orders until it is deleted there", async () => {
  const [buyer, seller] = [
    people.settle({ balance: 100_000 }),
    people.settle({ balance: 100_000 }),
  ];
  const offer = offerAt({ owner: seller.id, shop: '红泥火锅' }).id;
  const order_id = tradeOn({ offer, person: buyer.id }).id;
  const listed = async () =>
    (await list.callGetOrderList({ order_status: Query.QueryOrderStatus_All })).data;
  // The row uses the trade's own id as order_id and is told apart by its order_type.
  expect(await as(buyer, listed)).toMatchObject([{ order_id, order_type: 7 }]);
  // Nobody can evaluate it.
  const paidOff = tradeOn({
    offer,
    person: buyer.id,
    moves: ['Pay', 'provider ApplyOrder', 'demander Receive'],
  });
  // The newer trade comes first. It is finished as soon as it is received, without waiting for an
  // evaluation; the empty object matches the older row whatever it holds.
  expect(await listed()).toMatchObject([
    { order_id: paidOff.id, order_status: OrderState.OrderOk },
    {},
  ]);
  await list.callDeleteOrder({ order_id: paidOff.id });
  await list.callDeleteOrder({ order_id });
  expect(await listed()).toEqual([]);
  // As with ordinary orders, deleting a second time succeeds.
  expect((await list.callDeleteOrder({ order_id })).success).toBe(true);
});
