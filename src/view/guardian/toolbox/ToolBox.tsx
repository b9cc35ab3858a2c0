/*
 * Offers four kinds of scene as rows, each of which opens a screen of its own. The navigation
 * functions are passed on detached from `NavigationService`, so they must not depend on `this`.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ArrowRow } from '@/widget/row/ArrowRow';
import { Section } from '@/widget/row/Section';

/** For whom in the user's care a code is to be made. */
export default function ToolBox() {
  useHeader({ title: '场景添加' });
  return (
    <PageContainer isGrey>
      <Section>
        <ArrowRow title="老人" onPress={NavigationService.gotoElderly} />
        <ArrowRow title="小孩" onPress={NavigationService.gotoChild} />
        <ArrowRow title="宠物" onPress={NavigationService.gotoPet} />
        <ArrowRow title="自定义场景" onPress={NavigationService.gotoCustomScene} />
      </Section>
    </PageContainer>
  );
}
