/*
 * Lets a user fill in or correct the name, colour and model of the car behind a plate. The route
 * brings the plate's id and perhaps known details, which become the form's starting values. On
 * submit the name is checked, the request goes out through submitOnce, and a success message
 * follows only if that reports success.
 */
import { toast } from '@/core/events';
import type { AddCarBrandInfoParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ScanUpdateMode, ServiceCarBrand } from '@/service/ServiceCarBrand';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** Tells what kind of car a plate is on. */
export default function AddCarBrandInfo({ route }: ScreenProps<Partial<AddCarBrandInfoParam>>) {
  const { id: car_brand, carBrandDetail: known } = route.params;
  const { car_name = '', car_color: color = '', models = '' } = known ?? {};
  const form = useForm({ car_name, color, models });
  const isNameless = form.values.car_name === '';
  useHeader({ title: '车牌信息' });

  const send = async () => {
    // The default mode would claim the car.
    const request = { car_brand, ...form.values, type: ScanUpdateMode.commonUpdate };
    const reply = await new ServiceCarBrand().callUpdateCarBrandInfo(request);
    // Success needs both the call itself and the succ flag in its data; data is read only once the
    // call has succeeded.
    return { ...reply, success: reply.success && reply.data.succ };
  };
  const addCodeForCarBrand = async () => {
    if (isNameless) return toast('请输入名称');
    if (await submitOnce(send, { back: 1 })) toast('添加成功');
  };

  // With known details but no name the button starts enabled, and a tap asks for the name. Once
  // the name has been visited and is empty, it is disabled. Without known details an empty name
  // disables it from the start.
  const disabled = isNameless && (!known || form.visits.car_name !== undefined);
  return (
    <FormPage action="提交车牌信息" disabled={disabled} onSubmit={addCodeForCarBrand}>
      <Section>
        <FormRow title="车名:" placeholder="请输入车名" {...form.text('car_name')} />
        <FormRow title="颜色:" placeholder="请输入颜色" {...form.text('color')} />
        <FormRow title="型号:" placeholder="请输入型号" {...form.text('models')} />
      </Section>
    </FormPage>
  );
}
