import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { fillDeviceReport } from '@/platform/DeviceInfo';
import { RequestSendRegisterSMS, ServiceSMS } from '@/service/ServiceSMS';
import { BareRow } from '@/widget/form/FormRow';
import { PasswordInput } from '@/widget/form/PasswordInput';
import type { TextProps } from '@/widget/form/useForm';
import { VerifyCodeInput } from '@/widget/form/VerifyCodeInput';
import { minePicture } from '@/widget/picture/servedPictures';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';

interface FieldProps {
  field: TextProps;
  /** A file name of the profile pictures, to stand before the input. */
  icon?: string;
}

function FieldLine({ icon, children }: { icon?: string; children: ReactNode }) {
  return (
    <View>
      <View style={styles.line}>
        {icon ? <Image source={minePicture(icon)} accessible={false} style={styles.icon} /> : null}
        {children}
      </View>
      <ZSplitLine />
    </View>
  );
}

export function PhoneField({ field, icon }: FieldProps) {
  return (
    <FieldLine icon={icon}>
      <BareRow
        {...field}
        placeholder="请输入手机号码"
        isDigits
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        maxLength={11}
        style={styles.input}
      />
    </FieldLine>
  );
}

/** What a password may have, and what a new one is given room for. */
export const longestPassword = 20;
export const longestNewPassword = 16;

interface PasswordFieldProps extends FieldProps {
  placeholder?: string;
  maxLength: number;
  isDigits?: boolean;
  onSubmitEditing?: () => void;
  /** Whether the text will do, shown as soon as there is one. Left out where the server decides. */
  isRight?: boolean;
}

export function PasswordField({ field, icon, isRight, ...input }: PasswordFieldProps) {
  const isMarked = isRight !== undefined && field.value !== '';
  return (
    <FieldLine icon={icon}>
      <PasswordInput
        {...input}
        {...field}
        style={styles.input}
        right={
          isMarked ? (
            <Image
              source={minePicture(isRight ? 'pwRight.png' : 'pwWrong.png')}
              accessibilityLabel={isRight ? '符合要求' : '不符合要求'}
              style={styles.mark}
            />
          ) : null
        }
      />
    </FieldLine>
  );
}

interface SmsCodeFieldProps extends FieldProps {
  /** Where the code goes. */
  phone: string;
  /** `SubmitType` */
  purpose: number;
  /** The number was not typed here: nobody can mend it when it is missing. */
  isOwnPhone?: boolean;
}

export async function sendCode(phone: string, purpose: number) {
  const request = new RequestSendRegisterSMS();
  Object.assign(request, { phone, user_submit_type: purpose });
  return new ServiceSMS().callSendRegisterSMS(await fillDeviceReport(request));
}

/** The field for the code of a text message, which it asks for itself. */
export function SmsCodeField(props: SmsCodeFieldProps) {
  const { field, phone, purpose, isOwnPhone } = props;
  const canSend = Util.IsCorrectPhone(phone);

  const send = () => {
    if (canSend) void sendCode(phone, purpose);
    else toast(isOwnPhone ? '系统错误' : '请输入手机号');
    return canSend;
  };

  return (
    <FieldLine>
      <VerifyCodeInput
        {...field}
        placeholder="短信验证码"
        isDigits
        autoComplete="one-time-code"
        maxLength={6}
        onPress={send}
        rightStyle={(canSend || isOwnPhone) && styles.ready}
        style={styles.input}
      />
    </FieldLine>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, height: 24, marginRight: 12 },
  input: { flex: 1 },
  mark: { width: 24, height: 24 },
  ready: { color: Colors.link, borderColor: Colors.brand },
});
