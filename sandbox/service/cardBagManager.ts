import { CouponReleaseCode, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { Refusal } from '../refusal';
import { Answer, serve } from '../serve';
import { articles } from '../world/articles';

export default serve(ServiceCardBagManager, {
  EquityCouponRelease({ user, request: { store_id, activity_id } }) {
    const article = articles.find(activity_id);
    if (!article) throw new Refusal('活动不存在');
    const { AlreadyReceived, NoneLeft } = CouponReleaseCode;
    const codes = { given: 0, held: AlreadyReceived, none: NoneLeft };
    return new Answer(undefined, codes[articles.giveCoupon(user.id, article, store_id)]);
  },
});
