/*
 * Shows a placeholder screen for insurance whose single button leads to the payment page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

const buttons = [{ name: '进入支付界面', onPress: NavigationService.gotoPay }];

export default function Insurance() {
  return <PlaceholderPage text="保险界面" buttons={buttons} />;
}
