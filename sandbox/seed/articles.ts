/*
 * Publishes two articles, each with a cover drawn for it and a time dated back from the moment of
 * seeding.
 */
import { hour } from '@/core/durations';
import { addCover } from '../pictures/covers';
import { colors } from '../pictures/draw';
import { articles } from '../world/articles';

/**
 * Counted from now, so the articles are about three days and one day old whenever the world is
 * seeded.
 */
const hoursAgo = (hours: number) => Date.now() - hours * hour;

/** What the equity nanny has to tell. */
export default async function seedArticles(): Promise<void> {
  articles.publish({
    time: hoursAgo(73),
    title: '会员卡放着不用？共享出去更划算',
    abstract: '把暂时用不上的会员卡共享给附近的人，还能参与抽奖',
    imageId: await addCover('cards-fill', colors.purple),
    text: [
      '每个人的卡包里，总有几张一年也用不上几次的会员卡。打开共享以后，附近的人到店就能出示这张卡，享受同样的会员优惠。',
      '共享不会泄露您的个人信息，随时可以收回。用过共享卡的人还可以参与抽奖，奖品是各家店铺的优惠券。',
    ],
  });
  // Only this article carries coupons, which its text promises. Their shop names are spelled as in
  // the cards seed.
  articles.publish({
    time: hoursAgo(26),
    title: '周末咖啡时间，第二杯半价',
    abstract: '慢火咖啡与麦浪烘焙的周末优惠，先到先得',
    imageId: await addCover('coffee-fill', colors.orange),
    text: [
      '忙了一周，找个靠窗的位置坐一会儿吧。本周末，慢火咖啡全城门店第二杯半价，麦浪烘焙的新品可颂同时八折。',
      '点击下面的按钮领取优惠券，到店出示即可使用。每人限领一张。',
    ],
    coupons: [
      { shop: '慢火咖啡', name: '慢火咖啡第二杯半价券' },
      { shop: '麦浪烘焙', name: '麦浪烘焙可颂八折券' },
    ],
  });
}
