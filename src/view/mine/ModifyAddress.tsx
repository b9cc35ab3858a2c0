/*
 * Edits a copy of an address in a form and hands the result to the opener's `callback`, then goes
 * back one screen. The form's values are the only state. Saving runs through `submitOnce` like a
 * real request, although nothing is sent.
 */
import { Util } from '@/core/Util';
import type { OldAddressFormParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ReceiveAddressInfo, regionOf } from '@/service/records/ReceiveAddressInfo';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormLine, FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/**
 * Builds a check that gives the message for a bad text and `false` for a good one. Lengths 2 to 16
 * pass, both ends included: one character or seventeen yield the message.
 */
const ofUsualLength = (message: string) => (text: string) =>
  (text.length < 2 || text.length > 16) && message;

/** An older form of an address. It tells no server: its opener gets the record as it was edited. */
export default function ModifyAddress({ route }: ScreenProps<Partial<OldAddressFormParam>>) {
  // Both parameters may be absent: the form then starts from a blank record, and saving hands the
  // result to nobody.
  const { address = new ReceiveAddressInfo(), callback } = route.params;
  // The address is spread into a new object, so edits leave the opener's record alone. `sex`
  // exists only in this form and starts at 0.
  const form = useForm(
    { ...address, sex: 0 },
    {
      receive_name: ofUsualLength('请输入正确的名称'),
      phone: (phone) => !Util.IsCorrectPhone(phone) && '请输入正确的手机号',
      detail_address: ofUsualLength('请输入正确的地址'),
    },
  );

  // Takes `sex` out again, so the opener gets just the record's own fields. The returned object
  // has the shape of a successful reply, which `submitOnce` needs to judge the outcome.
  async function handOn() {
    const { sex: _sex, ...edited } = form.values;
    callback?.(edited);
    return { success: true };
  }
  const save = () => submitOnce(handOn, { toast: '保存成功', back: 1 });
  useHeader({ title: '修改地址', right: <HeaderButton text="保存" onPress={save} /> });

  return (
    <FormPage>
      <Section>
        <FormRow title="收货人" {...form.text('receive_name')} />
        <FormLine title="性别">
          <CircleChoice options={['男', '女']} {...form.field('sex')} />
        </FormLine>
        <FormRow title="联系电话" isDigits maxLength={11} {...form.text('phone')} />
        <ChoiceRow
          title="所在地区"
          value={address.receive_province && regionOf(address)}
          placeholder=""
          onPress={() => {}}
        />
        <FormRow title="详细地址" {...form.text('detail_address')} />
      </Section>
    </FormPage>
  );
}
