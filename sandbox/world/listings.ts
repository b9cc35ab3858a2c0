import { randomUUID } from 'node:crypto';
import {
  AccountType,
  CardBagType,
  CommonType,
  ReviewStatus,
  UserMarketStoreType,
} from '@/core/enumerations';
import {
  deleted,
  inReview,
  listingMoves,
  onShelves,
  prohibited,
  rejected,
  saved,
  soldOut,
} from '@/core/listingMoves';
import { isAmount } from '@/core/money';
import { CardRule, validityOf } from '@/service/records/CardRule';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { cards, hasEnded } from './cards';
import { nextTime } from './paging';
import { people } from './people';
import { reviews } from './reviews';
import { type Store, stores } from './stores';
import { checkOpenPictures } from './uploads';

/** In fen. Sellers only say whether the buyer pays it. */
const usualPostage = 800;
const mostStock = 1_000_000;

/** A card's number as its seller's phone has encrypted it. */
export interface SealedNumber {
  card_number: string;
  secret_key: string;
}

/** Goods or cards that a store offers. Its id travels as `store_id`. */
export class Listing {
  readonly id = randomUUID();
  readonly time = nextTime();
  /** `CommonType`: goods, a card typed in, or a card from the card bag. */
  kind: number = CommonType.CommonType_ZStoreCardBag;
  /** `UserMarketStoreType` */
  market: number = UserMarketStoreType.UserMarketStoreType_Normal;
  /** `UserMarketStoreStatus` */
  status: number = saved;
  /** `ReviewStatus` */
  review: number = ReviewStatus.ReviewStatus_NoSet;
  name = '';
  /** Where the card is used. Goods have none. */
  shopName = '';
  /** `CardBagType` */
  cardType: number = CardBagType.CardBagType_Normal;
  /** In fen, on the points market in points. */
  price = 0;
  stock = 0;
  /** Files' ids; the first is the cover. */
  pictures: string[] = [];
  rule = new CardRule();
  isPosted = false;
  isPostFree = true;
  /** What a buyer pays for the parcel unless it is free, in fen. */
  postageFee = usualPostage;
  /** Province, city and county that it is sent from. */
  origin: [string, string, string] = ['', '', ''];
  /** Of the pieces still in stock, where the seller gave numbers. */
  numbers: SealedNumber[] = [];
  /** The cards of the seller's card bag that it stands for. */
  cardIds: string[] = [];
  articleNumber = '';
  views = 0;
  /** What buyers have received and paid for. */
  readonly sales: Sale[] = [];

  constructor(
    readonly sellerId: string,
    fields: Partial<Listing>,
  ) {
    Object.assign(this, fields);
  }

  get store(): Store {
    return stores.of(this.sellerId);
  }

  get isGoods(): boolean {
    return this.kind === CommonType.CommonType_Goods;
  }

  get isTicket(): boolean {
    const { CardBagType_Ticket, CardBagType_Ticket_Aircraft } = CardBagType;
    return this.cardType === CardBagType_Ticket || this.cardType === CardBagType_Ticket_Aircraft;
  }

  get isForPoints(): boolean {
    return this.market === UserMarketStoreType.UserMarketStoreType_Integral;
  }

  get isOnShelves(): boolean {
    return this.status === onShelves;
  }

  /** Stands for the article number where its seller has given none. */
  get givenNumber(): string {
    return `LM${String(this.time).slice(-5)}`;
  }

  get cover(): string {
    return this.pictures[0] ?? '';
  }

  /** The line above its name: the card's shop, for goods the store. */
  get heading(): string {
    return this.shopName || this.store.title;
  }

  /** What the buyer pays for the parcel, in fen. */
  get postage(): number {
    return this.isPosted && !this.isPostFree ? this.postageFee : 0;
  }

  get placeOfDelivery(): string {
    return this.origin.filter(Boolean).join(',');
  }

  /** From which day to which the card holds; empty when its rules do not say. */
  get validity(): string {
    return validityOf(this.rule);
  }

  get soldCount(): number {
    return this.sales.reduce((sum, { count }) => sum + count, 0);
  }

  /** In the unit of its price. */
  get turnover(): number {
    return this.sales.reduce((sum, { amount }) => sum + amount, 0);
  }

  /** Others see only what a reviewer has passed. */
  isShownTo(viewerId?: string): boolean {
    return this.review === ReviewStatus.ReviewStatus_Pass || this.sellerId === viewerId;
  }

  matches(text: string): boolean {
    return `${this.name} ${this.shopName}`.toLowerCase().includes(text.trim().toLowerCase());
  }
}

interface Sale {
  readonly id: string;
  readonly time: number;
  readonly count: number;
  /** What the seller got for all pieces, with the postage. */
  readonly amount: number;
}

const all = new Map<string, Listing>();

const newestFirst = (fits: (listing: Listing) => boolean) =>
  [...all.values()].filter(fits).reverse();

/** Refuses what no listing of this store may say. */
function check(store: Store, { name, price, stock, pictures }: Listing): void {
  if (!name.trim()) throw new Refusal('请填写名称');
  const lowest = store.accountType === AccountType.AccountType_User ? 1 : 0;
  if (!isAmount(price) || price < lowest) throw new Refusal('请输入正确的售卖价格');
  if (!isAmount(stock) || stock > mostStock) throw new Refusal('请输入正确的库存');
  checkOpenPictures(pictures);
}

/** Whoever was issued a card cannot make it hold longer by selling it. */
function checkValidity({ cardIds, rule }: Listing): void {
  const issued = cardIds.map(cards.find).find((card) => card && !card.rule_manage);
  const validity = issued && validityOf(issued.rule);
  if (validity && validity !== validityOf(rule)) {
    throw new Refusal(`系统发放卡的有效期为${validity},禁止修改`);
  }
}

function checkMove(listing: Listing, target: number): void {
  const { status, stock, review, cardIds } = listing;
  if (!listingMoves[status]?.some((one) => one === target))
    throw new Refusal('商品当前状态不能进行此操作');
  // Its cards would be the seller's to spend again, though a buyer has ordered them.
  if (target === deleted && cardIds.length > stock) {
    throw new Refusal('该卡券还有未完成的订单，不能删除');
  }
  if (target !== onShelves) return;
  if (review !== ReviewStatus.ReviewStatus_Pass) throw new Refusal('商品未通过审核，不能上架');
  if (stock === 0) throw new Refusal('库存为0，不能上架');
}

function shelve(listing: Listing): void {
  listing.status = listing.stock > 0 ? onShelves : soldOut;
}

function move(listing: Listing, target: number): void {
  const { id, sellerId: ownerId, name, status } = listing;
  reviews.withdraw('listing', id);
  // Taken back before its review it is only saved: from "down" it could never be handed in again.
  listing.status = status === inReview ? saved : target;
  if (target !== inReview) return;
  reviews.submit({
    kind: 'listing',
    id,
    ownerId,
    title: `商品“${name}”`,
    approve() {
      listing.review = ReviewStatus.ReviewStatus_Pass;
      shelve(listing);
    },
    reject() {
      listing.review = ReviewStatus.ReviewStatus_Rejected;
      listing.status = rejected;
    },
  });
}

export const listings = {
  /** Also one that was deleted: its orders still point at it. */
  byId: (id: string) => all.get(id),

  /** One that this viewer may see. */
  find(id: string, viewerId?: string): Listing {
    const listing = all.get(id);
    if (!listing?.isShownTo(viewerId)) throw new Refusal('商品不存在');
    return listing;
  },

  /** One that this seller may change. */
  own(sellerId: string, id: string): Listing {
    const listing = all.get(id);
    if (listing?.sellerId !== sellerId || listing.status === deleted) {
      throw new Refusal('商品不存在');
    }
    return listing;
  },

  /** The newest first. */
  of: (sellerId: string) =>
    newestFirst((listing) => listing.sellerId === sellerId && listing.status !== deleted),

  /** What can be bought on a `UserMarketStoreType`, the newest first. */
  onMarket: (market: number = UserMarketStoreType.UserMarketStoreType_Normal) =>
    newestFirst((one) => one.isOnShelves && one.market === market && !one.store.isClosed),

  /** Where a card of somebody's card bag is offered. */
  ofCard: (cardId: string) =>
    newestFirst(({ cardIds, status }) => cardIds.includes(cardId) && status !== deleted)[0],

  /** Everything that a store has sold, also of listings that are gone. */
  salesOf: (sellerId: string) =>
    newestFirst((listing) => listing.sellerId === sellerId).flatMap((listing) =>
      listing.sales.map((sale) => ({ ...sale, listing })),
    ),

  /** Saves several at once, or none. */
  add(store: Store, ...offers: Partial<Listing>[]): Listing[] {
    const added = offers.map(
      (fields) => new Listing(store.ownerId, { market: store.market, ...fields }),
    );
    for (const listing of added) check(store, listing);
    for (const listing of added) {
      all.set(listing.id, listing);
      // From now on its number is for its buyer.
      for (const card of listing.cardIds.map(cards.find)) if (card) cards.share(card, false);
    }
    return added;
  },

  /** What its seller has edited, and with it the state that they ask for: all of it, or nothing. */
  change(listing: Listing, changes: Partial<Listing>, target?: number): void {
    const changed = new Listing(listing.sellerId, { ...listing, ...changes });
    // Of a card from the card bag there are as many pieces as there are cards, and no more.
    if (listing.kind === CommonType.CommonType_CardBag) changed.stock = listing.stock;
    // The reviewer has passed, or is looking at, something else.
    if (changed.name !== listing.name && listing.status !== prohibited) {
      Object.assign(changed, { status: saved, review: ReviewStatus.ReviewStatus_NoSet });
    }
    check(listing.store, changed);
    checkValidity(changed);
    if (target !== undefined) checkMove(changed, target);
    Object.assign(listing, changed);
    if (listing.status !== inReview) reviews.withdraw('listing', listing.id);
    if (target !== undefined) move(listing, target);
    if (listing.isOnShelves) shelve(listing);
  },

  /** A seller asks for a `UserMarketStoreStatus`, for all of these or none. */
  move(chosen: Listing[], target: number): void {
    for (const listing of chosen) checkMove(listing, target);
    for (const listing of chosen) move(listing, target);
  },

  /** Refuses what `take` would refuse. */
  checkPurchase(listing: Listing, count: number, buyerId: string): void {
    if (listing.sellerId === buyerId) throw new Refusal('不能购买自己的商品');
    if (listing.status === soldOut) throw new Refusal('库存不足');
    if (!listing.isOnShelves) throw new Refusal('商品已下架');
    if (hasEnded(listing.rule)) throw new Refusal('该卡券已过期');
    if (listing.store.isClosed) throw new Refusal('店铺已歇业');
    if (!Number.isInteger(count) || count < 1) throw new Refusal('购买数量不正确');
    if (count > listing.stock) throw new Refusal('库存不足');
  },

  /** Takes pieces out of the stock for an order, and answers their numbers if they have any. */
  take(listing: Listing, count: number, buyerId: string): SealedNumber[] {
    listings.checkPurchase(listing, count, buyerId);
    listing.stock -= count;
    shelve(listing);
    return listing.numbers.splice(0, count);
  },

  /** The order came to nothing. What it had sold out is on the shelves again. */
  putBack(listing: Listing, count: number, numbers: SealedNumber[] = []): void {
    listing.stock += count;
    listing.numbers.unshift(...numbers);
    if (listing.status === soldOut) shelve(listing);
  },

  /** An order is finished and its money the seller's: this is what the income pages count. */
  recordSale(listing: Listing, count: number, amount: number, time = nextTime()): void {
    listing.sales.push({ id: randomUUID(), time, count, amount });
  },
};

interface Offer extends Partial<Listing> {
  /** By id or phone number. Who has no store gets one. */
  seller: string;
}

/** For seeds and tests: a listing that is on the shelves unless its `status` says otherwise. */
export function putOnSale({ seller, status = onShelves, ...fields }: Offer): Listing {
  const store = stores.open(people.named(seller));
  const usual = { name: '会员卡', price: 1000, stock: 10 };
  const listing = listings.add(store, { ...usual, ...fields })[0] as Listing;
  if (status === inReview) move(listing, inReview);
  else listing.status = status;
  if (status === rejected) listing.review = ReviewStatus.ReviewStatus_Rejected;
  else if (status !== saved && status !== inReview) listing.review = ReviewStatus.ReviewStatus_Pass;
  return listing;
}

addControls({
  /** `{ seller, name?, shopName?, price?, stock?, isPosted?, isPostFree? … }` answers the id. */
  listing: (offer: Offer) => putOnSale(offer).id,
  /** A seller asks for another price from now on. */
  listingPrice({ id, price }: { id: string; price: number }) {
    listings.find(id).price = price;
  },
  /** What a person offers, the newest first. */
  listings: ({ of }: { of: string }) => listings.of(people.named(of).id),
});
