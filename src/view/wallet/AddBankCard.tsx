import { NavigationService } from '@/navigation/NavigationService';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** The first of three pages that only lay out the binding of a card: no service takes one. */
export default function AddBankCard() {
  useHeader({ title: '绑定银行卡' });
  return (
    <FormPage action="下一步" onSubmit={NavigationService.gotoVerifyBankCard}>
      <Section title="请绑定持卡人本人的银行卡">
        <FormRow title="持卡人" placeholder="姓名" />
        <FormRow title="卡号" placeholder="无需网银/免手续费" isDigits />
      </Section>
    </FormPage>
  );
}
