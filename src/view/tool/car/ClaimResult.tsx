import { NavigationService } from '@/navigation/NavigationService';
import { ResultPage } from '@/widget/page/ResultPage';

export const ClaimResult = ({ title }: { title: string }) => (
  <ResultPage
    title={title}
    tip="文字提示"
    link={{ name: '回到主页', onPress: NavigationService.gotoLQHome }}
  />
);
