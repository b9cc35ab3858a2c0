/*
 * Collects a text and pictures as proof for one step of an order and sends them to the service
 * that carries out this step. The route's `pageFrom` selects a mode, which supplies the title, the
 * sending function and sometimes a success message. On submission `handIn` waits for the ids of
 * the uploaded pictures, builds one common request and gives it to the mode's function, all run by
 * `submitChange`. The order's amounts above the form are only shown, not sent.
 */
import { useState } from 'react';

import { commitEvidencePage } from '@/core/enumerations';
import { shortYuan, yuan } from '@/core/money';
import { concessionText } from '@/core/offerTerms';
import { OrderRefundFlow as Flow, OrderState } from '@/core/orderStates';
import type { CommitEvidenceParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type RequestWithEvidence, ViewOrderDetail } from '@/service/records/paymentOrders';
import { ServiceMarketPaymentDemand as Demander } from '@/service/ServiceMarketPaymentDemand';
import { ServiceMarketPaymentProvide as Provider } from '@/service/ServiceMarketPaymentProvide';
import { ServiceRefund } from '@/service/ServiceRefund';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import type { Outcome } from '@/widget/form/submitOnce';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Section } from '@/widget/row/Section';
import { submitChange } from './changes';
import { moving } from './lookups';
import { PicturesRow } from './offerParts';

/**
 * The third entry may be absent: the refund modes name no message, and `submitChange` then
 * receives undefined for it.
 */
type Mode = [
  title: string,
  send: (evidence: RequestWithEvidence) => Promise<Outcome>,
  done?: string,
];

/**
 * Shared by the refund modes. `side` decides whose service makes the call, and `flow` has to
 * belong to the same side: a buyer's flow goes with `Demander`, a seller's with `Provider`.
 */
const step = <Side extends typeof Demander | typeof Provider>(
  side: Side,
  { order_id }: RequestWithEvidence,
  flow: number,
) => moving(side, order_id, { flows: [flow] });

/**
 * Renames the common fields for this call: `explain` goes out as `mark`, and `images` as
 * `certificate_image`. The refund calls take the request as it is.
 */
const settle: Mode = [
  '申请结算',
  ({ order_id, explain: mark, images: certificate_image }) =>
    moving(Provider, order_id, { states: [OrderState.OrderToBeReceived] }).callSend({
      ...{ order_id, mark, certificate_image },
    }),
  '发货成功',
];

const { _send, demandNoMargin, paymentNoMargin, disagreeNoMargin, provideDisagreeNoMargin } =
  commitEvidencePage;

/**
 * Requests go to `callRefund` and refusals to `callReject`, once for each side. A new kind of page
 * needs an entry here, or it would be handled as a settlement.
 */
const modes: Record<number, Mode> = {
  [_send]: settle,
  [demandNoMargin]: [
    '申请退款',
    (request) => step(Demander, request, Flow.OrderRefundFlow_BuyerRequest).callRefund(request),
  ],
  [paymentNoMargin]: [
    '申请退款',
    (request) => step(Provider, request, Flow.OrderRefundFlow_SellerRequest).callRefund(request),
  ],
  [disagreeNoMargin]: [
    '申请无保证金退款',
    (request) => step(Demander, request, Flow.OrderRefundFlow_BuyerRefuse).callReject(request),
  ],
  [provideDisagreeNoMargin]: [
    '申请无保证金退款',
    (request) => step(Provider, request, Flow.OrderRefundFlow_SellerRefuse).callReject(request),
  ],
};

/** A text and pictures for a step that needs proof: a settlement, a refund or its refusal. */
export default function CommitEvidence({ route }: ScreenProps<Partial<CommitEvidenceParam>>) {
  const { orderId: order_id = '', pageFrom = _send } = route.params;
  // Without a passed order an empty one stands in, so that the rows below can still read their
  // fields. The reduction is worked out here: a total of 10000 fen with 8500 to pay shows 15 yuan
  // off.
  const { provideDetail: order = new ViewOrderDetail() } = route.params;
  // A `pageFrom` without an entry falls back to the settlement, the same mode that a missing one
  // gets.
  const [title, send, done] = modes[pageFrom] ?? settle;
  const [explain, setExplain] = useState('');
  // Each call uploads a single picture, wrapped in a list because the service takes several paths.
  const pictures = useUploadedPictures(({ path }) =>
    new ServiceRefund().callUploadDisputeImg(
      { order_id, payment_type: OrderState.OrderToBeReceived },
      [path],
    ),
  );
  useHeader({ title });

  // The ids are awaited inside the submission, so the request cannot leave before they are there,
  // and if getting them throws, nothing is sent.
  const handIn = async () => send({ order_id, explain, images: await pictures.ids() });

  return (
    <FormPage action="提交" onSubmit={() => submitChange(handIn, done, 1)}>
      <InfoRows
        rows={[
          ['订单总金额：', `${shortYuan(order.amount_total)}元`],
          ['订单信息：', order.title],
          ['优惠折扣(或者优惠金额)：', concessionText(order)],
          ['优惠金额：', `${yuan(order.amount_total - order.total_pay_amount)}元`],
          ['优惠后金额：', `${yuan(order.total_pay_amount)}元`],
        ]}
      />
      <Section>
        <FormRow
          title="提供证明："
          placeholder="请输入相应证明"
          value={explain}
          onChangeText={setExplain}
        />
        <PicturesRow pictures={pictures} />
      </Section>
    </FormPage>
  );
}
