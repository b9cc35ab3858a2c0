/*
 * Lists six help questions as rows, each opening its own page. Titles and handlers stand together
 * in questions, so a new entry there is all that a new row needs.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

/**
 * The rows follow the order of these entries. The number is part of each title, so moving an entry
 * means renumbering by hand.
 */
const questions = {
  '1、什么是账户余额': NavigationService.gotoWhatIsBalance,
  '2、充值限额': NavigationService.gotoRechargeLimit,
  '3、提现限额': NavigationService.gotoLimitationOfCash,
  '4、提现到账时间': NavigationService.gotoCashWithdrawalTime,
  '5、关于冻结金额': NavigationService.gotoFreezingAmount,
  '6、其他问题': NavigationService.gotoOtherProblems,
};

export default function CommonProblem() {
  useHeader({ title: '常见问题' });
  return (
    <PageContainer isGrey>
      <Section>
        {Object.entries(questions).map(([title, open]) => (
          <Row key={title} title={title} onPress={open} />
        ))}
      </Section>
    </PageContainer>
  );
}
