/*
 * Shows a placeholder screen for car owners whose only button leads to the MoveCarCode page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

const buttons = [{ name: '跳转进入拖车二维码界面', onPress: NavigationService.gotoMoveCarCode }];

export default function Owner() {
  return <PlaceholderPage text="这是车主页面" buttons={buttons} />;
}
