/*
 * Collects a reason, an explanation and up to nine pictures, then asks for the whole totalMoney of
 * one order back; the amount is shown but cannot be edited. The texts are held in state here,
 * while useUploadedPictures looks after the pictures. Submitting waits for the picture ids, sends
 * the request once they are known, and on success refreshes the buyer's lists and goes back one
 * screen.
 */
import { useState } from 'react';

import { toast, toastLow } from '@/core/events';
import { shortYuan } from '@/core/money';
import { OrderState } from '@/core/orderStates';
import type { ApplyForAfterSaleParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceRefund } from '@/service/ServiceRefund';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { submitOnce } from '@/widget/form/submitOnce';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { Evidence } from '@/widget/order/Evidence';
import { goodsProps } from '@/widget/order/goodsLine';
import { lookAtOrder, refreshBuyerLists } from '@/widget/order/OrderActions';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { RefundReasonModal } from './RefundReasonModal';

const limit = 80;

/**
 * True just for an order in OrderRefunding. submit hands it to lookAtOrder as the test of an order
 * whose refund has been asked for.
 */
const isDisputed = ({ order_status }: { order_status: number }) =>
  order_status === OrderState.OrderRefunding;

/** The buyer asks for the money of an order back. */
export default function ApplicationForRefund({
  route,
}: ScreenProps<Partial<ApplyForAfterSaleParam>>) {
  // The params are Partial, so a missing total becomes 0, which submit turns away before anything
  // is sent.
  const { orderId = '', totalMoney = 0, productImg } = route.params;
  const [reason, setReason] = useState('');
  const [explanation, setExplanation] = useState('');
  // The modal is mounted just while it is open. The reason it picks lands in setReason, which also
  // enables the submit button.
  const [showPop, setShowPop] = useState(false);
  // Each upload call carries the path of a single picture and names this order.
  const pictures = useUploadedPictures(({ path }) =>
    new ServiceRefund().callUploadDisputeImg({ order_id: orderId }, [path]),
  );
  useHeader({ title: '申请退款' });

  const explain = (text: string) =>
    text.length < limit ? setExplanation(text) : toast(`不能超过${limit}个字`);

  // pictures.ids() is awaited while the argument is being built, so callBuyerLaunchRefund does not
  // run until it resolves, and not at all if it rejects. The reason is not checked here because
  // the button stays disabled while it is empty.
  function submit() {
    if (!(totalMoney >= 1)) return toastLow('退款金额不能大于订单实际付款金额');
    void submitOnce(
      async () =>
        new ServiceRefund().ifLost(lookAtOrder(orderId, isDisputed)).callBuyerLaunchRefund({
          id: orderId,
          refund_price: totalMoney,
          refund_reason: reason,
          refund_explain: explanation,
          refund_img: await pictures.ids(),
        }),
      { onSuccess: refreshBuyerLists, toast: '申请成功', back: 1 },
    );
  }

  return (
    <FormPage action={'提\u2003交'} disabled={!reason} onSubmit={submit}>
      <OrderGoodsItem {...goodsProps(route.params)} imageUrl={ImageUrl.getStoreImage(productImg)} />
      <Section>
        <Row title="退款原因" value={reason || '请选择'} onPress={() => setShowPop(true)} />
        <Row title="退款金额" value={shortYuan(totalMoney)} valueStyle={TextStyles.price} />
        <FormRow
          title="退款说明:"
          placeholder="选填（不超过80字）"
          maxLength={limit}
          value={explanation}
          onChangeText={explain}
        />
      </Section>
      <Evidence title="上传凭证">
        <PhotoPickerGrid {...pictures.grid} maxImageNum={9} />
      </Evidence>
      {showPop ? (
        <RefundReasonModal errorInfo={setReason} closeModal={() => setShowPop(false)} />
      ) : null}
    </FormPage>
  );
}
