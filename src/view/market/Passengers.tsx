/*
 * Shows a placeholder screen for frequent travellers whose one button leads to the insurance page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

const buttons = [{ name: '进入保险页面', onPress: NavigationService.gotoInsurance }];

export default function Passengers() {
  return <PlaceholderPage text="常旅客页面" buttons={buttons} />;
}
