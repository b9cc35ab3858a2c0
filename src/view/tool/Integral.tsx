/*
 * Shows a placeholder page whose single button leads to the lottery page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function Integral() {
  return (
    <PlaceholderPage buttons={[{ name: '积分', onPress: () => NavigationService.gotoLottery() }]} />
  );
}
