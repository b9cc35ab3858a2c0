/*
 * Shows a placeholder page with two buttons, one to the merchant system and one to submitting an
 * order, and first passes the route's merchant id to the shared alert hook.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { MerchantParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { useMerchantAlert } from './shared';

const buttons = [
  { name: '商户端', onPress: () => NavigationService.gotoMerchantSystem() },
  { name: '提交订单', onPress: () => NavigationService.gotoSubmitOrder() },
];

export default function OrderOnLine({ route }: ScreenProps<Partial<MerchantParam>>) {
  // Without an id in the params, no alert appears.
  useMerchantAlert(route.params.id);
  return <PlaceholderPage text="我是在线预约界面" buttons={buttons} />;
}
