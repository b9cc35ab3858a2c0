/*
 * Shows two buttons, one for an official account and one for a personal code, that both call
 * gotoLottery.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { LinkPage } from './LinkPage';

export default function WechatCode() {
  return <LinkPage names={['公众号', '个人码']} onPress={NavigationService.gotoLottery} />;
}
