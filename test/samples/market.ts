/*
 * Sets up a seller with a listing and a card, and gives the person under test a card, a ticket and
 * an article, then returns entries that refer to these by id. Shop, name and rule are shared
 * constants, so the texts in the entries match the seeded records.
 */
import { CardLoadType } from '@/core/enumerations';
import { fullRule as rule } from '../steps/cardbag';
import { makePeople } from '../support';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const [seller] = await makePeople('安安');
  const shop = '青禾超市';
  const name = `${shop}会员年卡`;
  const shipping = { isPosted: true, origin: ['上海市', '上海市', '徐汇区'] };
  const listing = { seller: seller.id, name, shopName: shop, price: 1990, rule, ...shipping };
  // CouponDetail and OrvaneCardDetail both carry this listing's id. CouponDetail repeats the price
  // of 1990 by hand, so the two numbers must change together.
  const id = await control<string>('listing', listing);
  // This card belongs to the seller and carries pay_another and the rule; its id is dropped
  // because no entry uses it.
  await control('card', { owner: seller.id, shop, pay_another: true, rule });
  const card = await control<string>('card', { owner: me.id, shop, number: '2900447135' });
  const ticket = await control<string>('ticket', { owner: me.id, shop, rule });
  const title = '周末半价';
  const coupons = [{ shop, name: '半价券' }];
  const words = { abstract: '本周末全场半价', text: ['领取下面的优惠券，到店出示即可使用。'] };
  const article_id = await control<string>('article', { reader: me.id, title, coupons, ...words });
  return {
    CardQRCode: { id: card, isMy: true, title: `${shop}会员卡`, POIID: '', shopName: shop },
    CouponDetail: {
      data: { title: name, coupon_club_id: id, price: 1990, use_ful_time: '2030-12-31' },
    },
    CouponsDetail: { data: { id: ticket, coupon_type: 1 } },
    MemberShipDetail: { data: { id: card } },
    OrvaneCardDetail: { id, title: name },
    PassengerEquity: { data: { article_id, article_name: title } },
    SellerStoreInfo: {
      sellerInfo: {
        shop_name: '安安的小店',
        seller_name: '安安',
        fans_number: 12,
        service_attitude: 4.8,
        logistics_service: 5,
      },
    },
    ShareClubCardList: { currentLoadType: CardLoadType.loadType.myCard },
    ShareCouponDetail: { couponId: ticket, typeId: 2, couponName: `${shop}优惠券` },
    StoreIntroduce: { provideUseId: seller.id, provideUserName: '安安' },
  };
};
export default samples;
