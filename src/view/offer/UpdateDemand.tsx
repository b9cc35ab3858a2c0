/*
 * Fills a form from the demand that the route carries and sends the edited values back under the
 * same payment id. `useForm` holds the terms and `useBillPictures` the pictures; the two meet
 * again in `update`, which `submitChange` runs on submit.
 */
import type { UpdateDemandParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { GetDemandDetailByPaymentId } from '@/service/ServiceMarketPayment';
import { ServiceMarketPaymentDemand } from '@/service/ServiceMarketPaymentDemand';
import { FormPage } from '@/widget/form/FormPage';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { submitChange } from './changes';
import { DemandForm, demandRules } from './DemandForm';
import { EditedShop, useBillPictures } from './offerParts';

/** Changes a demand that is not published at present. */
export default function UpdateDemand({ route }: ScreenProps<Partial<UpdateDemandParam>>) {
  // Missing params give an empty id and a blank record, so the form can still be drawn.
  const { paymentId = '', demandDetail: demand = new GetDemandDetailByPaymentId() } = route.params;
  const { hope_concessional_type, margin, remark, limit_start_time, limit_end_time } = demand;
  // These keys are the ones that the update sends, and two differ from the loaded record:
  // `total_amount` becomes `amount_total`, and `max_concessional` fills `min_concessional`.
  const terms = {
    ...{ hope_concessional_type, margin, remark, limit_start_time, limit_end_time },
    amount_total: demand.total_amount,
    min_concessional: demand.max_concessional,
  };
  const form = useForm(terms, demandRules);
  const pictures = useBillPictures(demand.image_ids);
  useHeader({});

  // The request goes out only once the picture ids have arrived. The id and the concession name
  // follow the form values, so they win over fields of the same name.
  const update = async () =>
    new ServiceMarketPaymentDemand().callUpdateDemand({
      ...form.values,
      payment_id: paymentId,
      concessional_name: demand.concessional_name,
      images: await pictures.ids(),
    });

  return (
    <FormPage form={form} action="提交" onSubmit={() => submitChange(update, '更新成功', 1)}>
      <EditedShop name={demand.pay_shop_name} />
      <DemandForm form={form} pictures={pictures} />
    </FormPage>
  );
}
