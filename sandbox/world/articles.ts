import { randomUUID } from 'node:crypto';
import { CardBagType } from '@/core/enumerations';
import { addControls } from '../control';
import { issueCard } from './cards';
import { byNewest, nextTime } from './paging';
import { people } from './people';

interface Coupon {
  id: string;
  shop: string;
  name: string;
  left: number;
}

interface Article {
  readonly id: string;
  readonly time: number;
  readonly title: string;
  readonly abstract: string;
  readonly imageId: string;
  readonly text: string[];
  readonly coupons: Coupon[];
  /** Only this person is shown it; everybody when left out. */
  readonly readerId?: string;
}

interface Draft extends Partial<Omit<Article, 'id' | 'coupons'>> {
  title: string;
  coupons?: { shop: string; name: string; left?: number }[];
}

const written = new Map<string, Article>();
const read = new Set<string>();
const received = new Set<string>();

/** What members are told of their rights, and the coupons that come with it. */
export const articles = {
  publish({ coupons = [], ...draft }: Draft): Article {
    const article: Article = {
      time: nextTime(),
      abstract: '',
      imageId: '',
      text: [],
      ...draft,
      id: randomUUID(),
      coupons: coupons.map((coupon) => ({ left: 100, ...coupon, id: randomUUID() })),
    };
    written.set(article.id, article);
    return article;
  },

  find: (id: string) => written.get(id),

  /** Not one that was written for somebody else. */
  findFor: (personId: string, id: string) => articles.for(personId).find((one) => one.id === id),

  /** The newest first. */
  for: (personId: string) =>
    [...written.values()].filter(({ readerId = personId }) => readerId === personId).sort(byNewest),

  markRead: (personId: string, articleId: string) => void read.add(`${personId} ${articleId}`),
  isRead: (personId: string, { id }: Article) => read.has(`${personId} ${id}`),
  unreadCount: (personId: string) =>
    articles.for(personId).filter((article) => !articles.isRead(personId, article)).length,

  hasReceived: (personId: string, couponId: string) => received.has(`${personId} ${couponId}`),

  /** Puts a coupon into a person's card bag, once. */
  giveCoupon(personId: string, article: Article, couponId: string): 'given' | 'held' | 'none' {
    const coupon = article.coupons.find(({ id }) => id === couponId);
    if (!coupon?.left) return 'none';
    const receipt = `${personId} ${couponId}`;
    if (received.has(receipt)) return 'held';
    received.add(receipt);
    coupon.left--;
    issueCard({
      owner: personId,
      shop: coupon.shop,
      card_name: coupon.name,
      come_from_id: article.id,
      card_type: CardBagType.CardBagType_Ticket,
    });
    return 'given';
  },
};

addControls({
  /** An article, for one person alone when `reader` names one by id or phone number. */
  article: ({ reader, ...draft }: Draft & { reader?: string }) =>
    articles.publish({ ...draft, readerId: reader && people.named(reader).id }).id,
});
