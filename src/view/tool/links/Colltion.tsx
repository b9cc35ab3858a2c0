/*
 * Shows three buttons, two for payment services and one unknown, that all call gotoLottery.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { LinkPage } from './LinkPage';

export default function Colltion() {
  return <LinkPage names={['微信', '支付宝', '未知']} onPress={NavigationService.gotoLottery} />;
}
