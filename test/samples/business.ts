/*
 * Seeds a merchant with orders and withdrawals through control; the returned entry carries only an
 * order state, no seeded id.
 */
import { OrderState } from '@/core/orderStates';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  await control('store', { owner: me.id, isMerchant: true });
  const buyer = await control('person');
  const goods = { name: '拿铁兑换券', shopName: '慢火咖啡', articleNumber: 'LM1024', price: 3200 };
  for (const state of [OrderState.OrderToBePay, OrderState.OrderToBeSend, OrderState.OrderOk]) {
    await control('order', { buyer: buyer.id, seller: me.id, goods, state });
  }
  // The id is kept so that the review call can name this withdrawal; the 1500 one below gets no
  // review.
  const id = await control('withdrawal', { of: me.id, amount: 1000 });
  await control('review', { of: me.id, id });
  await control('withdrawal', { of: me.id, amount: 1500 });
  return { WaitClearing: { orderState: OrderState.OrderToBePay } };
};
export default samples;
