import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { ResultCode } from '@/core/records';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import type { PhoneParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { SubmitType } from '@/service/ServiceSMS';
import { RequestUpdateUserPhone, ServiceUser } from '@/service/ServiceUser';
import { Button } from '@/widget/Button';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { sendCode } from './fields';
import { offerLogin } from './offerLogin';

const verifyLength = 6;

/** Takes the code that the new number was sent. Its last digit changes the account's number. */
export default function GetVerifyCode({ route }: ScreenProps<Partial<PhoneParam>>) {
  const { phone = '' } = route.params;
  const [verifyCode, setVerifyCode] = useState('');
  useHeader({});

  const resendFailed = () => showAlert('错误', '获取验证码失败,请重新获取');
  const resend = () =>
    submitOnce(() => sendCode(phone, SubmitType.Change_PhoneNum), {
      toast: '短信发送成功',
      onRefused: resendFailed,
      onUnknown: resendFailed,
    });

  function _updateBindPhone(SMS: string) {
    const request = { ...new RequestUpdateUserPhone(), user_phone: phone, SMS };
    return submitOnce(() => new ServiceUser().callUpdateUserPhone(request), {
      async onSuccess() {
        toast('更改成功');
        // Forgotten passwords are recovered by the stored number.
        await StorageTokens.setUserPhone(phone);
      },
      next: () => NavigationService.gotoBindSuccess(),
      onRefused({ code }) {
        if (code === ResultCode.Error_Register_Phone_Find) NavigationService.gotoBindFailed();
        else showAlert('错误', '修改失败');
      },
      onUnknown: () => void offerLogin('手机号可能已更换，请用新手机号登录试试'),
    });
  }

  function type(code: string) {
    setVerifyCode(code);
    if (code.length === verifyLength && code !== verifyCode) void _updateBindPhone(code);
  }

  return (
    <PageContainer style={styles.page}>
      <ZText style={styles.title}>输入验证码</ZText>
      <ZText style={styles.note}>验证码已发送至手机{phone},请输入短信接收到的验证码</ZText>
      <Button kind="link" name="重新获取" onPress={resend} />
      <FormRow
        accessibilityLabel="验证码"
        autoComplete="sms-otp"
        isDigits
        maxLength={verifyLength}
        value={verifyCode}
        onChangeText={type}
        style={styles.box}
        inputStyle={styles.code}
      />
      <ZText style={styles.note}>接收短信一般需要20秒,请耐心等待</ZText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { padding: 30, paddingTop: 50, alignItems: 'center', rowGap: 14 },
  title: { ...TextStyles.heading, fontSize: 22 },
  note: { ...TextStyles.detail, lineHeight: 21, textAlign: 'center' },
  box: { width: 220, borderWidth: 1, borderRadius: 8, borderColor: Colors.brand },
  code: { fontSize: 24, letterSpacing: 8, textAlign: 'center' },
});
