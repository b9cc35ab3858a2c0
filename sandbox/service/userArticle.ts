/*
 * Lists the articles meant for a user and opens one in full. What a person has read is kept by the
 * shared articles: opening an article marks it, and the list then shows it as read.
 */
import { nanosecondsPerMillisecond } from '@/core/durations';
import { ServiceUserArticle } from '@/service/ServiceUserArticle';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { articles } from '../world/articles';
import { pageFrom } from '../world/paging';

export default serve(ServiceUserArticle, {
  ListSystemArticle({ user, request: { skip_number, page_size } }) {
    // The page is cut from this list, while totalCount and the unread count cover all articles and
    // not just the page. Times are kept in milliseconds and sent in nanoseconds, so 5 goes out as
    // 5000000.
    const all = articles.for(user.id);
    return {
      list_system_articles: pageFrom(all, skip_number, page_size).map((article) => ({
        article_id: article.id,
        article_name: article.title,
        article_abstract: article.abstract,
        create_time: article.time * nanosecondsPerMillisecond,
        article_img: article.imageId,
        already_read: articles.isRead(user.id, article),
      })),
      totalCount: all.length,
      not_read_count: articles.unreadCount(user.id),
    };
  },

  GetArticleDetail({ user, request: { id } }) {
    const article = articles.findFor(user.id, id);
    if (!article) throw new Refusal('文章不存在');
    // Comes after the lookup, so an id that the user has no article for is never marked.
    articles.markRead(user.id, id);
    return {
      article_id: id,
      title: article.title,
      author: '权益保姆',
      article_img: article.imageId,
      abstract: article.abstract,
      // An activity goes by its article's id.
      activity_data: {
        id: article.coupons.length > 0 ? id : '',
        coupon_datas: article.coupons.map(({ id: store_id, name, shop: shop_name }) => ({
          store_id,
          name,
          shop_name,
        })),
      },
    };
  },
});
