/*
 * Shows the masked phone number and the rows that lead to changing or recovering passwords and to
 * the limit for paying without one. Nothing is changed here: each row that can be pressed only
 * navigates.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { maskedPhone, useStoredPhone } from '@/widget/people/ownPhone';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TitleValueRow } from '@/widget/row/TitleValueRow';

export default function AccountSafe() {
  useHeader({ title: '账户安全' });
  // useStoredPhone is a hook although it is called inside the markup, so its row must not become
  // conditional.
  return (
    <PageContainer isGrey>
      <Section>
        <TitleValueRow title="手机号" value={maskedPhone(useStoredPhone())} />
        <Row title="修改登录密码" onPress={NavigationService.gotoUpdatePassword} />
      </Section>
      <Section>
        <Row
          title="修改支付密码"
          onPress={() => NavigationService.gotoSetPayPassword({ showFree: false })}
        />
        <Row
          title="忘记支付密码"
          onPress={() => NavigationService.gotoForgetPassword({ linkFrom: 2 })}
        />
        <Row title="设置免密额度" onPress={NavigationService.gotoSetAvoidPasswordMoney} />
      </Section>
    </PageContainer>
  );
}
