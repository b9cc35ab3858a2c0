/*
 * Shows a fixed text with a single button that leads on to the payment page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function SureOrder() {
  const buttons = [{ name: '去支付', onPress: NavigationService.gotoPay }];
  return <PlaceholderPage text="确认订单界面" buttons={buttons} />;
}
