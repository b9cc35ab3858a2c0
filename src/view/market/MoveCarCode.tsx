/*
 * Shows a placeholder screen with three buttons, which lead to the virtual tickets, the owner
 * interaction and the lottery through NavigationService.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

const buttons = [
  { name: '进入虚拟罚单', onPress: NavigationService.gotoVirtualTickets },
  { name: '进入车主交互', onPress: NavigationService.gotoOwnerInteraction },
  { name: '进入抽奖页面', onPress: NavigationService.gotoLottery },
];

export default function MoveCarCode() {
  return <PlaceholderPage text="这是拖车二维码界面" buttons={buttons} />;
}
