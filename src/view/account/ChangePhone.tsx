import { ResultCode } from '@/core/records';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { SubmitType } from '@/service/ServiceSMS';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { phoneRule } from '@/widget/form/phoneRule';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { sendCode } from './fields';

/** The code goes to the new number: it proves that the number is the user's. */
export default function ChangePhone() {
  useHeader({ title: '更换手机号' });
  const form = useForm({ phone: '' }, { phone: phoneRule });
  const { phone } = form.values;

  const askForCode = () =>
    submitOnce(() => sendCode(phone, SubmitType.Change_PhoneNum), {
      next: () => NavigationService.gotoGetVerifyCode({ phone }),
      onRefused({ code }) {
        if (code === ResultCode.Error_Register_Phone_Find) NavigationService.gotoBindFailed();
      },
      onUnknown: () => showAlert('获取验证码失败,请重新获取'),
    });

  return (
    <FormPage action="完成" disabled={!form.passes()} onSubmit={askForCode}>
      <Section>
        <FormRow
          title="+86"
          placeholder="输入新的手机号"
          accessibilityLabel="新的手机号"
          keyboardType="phone-pad"
          maxLength={11}
          {...form.text('phone')}
        />
      </Section>
    </FormPage>
  );
}
