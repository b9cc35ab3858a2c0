/*
 * Shows a user the articles meant for them, with the coupons attached, and hands out those
 * coupons. The three lists share articlesOf, which pages by the article's time from create_time.
 */
import { ServiceEquityNanny } from '@/service/ServiceEquityNanny';
import { Refusal } from '../refusal';
import { pictureAddress } from '../replies/pictureAddress';
import { type Call, serve } from '../serve';
import { articles } from '../world/articles';
import { pageOf } from '../world/paging';

const articlesOf = ({ user, request }: Call<{ create_time: number }>) =>
  pageOf(articles.for(user.id), ({ time }) => time, request.create_time);

export default serve(ServiceEquityNanny, {
  EquityNannyList: (call) =>
    articlesOf(call).map(({ id, title, abstract, imageId, coupons, time, text }) => ({
      article_id: id,
      article_name: title,
      abstract,
      article_img: imageId,
      coupon_title: coupons[0]?.name,
      create_time: time,
      content: text.join('\n'),
    })),

  // Rows are per coupon and not per article: an article with two coupons gives two rows, and one
  // without coupons gives none.
  ReceiveList: (call) =>
    articlesOf(call).flatMap(({ coupons, imageId }) =>
      coupons.map(({ id, shop, name }) => ({
        id,
        image: pictureAddress(call, imageId),
        title: shop,
        coupon_info: name,
        is_receive: Number(articles.hasReceived(call.user.id, id)),
      })),
    ),

  GuessLikeList: (call) => articlesOf(call).map(({ id, title }) => ({ id, text: title })),

  PoseFillInformation({ user, request: { id } }) {
    // The id is a coupon's, so the article is found through its coupons, and only among those for
    // this user.
    const article = articles
      .for(user.id)
      .find(({ coupons }) => coupons.some((one) => one.id === id));
    const outcome = article && articles.giveCoupon(user.id, article, id);
    if (outcome === 'held') throw new Refusal('您已经领取过这个优惠券');
    // An id that no article carries leaves outcome undefined, so it ends here together with any
    // other result but 'given'.
    if (outcome !== 'given') throw new Refusal('该权益不存在或已领完');
  },
});
