import { NavigationService } from '@/navigation/NavigationService';
import { PageContainer } from '@/widget/page/PageContainer';
import { ArrowRow } from '@/widget/row/ArrowRow';
import { Section } from '@/widget/row/Section';
import { ComplaintTerms } from './ComplaintTerms';

/** The choice between a complaint and the blacklist. The server hears of neither. */
export default function ComplaintSec() {
  return (
    <PageContainer isGrey>
      <Section title="你可以选择">
        <ArrowRow title="提交给Orvane团队审核" onPress={NavigationService.gotoComplaintCheck} />
        <ArrowRow title="拉入黑名单" onPress={NavigationService.gotoBlacklistCheck} />
      </Section>
      <ComplaintTerms />
    </PageContainer>
  );
}
