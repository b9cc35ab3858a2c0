/*
 * Takes a phone number as the recommendation code and binds it to the user. The profile is loaded
 * first to learn whether binding is still possible; that answer closes both the field and the
 * button, and a successful submit is confirmed by a toast.
 */
import { toast } from '@/core/events';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ServiceUserRecordPromotionRegister } from '@/service/ServiceUserRecordPromotionRegister';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { phoneRule } from '@/widget/form/phoneRule';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';

async function askWhetherOpen() {
  const reply = await new ServicePersonalInfo().callGetPersonalInfo();
  // The toast belongs to the load and not to the render, so typing in the field does not repeat
  // it.
  if (reply.success && !reply.data.can_bind_promote_user) {
    toast('无法输入！超过绑定时间或已经绑定！');
  }
  // The reply is passed on unchanged, failed or not, for `useLoaded` to sort out.
  return reply;
}

/** A new user names who has recommended the app. Where the profile fails, the server decides. */
export default function RecommendCode() {
  useHeader({ title: '推荐码' });
  // Only a loaded false closes the form; during loading and after a failure there is no data, and
  // the field stays open.
  const isOpen = useLoaded(askWhetherOpen).data?.can_bind_promote_user ?? true;
  // The phone is checked only while the form is open; otherwise the rule gives false at once.
  const form = useForm({ phone: '' }, { phone: (phone) => isOpen && phoneRule(phone) });

  const send = () => new ServiceUserRecordPromotionRegister().callBindPromoteUser(form.values);
  const bind = () => submitOnce(send, { onSuccess: () => toast('绑定成功！') });

  return (
    <FormPage action="确 定" disabled={!isOpen || !form.passes()} onSubmit={bind}>
      <Section note="说明：推荐码即推荐人手机号码，输入推荐码双方都有小惊喜哦！（此服务注册后72小时内有效）">
        <FormRow
          placeholder="请输入推荐码"
          accessibilityLabel="推荐码"
          isDigits
          maxLength={11}
          editable={isOpen}
          {...form.text('phone')}
        />
      </Section>
    </FormPage>
  );
}
