import { useState } from 'react';
import { EventNames, withLoading } from '@/core/events';
import type { BuyerRefuseInfoParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceRefund } from '@/service/ServiceRefund';
import { ask } from '@/widget/dialog/ask';
import { OrderActions } from '@/widget/order/OrderActions';
import { RefundStatement } from '@/widget/order/RefundStatement';
import { useHeader } from '@/widget/page/useHeader';
import { type BarButton, ButtonBar } from '@/widget/record/ButtonBar';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { useAppEvent } from '@/widget/useAppEvent';

/** By the seller's decision: none yet, refused, agreed. */
const buttons: BarButton<'同意' | '拒绝' | '已拒绝' | '已同意'>[][] = [
  ['同意', '拒绝'],
  [{ name: '已拒绝', kind: 'plain' }],
  [{ name: '已同意', disabled: true }],
];

/** Why a buyer wants the money back, and the seller's answer. */
export default function BuyerRefuseInfo({ route }: ScreenProps<Partial<BuyerRefuseInfoParam>>) {
  const order = route.params;
  const { orderId = '', totalMoney = 0 } = order;
  useHeader({ title: '退款原因' });
  const request = useLoaded(() => new ServiceRefund().callBuyerRefuseReason({ order_id: orderId }));
  const [decision, setDecision] = useState(0);
  // News of any other order comes without a decision, and must not bring the buttons back.
  useAppEvent(EventNames.orderRefresh, (news) => setDecision((held) => news?.stateType ?? held));

  const agree = async () => {
    if (!(await ask('同意退款后，钱将返回给买家'))) return;
    await withLoading(() => OrderActions.onAgreement(orderId));
  };
  const refuse = () =>
    OrderActions.onSellerRefuse({
      orderId,
      goodsImage: order.productImg ?? '',
      goodsName: order.goodsTitle?.join(' ') ?? '',
      // That screen writes this label itself.
      goodsContext: order.goodsContext?.join(' ').replace(/^卡的内容：/, '') ?? '',
      totalPrices: totalMoney,
    });
  const actions = { 同意: agree, 拒绝: refuse, 已拒绝: refuse, 已同意: () => {} };

  return (
    <LoadedPage
      of={request}
      isGrey
      footer={() => <ButtonBar buttons={buttons[decision]} actions={actions} />}
    >
      {(statement) => <RefundStatement {...{ order, statement }} />}
    </LoadedPage>
  );
}
