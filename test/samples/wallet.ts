/*
 * Gives `me` a balance, a ticket and two orders, one of them paid, and returns the values that
 * show them.
 */
import { AccountType } from '@/core/enumerations';
import type { PayOrderParam } from '@/navigation/params/wallet';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  await control('endow', { to: me.id, balance: 12_345, points: 300 });
  const ticket = { shop: 'Lumo', card_name: '新人充值券', discount: 1000 };
  await control('ticket', {
    owner: me.id,
    seller_type: AccountType.AccountType_Recharge,
    ...ticket,
  });
  // Each call makes a new order. `PayOrder` therefore gets one that has not been paid, whatever
  // happened to the first.
  const order = () =>
    control<PayOrderParam>('payable', { owner: me.id, amount: 6950, title: '帆布托特包' });
  const { order_id: paid } = await order();
  await control('pay', { order: paid, way: 1 });
  return {
    BillDetail: { id: paid },
    PayConfirm: { payInfo: { orderID: paid } },
    PayOrder: await order(),
    Present: { totalBalance: 12_345, isBusiness: false },
  };
};
export default samples;
