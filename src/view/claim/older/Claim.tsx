/*
 * Draws two grey-page sections of one row each and hands a press on the door-plate row to
 * NavigationService; it loads nothing and keeps no state.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

export default function Claim() {
  useHeader({ title: '认领' });
  return (
    <PageContainer isGrey>
      <Section>
        <Row title="门牌号认领" onPress={NavigationService.gotoDoorCardCaim} />
      </Section>
      <Section>
        <Row title="车牌号" arrow />
      </Section>
    </PageContainer>
  );
}
