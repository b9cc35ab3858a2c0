/*
 * Builds provided and demanded offers for two people, puts some of them into trades, and returns
 * entries that carry the ids of offers and trades from both sides. The helpers offer and demand
 * fix the shop and the shared terms, so later calls say little more than who owns the offer.
 * Offers come first because the trades, the place lookup and several entries need their ids.
 */
import { MyRecommendSourceType as Source } from '@/service/ServiceBargainRecommend';
import { newBarCode } from '../steps/scan';
import { sandbox } from '../support';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const other = await control('person', { balance: 100_000 });
  const shop = '红泥火锅';
  const provided = {
    concessional_name: '金卡会员价',
    concessional_discount: 850,
    concessional_money: 500,
    margin: 20,
    remark: '每天十点以后都可以',
  };
  const demanded = { user_market_payment_type: 3, title: '两人锅', amount_total: 19_600 };
  const offer = (owner: string, terms: object) =>
    control<string>('offer', { owner, shop, ...terms });
  // Each demand gets its own images, made first because the offer takes them as one of its fields.
  const demand = async (owner: string) => {
    const images = await control('evidence', { owner });
    return offer(owner, { ...demanded, min_concessional: 900, margin: 2000, images });
  };

  const [mine, theirs] = [await offer(me.id, provided), await offer(other.id, provided)];
  const [myDemand, theirDemand] = [await demand(me.id), await demand(other.id)];
  await control('trade', { offer: theirDemand });
  const moves = ['Pay', 'provider ApplyOrder', 'demander Refund 订错了日期'];
  // margin comes after the spread, so 0 replaces the 20 from provided while the other terms stay
  // the same.
  const free = await offer(me.id, { ...provided, margin: 0 });
  // Here the other person takes my offer and the moves are played on it; for unpaid below the
  // roles are swapped and no moves are given.
  const disputed = await control('trade', { offer: free, person: other.id, title: '午餐', moves });
  const unpaid = await control('trade', { offer: theirs, person: me.id, title: '晚餐' });
  const wish = { original_amount: 10_000, reduce_amount: 1500, remark: '两杯拿铁' };
  const detail = { pay_shop_name: shop, ...provided };
  // Only the first item of the result is used, as the POIId of ApplyPayShopList.
  const [POIId] = await control('offerPlaces', { offer: theirs });

  const collect = (source: number, id: string) => control('collect', { person: me.id, source, id });
  for (const name of ['九折会员卡', '咖啡月卡']) {
    const listing = await control('listing', { seller: other.id, name });
    await collect(Source.MyRecommendSourceType_Store, listing);
  }
  const goods = { shelf: 'goods', code: newBarCode(), goods_name: '挂耳咖啡', price: 5980 };
  // stock gives back a record, not a bare id, so the inner await needs its parentheses before id
  // can be read.
  await collect(Source.MyRecommendSourceType_WishShop, (await control('stock', goods)).id);

  return {
    ApplyPayShopList: { POIId, shopName: shop },
    ApplyOtherPay: { StoreId: theirs, concessional_discount: 850, concessional_money: 500 },
    CommitEvidence: {
      orderId: disputed,
      pageFrom: 4,
      provideDetail: { ...provided, title: '午餐', amount_total: 10_000, total_pay_amount: 8000 },
    },
    DisputeList: { orderId: disputed },
    MarketDemandDetail: { paymentID: theirDemand },
    MarketProvideDetail: { paymentId: theirs },
    MineDemandDetail: { payMentId: myDemand },
    MineProvideDetail: { paymentId: mine },
    OrderDemandDetail: { orderId: unpaid },
    OrderProvideDetail: { orderId: disputed },
    PayForAnother: {
      couponRule: '满100元可用，节假日通用',
      discount: 85,
      image: `${sandbox.url}/mobile/home/icon/order.jpg`,
    },
    UpdateDemand: {
      paymentId: myDemand,
      demandDetail: {
        ...{ pay_shop_name: shop, total_amount: 19_600, max_concessional: 900, margin: 1250 },
        ...{ hope_concessional_type: 0, remark: '', image_ids: [] },
        ...{ limit_start_time: '2026-03-05 09:30:00', limit_end_time: '2026-03-05 18:00:00' },
      },
    },
    UpdateProvide: { paymentID: mine, proviceDetail: detail },
    WaitSellerPay: { orderID: await control('matching', { buyer: me.id, ...wish }) },
  };
};
export default samples;
