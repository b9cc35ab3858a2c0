/*
 * Loads a coupon by its id and offers three actions in the footer, while the body itself stays
 * empty. What spending does depends on the coupon_type from the route, not on the loaded reply.
 */
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { CouponsDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { CouponsInterface, CouponUse } from '@/service/CouponsInterface';
import { ActionBar, WideAction } from '@/widget/ActionBar';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';

const { forFlights, forShops } = CouponUse;
/**
 * Said in two places: for a coupon whose type cannot be spent, and for sharing to the market.
 */
const notOffered = '此业务暂时没有开通';

/** What can be done with a coupon of the older card bag. */
export default function CouponsDetail({ route }: ScreenProps<Partial<CouponsDetailParam>>) {
  const { id = '', coupon_type } = route.params.data ?? {};
  useHeader({ title: '优惠券详情' });
  const coupon = useLoaded(() => new CouponsInterface().callGetCouponsDetail(id));

  // A flight coupon leads to the ticket tab, and a shop coupon only brings the advice to use it in
  // a shop. Every other type, a missing one included, ends at notOffered.
  const spend = () =>
    coupon_type === forFlights
      ? NavigationService.gotoTicketTab()
      : showAlert('提示', coupon_type === forShops ? '此优惠券只能在实体店内使用' : notOffered);

  const actions = () => (
    <ActionBar>
      <WideAction text="去消费" width={1.5} color={Colors.red} onPress={spend} />
      <WideAction
        text="分享给好友"
        color={Colors.amber}
        onPress={() => showAlert('', '分享给好友')}
      />
      <WideAction
        text="共享到权益市场"
        width={2.5}
        color={Colors.brand}
        onPress={() => toast(notOffered)}
      />
    </ActionBar>
  );
  return (
    <LoadedPage of={coupon} footer={actions}>
      {() => null}
    </LoadedPage>
  );
}
