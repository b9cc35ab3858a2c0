/*
 * Shows the provider's side of an order, with the moves to accept, refuse, settle or leave it.
 * `usePaymentOrder` supplies the order and the common moves, and `providerAreas` decides which
 * buttons appear. Accepting and refusing go through `ProviderOrderActions` and then `follow`, so
 * the page changes without a reload. The figures come in two layouts, one for an order made from
 * an offer and one for an order made from a wish.
 */
import { commitEvidencePage } from '@/core/enumerations';
import { yuan } from '@/core/money';
import { concessionText, depositOf, isProvided } from '@/core/offerTerms';
import { OrderState } from '@/core/orderStates';
import type { OrderIdentityParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ViewOrderDetail } from '@/service/records/paymentOrders';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { ask, askEither, yesOrNo } from '@/widget/dialog/ask';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { TextStyles } from '@/widget/theme';
import { OrderPage, usePaymentOrder } from './OrderPage';
import { Figures, ShopHeading } from './offerParts';
import { ProviderOrderActions } from './orderActions';
import { areaOf, providerAreas } from './orderAreas';
import { askReason } from './ReasonInputDialog';

/** An order as the one sees it who pays the shop. */
export default function OrderProvideDetail({ route }: ScreenProps<Partial<OrderIdentityParam>>) {
  const { orderId = '' } = route.params;
  const { order, follow, handIn, agree, shared } = usePaymentOrder(
    ServiceMarketPaymentProvide,
    orderId,
  );
  useHeader({ title: '提供单' });

  // The status moves on only once `applyOrder` reports success; the new status then selects other
  // buttons in `areaOf`.
  async function accept() {
    if (!(await ask('确定接受该订单？', yesOrNo))) return;
    if (await ProviderOrderActions.applyOrder(orderId)) {
      follow({ order_status: OrderState.OrderToBeSend });
    }
  }

  // An empty reason is allowed and is sent. Only `undefined`, the sign of a dismissed dialog,
  // stops here, so the test must not become a plain truth test.
  async function refuse() {
    const reason = await askReason('请输入拒绝原因');
    if (reason === undefined) return;
    if (await ProviderOrderActions.refuseOrder(orderId, reason)) {
      follow({ order_status: OrderState.OrderCanceled });
    }
  }

  const askRefund = () => handIn(commitEvidencePage.paymentNoMargin);

  // Yes pays and cancels, no asks for a refund with evidence instead, and `undefined` changes
  // nothing.
  async function leave() {
    const pays = await askEither('您已接单，是否支付违约金取消订单？', yesOrNo);
    if (pays !== undefined) await (pays ? shared.支付违约金() : askRefund());
  }

  return (
    <OrderPage
      of={order}
      areaOf={(detail) => areaOf(providerAreas, detail)}
      actions={{
        ...shared,
        接单: accept,
        拒绝订单: refuse,
        // Settling is not sent from here: like the refund moves, it opens the evidence page, and
        // the code tells that page why it was opened.
        申请结算: () => handIn(commitEvidencePage._send),
        取消接订单: leave,
        '同意买家退款请求(未支付违约金)': agree,
        '不同意买家退款请求(未支付违约金)': () =>
          handIn(commitEvidencePage.provideDisagreeNoMargin),
        '买家已拒绝，重新申请': askRefund,
      }}
    >
      {(detail) =>
        isProvided(detail.user_market_payment_type) ? (
          <ProvideOrderOfferInfo order={detail} />
        ) : (
          <ProvideOrderWishInfo order={detail} />
        )
      }
    </OrderPage>
  );
}

/**
 * `as const` keeps this a pair of label and value, where a plain array would lose its fixed length
 * and no longer fit a row.
 */
const depositRow = ({
  user_market_payment_type: kind,
  margin,
  total_pay_amount,
}: ViewOrderDetail) => ['保证金', `${yuan(depositOf(kind, margin, total_pay_amount))}￥`] as const;

/**
 * The saving is the difference of the two totals, so it agrees with them whatever the concession
 * was: a total of 10000 with 8500 to pay gives `yuan(1500)`.
 */
const ProvideOrderOfferInfo = ({ order }: { order: ViewOrderDetail }) => (
  <InfoRows
    hasLines
    rows={[
      ['订单信息', order.title],
      ['订单总金额', `${yuan(order.amount_total)}￥`],
      ['优惠折扣(或者优惠金额)', <Figures key="concession" text={concessionText(order)} />],
      ['优惠金额', yuan(order.amount_total - order.total_pay_amount)],
      ['优惠后金额', yuan(order.total_pay_amount)],
      // Accepting freezes it, and cancelling costs it.
      depositRow(order),
    ]}
  />
);

/**
 * The earnings are what the demander pays less the service charge: 9000 with a charge of 90 leaves
 * `yuan(8910)`. The deposit is listed but takes no part in the sum.
 */
const ProvideOrderWishInfo = ({ order }: { order: ViewOrderDetail }) => (
  <>
    <ShopHeading of={order} />
    <InfoRows
      hasLines
      rows={[
        ['订单信息', order.title],
        ['订单总金额', `${yuan(order.amount_total)}￥`],
        ['期望最高金额', yuan(order.total_pay_amount)],
        depositRow(order),
        ['服务费', yuan(order.service_charge)],
        ['实际收益', yuan(order.total_pay_amount - order.service_charge), TextStyles.price],
      ]}
    />
  </>
);
