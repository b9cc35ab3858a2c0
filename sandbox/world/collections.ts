import { randomUUID } from 'node:crypto';
import {
  MyRecommendSourceType,
  type ResponseMyRecommendData,
} from '@/service/ServiceBargainRecommend';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { listings } from './listings';
import { type Offer, offers } from './offers';
import { trades } from './offerTrades';
import { nextTime } from './paging';
import { people } from './people';
import { stores } from './stores';
import { things } from './things';

/** How something stands in a collection. Its `goods_id` is the same by whichever id it was found. */
type Looks = Partial<ResponseMyRecommendData> & { goods_id: string };

type Finder = (id: string, viewerId: string) => Looks | undefined;

const sources = new Map<number, Finder>();

/** A feature tells what can be collected under its `MyRecommendSourceType`. */
const addCollectable = (source: number, find: Finder) => void sources.set(source, find);

for (const source of [
  MyRecommendSourceType.MyRecommendSourceType_Random,
  MyRecommendSourceType.MyRecommendSourceType_WishShop,
  MyRecommendSourceType.MyRecommendSourceType_Explore,
  MyRecommendSourceType.MyRecommendSourceType_Subscribe,
]) {
  addCollectable(source, (id) => {
    const thing = things.byId(id);
    if (!thing) return undefined;
    const { code, kind, title, picture } = thing;
    const names = { goods_id: thing.id, code_id: code, title: title || code };
    return { ...names, scanner_type: kind, img: picture };
  });
}

addCollectable(MyRecommendSourceType.MyRecommendSourceType_Store, (id, viewerId) => {
  const listing = listings.byId(id);
  if (!listing?.isShownTo(viewerId)) return undefined;
  const { name, shopName, pictures } = listing;
  return { goods_id: id, title: name, info: shopName, img: pictures[0], image_ids: pictures };
});

addCollectable(MyRecommendSourceType.MyRecommendSourceType_Seller, (id) => {
  const store = people.byId(id) && stores.of(id);
  return store && { goods_id: id, title: store.title, img: store.face };
});

const { MyRecommendSourceType_Payment: ofOffers } = MyRecommendSourceType;

/** An offer that has left the market stays in sight of those who had collected it or traded on it. */
const maySee = (viewerId: string, offer: Offer): boolean =>
  offer.isShownTo(viewerId) ||
  collections.has(viewerId, ofOffers, offer.id) ||
  trades.of(viewerId).some(({ trade }) => trade.offer === offer);

/** An offer that this viewer may read. Anybody else hears only that it is over. */
export function offerFor(viewerId: string, id: string, role?: 'provider' | 'demander'): Offer {
  const offer = offers.get(id, role);
  if (!maySee(viewerId, offer)) throw new Refusal(offer.refusal ?? '该发布已停止');
  return offer;
}

addCollectable(ofOffers, (id, viewerId) => {
  const offer = offers.find(id);
  if (!offer || !maySee(viewerId, offer)) return undefined;
  const { concessional_name: title, user_market_payment_type: data_type, images } = offer;
  return { goods_id: id, title, info: offer.shop.pay_shop_name, img: images[0], data_type };
});

interface Entry {
  readonly id: string;
  readonly personId: string;
  /** `MyRecommendSourceType` */
  readonly source: number;
  readonly goodsId: string;
  readonly time: number;
}

const entries = new Map<string, Entry>();

export const collections = {
  of: (personId: string) => [...entries.values()].filter((entry) => entry.personId === personId),

  /** Nothing when what was collected is gone. */
  looksOf: ({ source, goodsId, personId }: Entry) => sources.get(source)?.(goodsId, personId),

  has: (personId: string, source: number, goodsId: string) =>
    collections.of(personId).some((entry) => entry.source === source && entry.goodsId === goodsId),

  /** How many people have collected each thing of a source, by its id. */
  counts(source: number): Map<string, number> {
    const counts = new Map<string, number>();
    for (const { source: its, goodsId } of entries.values()) {
      if (its === source) counts.set(goodsId, (counts.get(goodsId) ?? 0) + 1);
    }
    return counts;
  },

  /** Collecting something again changes nothing. */
  add(personId: string, source: number, dataId: string): void {
    const goodsId = sources.get(source)?.(dataId, personId)?.goods_id;
    if (goodsId === undefined) throw new Refusal('没有找到要添加的内容');
    if (collections.has(personId, source, goodsId)) return;
    const id = randomUUID();
    entries.set(id, { id, personId, source, goodsId, time: nextTime() });
  },

  remove(personId: string, id: string): void {
    if (entries.get(id)?.personId !== personId) throw new Refusal('该收藏不存在');
    entries.delete(id);
  },
};

addControls({
  collect: ({ person, source, id }: { person: string; source: number; id: string }) =>
    collections.add(people.named(person).id, source, id),

  /** What a person has collected, in order: the source and the title of each. */
  collected: ({ person }: { person: string }) =>
    collections
      .of(people.named(person).id)
      .map((entry) => [entry.source, collections.looksOf(entry)?.title]),
});
