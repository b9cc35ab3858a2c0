/*
 * Sends the seller's refusal of a refund, with a reason, an explanation and pictures. The reason
 * comes from `askReason` and the explanation from the form, while `useUploadedPictures` holds the
 * pictures and supplies their ids. On submission `send` puts the three together, and
 * `orderChanged` is told which order was refused.
 */
import { shortYuan } from '@/core/money';
import type { RefuseRefundParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { DefaultImages } from '@/service/ImageUrl';
import { ServiceRefund } from '@/service/ServiceRefund';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormRow } from '@/widget/form/FormRow';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { Evidence } from '@/widget/order/Evidence';
import { goodsPicture } from '@/widget/order/goodsLine';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { hasMoved } from '@/widget/order/soldOrder';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { askReason } from './ReasonChoiceSheet';
import { orderChanged } from './sellerActions';

/**
 * The chosen text itself is sent as `refund_reason`, so a change of wording here also changes the
 * request.
 */
const reasons = ['已被使用', '不支持退款', '就是不退'];

/** Refuses a buyer's request for a refund, with a reason and what proves it. */
export default function RefuseRefund({ route }: ScreenProps<Partial<RefuseRefundParam>>) {
  const { orderId: order_id, goodsName = '', goodsContext = '', ...goods } = route.params;
  useHeader({ title: '拒绝退款' });
  const form = useForm({ refund_reason: '', refund_explain: '' });
  const { refund_reason } = form.values;
  // Pictures are uploaded under this order's id, each call with a list of one path.
  const pictures = useUploadedPictures(({ path }) =>
    new ServiceRefund().callUploadDisputeImg({ order_id }, [path]),
  );

  // The current reason is passed in so that the sheet can mark it. Leaving without a choice gives
  // no reason, and the earlier one stays.
  const pickReason = async () => {
    const reason = await askReason('拒绝原因', reasons, refund_reason);
    if (reason) form.set({ refund_reason: reason });
  };
  // The ids are awaited while the request is being put together, so the refusal goes out only once
  // they are there. If `ids()` fails, nothing is sent.
  const send = async () =>
    new ServiceRefund().ifLost(hasMoved(order_id, 'refuseRefund')).callSellerRefuseRefund({
      order_id,
      ...form.values,
      refund_img: await pictures.ids(),
    });

  // A reason is required; the explanation and the pictures are not checked. The `stateType` of 1
  // means refused, as in the screen that shows the buyer's reason.
  return (
    <FormPage
      action={'提\u2003交'}
      disabled={!refund_reason}
      onSubmit={() =>
        submitOnce(send, orderChanged('提交成功', { orderId: order_id, stateType: 1 }))
      }
    >
      <OrderGoodsItem
        imageUrl={goodsPicture(goods.goodsImage) || DefaultImages.CouponsDefaultImage}
        goodsTitle={[goodsName]}
        goodsContext={[
          `卡的内容: ${goodsContext}`,
          `有效期至: ${goods.goodsDeadline ?? ''}`,
          `金额: ￥${shortYuan(goods.totalPrices ?? 0)}`,
        ]}
      />
      <Section>
        <ChoiceRow
          title="拒绝原因"
          placeholder="请选择拒绝原因"
          value={refund_reason}
          onPress={pickReason}
        />
        <FormRow title="拒绝说明:" placeholder="选填" {...form.text('refund_explain')} />
      </Section>
      <Evidence title="上传凭证">
        <PhotoPickerGrid {...pictures.grid} />
      </Evidence>
    </FormPage>
  );
}
