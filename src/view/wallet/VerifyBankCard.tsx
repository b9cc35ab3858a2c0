/*
 * Shows the rows of a sample card above a phone field and an agreement checkbox, and submitting
 * goes straight on to the page for the text message code. The page holds no state: neither the
 * field nor the checkbox passes a value back to it.
 */
import { StyleSheet } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import { FormPage } from '@/widget/form/FormPage';
import { NativeCheckBox } from '@/widget/form/NativeCheckBox';
import { PhoneInput } from '@/widget/form/PhoneInput';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Section } from '@/widget/row/Section';

/**
 * `as const` keeps each row a readonly pair of label and value; without it the type would widen to
 * arrays of any length.
 */
const sampleCard = [
  ['银行卡', '示例银行储蓄卡'],
  ['卡号', '6200 0000 0000 0000'],
] as const;

export default function VerifyBankCard() {
  useHeader({ title: '验证银行卡信息' });
  return (
    <FormPage action="验证信息" onSubmit={NavigationService.gotoSMSVerify}>
      <Section>
        <InfoRows rows={sampleCard} />
      </Section>
      <Section>
        <PhoneInput
          title="手机号"
          placeholder="银行预留手机号"
          showPhoneDownIcon={null}
          style={styles.row}
          inputStyle={styles.input}
        />
      </Section>
      <NativeCheckBox text="同意《用户服务协议》" style={styles.agreement} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15 },
  input: { fontSize: 16 },
  agreement: { marginTop: 12, marginHorizontal: 11 },
});
