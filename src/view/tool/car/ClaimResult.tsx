/*
 * Gives both claim outcomes one result page, with the same tip and a link home.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { ResultPage } from '@/widget/page/ResultPage';

export const ClaimResult = (outcome: { title: string; mark?: string }) => (
  <ResultPage
    {...outcome}
    tip="文字提示"
    link={{ name: '回到主页', onPress: NavigationService.gotoLQHome }}
  />
);
