/*
 * Fills a form with the terms of the offer that the route carries and sends the edited values back
 * under its payment id. The concession name is not edited here and goes along as it was loaded.
 */
import type { UpdateProvideParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { GetProvideDetailByPaymentId } from '@/service/ServiceMarketPayment';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { FormPage } from '@/widget/form/FormPage';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { submitChange } from './changes';
import { EditedShop } from './offerParts';
import { marginRefusal, ProvideForm, provideRules, provideTermsOf } from './ProvideForm';

/** Changes an offer that its provider has stopped. */
export default function UpdateProvide({ route }: ScreenProps<Partial<UpdateProvideParam>>) {
  // With no params the form starts from a blank offer and an empty id.
  const { paymentID = '', proviceDetail: offer = new GetProvideDetailByPaymentId() } = route.params;
  // In a spread later keys win, so a `margin` rule within `provideRules` would take the place of
  // `marginRefusal`.
  const form = useForm(provideTermsOf(offer), { margin: marginRefusal, ...provideRules });
  useHeader({ title: '编辑' });

  const update = () =>
    new ServiceMarketPaymentProvide().callUpdateProvide({
      ...form.values,
      payment_id: paymentID,
      concessional_name: offer.concessional_name,
    });

  return (
    <FormPage form={form} action="提交" onSubmit={() => submitChange(update, '更新成功', 1)}>
      <EditedShop name={offer.pay_shop_name} />
      <ProvideForm form={form} />
    </FormPage>
  );
}
