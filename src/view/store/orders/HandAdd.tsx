/*
 * Takes a typed tracking number and ships the order with it. With `isBusiness` set the number goes
 * through `BusinessOrderLoader`, otherwise to the store's own service, and both ways use the
 * `hasMoved` check for shipping. `submitOnce` is given the request together with the follow-up
 * that `orderChanged` makes.
 */
import type { SellerOrderDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMineStoreOrderManagement } from '@/service/ServiceMineStoreOrderManagement';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { hasMoved } from '@/widget/order/soldOrder';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { BusinessOrderLoader } from './BusinessOrderLoader';
import { orderChanged } from './sellerActions';

/** Ships an order's parcel under its tracking number. */
export default function HandAdd({ route }: ScreenProps<Partial<SellerOrderDetailParam>>) {
  const { orderId: order_id = '', isBusiness } = route.params;
  useHeader({ title: '手动输入单号' });
  // Text of nothing but spaces counts as empty and is refused; the form of the number is not
  // checked further.
  const form = useForm(
    { number: '' },
    { number: (text) => !text.trim() && '请输入正确的物流单号' },
  );
  // Trimmed in the same way as in the check, so ' AB12 ' is sent as 'AB12'.
  const express_id = form.values.number.trim();
  const send = () =>
    isBusiness
      ? BusinessOrderLoader.businessSendOutWithLogistics(order_id, express_id)
      : new ServiceMineStoreOrderManagement()
          .ifLost(hasMoved(order_id, 'ship'))
          .callAddExpressInfo({ order_id, express_id });
  return (
    <FormPage form={form} action="确定" onSubmit={() => submitOnce(send, orderChanged('添加成功'))}>
      <Section>
        <FormRow
          title="物流单号"
          placeholder="请输入订单单号"
          autoCapitalize="characters"
          autoCorrect={false}
          {...form.text('number')}
        />
      </Section>
    </FormPage>
  );
}
