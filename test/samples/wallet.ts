import type { PayOrderParam } from '@/navigation/params/wallet';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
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
