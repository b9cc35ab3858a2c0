/*
 * Shows a fixed text with a single button that leads on to the points page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function Pay() {
  const buttons = [{ name: '进入积分页面', onPress: NavigationService.gotoIntegral }];
  return <PlaceholderPage text="支付页面" buttons={buttons} />;
}
