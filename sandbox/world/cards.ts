import { randomInt, randomUUID } from 'node:crypto';
import { AESEncryption, md5 } from '@/core/cipher';
import { datePart, formatDay } from '@/core/dateFormat';
import { CardBagType, UserCardBagUseRange, WriteOffType } from '@/core/enumerations';
import { CardRule } from '@/service/records/CardRule';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { byNewest, nextTime } from './paging';
import { people } from './people';
import { distance, places, type Spot } from './places';
import { reviews } from './reviews';

const { CardBagType_Normal, CardBagType_Ticket, CardBagType_Ticket_Aircraft } = CardBagType;

/** The kinds of card that people may type in. */
export const typedKinds: number[] = [
  CardBagType_Normal,
  CardBagType.CardBagType_Money,
  CardBagType_Ticket,
  CardBagType.CardBagType_Other,
];

/** Whether the last day is over. Without one a card always holds. */
export function hasEnded({ base_end_time }: CardRule): boolean {
  const last = datePart(base_end_time);
  return last !== '' && last < formatDay(new Date());
}

/** A member card or coupon in somebody's card bag. */
export class Card {
  readonly id = randomUUID();
  readonly time = nextTime();
  card_name = '';
  shop_name = '';
  /** The branch that its owner picked. A card without one holds at every branch. */
  poi_id = '';
  card_model_id = '';
  /** `UserCardBagUseRange` */
  use_range = 0;
  use_number = 0;
  /** `CardBagType` */
  card_type: number = CardBagType_Normal;
  image_id = '';
  rule = new CardRule();
  /** Its owner has typed it in and may change it. Otherwise it was issued to them. */
  rule_manage = false;
  is_shared = false;
  /** Others get a shared card only once a reviewer has passed it. */
  isApproved = true;
  /** Its owner pays with it for others. */
  pay_another = false;
  /** Its holder has said that it is spent. */
  isUsed = false;
  /** `AccountType` of who has issued it. */
  seller_type = 0;
  /** The seller whose listings a ticket is good for. */
  issuerId = '';
  /** The activity that has handed it out. Only such a card may be sold on. */
  come_from_id = '';
  /** What a ticket is worth, in fen. */
  discount = 0;
  /** The ticket pays the postage. */
  free_package = false;
  /** Encrypted by the owner's phone; the key stands beside it. */
  card_number = '';
  secret_key = '';
  /** The plain code of an issued card. */
  card_no = '';

  constructor(
    readonly ownerId: string,
    fields: Partial<Card>,
  ) {
    Object.assign(this, fields);
    if (!this.rule_manage) this.card_no ||= String(randomInt(1e11, 1e12));
  }

  get isTicket(): boolean {
    return this.card_type === CardBagType_Ticket || this.card_type === CardBagType_Ticket_Aircraft;
  }

  /** The shop's name without the branch. */
  get brand(): string {
    return places.find(this.poi_id)?.simple_name ?? this.shop_name;
  }

  get isInReview(): boolean {
    return this.is_shared && !this.isApproved;
  }

  /** From its first day to its last. */
  private get isInForce(): boolean {
    return datePart(this.rule.base_start_time) <= formatDay(new Date()) && !hasEnded(this.rule);
  }

  /** Whether it pays inside the app: an issued ticket that still holds. */
  get isSpendable(): boolean {
    return this.isTicket && !this.rule_manage && !this.isUsed && this.isInForce;
  }

  /** `WriteOffType` */
  get writeOff(): number {
    if (this.isTicket) {
      return this.isSpendable ? WriteOffType.WriteOffType_System : WriteOffType.WriteOffType_UnSet;
    }
    return this.card_number ? WriteOffType.WriteOffType_ScanCode : WriteOffType.WriteOffType_UnSet;
  }

  /** Whether a ticket is good for a listing: of the seller who issued it, or else of its shop. */
  isFor({ sellerId, shopName }: { sellerId: string; shopName: string }): boolean {
    return this.issuerId ? this.issuerId === sellerId : shopName !== '' && this.brand === shopName;
  }
}

const bags = new Map<string, Card>();

export const cards = {
  /** Puts a card into somebody's bag: a prize, a purchase, a coupon of an activity. */
  add(ownerId: string, fields: Partial<Card>): Card {
    const card = new Card(ownerId, fields);
    bags.set(card.id, card);
    return card;
  },
  find: (id: string) => bags.get(id),

  /** One of this person's bag. Of other people's cards nobody hears that they exist. */
  own(ownerId: string, id: string): Card {
    const card = bags.get(id);
    if (card?.ownerId !== ownerId) throw new Refusal('卡片不存在');
    return card;
  },

  remove(id: string): void {
    bags.delete(id);
    reviews.withdraw('card', id);
  },

  /** The newest first. */
  of: (personId: string) =>
    [...bags.values()].filter(({ ownerId }) => ownerId === personId).sort(byNewest),

  sharedWith: (personId: string) =>
    [...bags.values()].filter(
      ({ ownerId, is_shared, isApproved }) => is_shared && isApproved && ownerId !== personId,
    ),

  /** Turns sharing on or off. A card that no reviewer has passed goes to one. */
  share(card: Card, isShared: boolean): void {
    if (isShared && card.card_type !== CardBagType_Normal) throw new Refusal('只有会员卡可以共享');
    card.is_shared = isShared;
    reviews.withdraw('card', card.id);
    if (!card.isInReview) return;
    reviews.submit({
      kind: 'card',
      id: card.id,
      ownerId: card.ownerId,
      title: `共享会员卡“${card.card_name}”`,
      approve: () => Object.assign(card, { isApproved: true }),
      reject: () => Object.assign(card, { is_shared: false }),
    });
  },

  /** A card that was sold from one bag lies in the buyer's from now on, under the rules it was sold by. */
  handOver(id: string, buyerId: string, rule: CardRule): void {
    const card = bags.get(id);
    if (!card) return;
    cards.remove(id);
    const { id: _id, time: _time, ownerId: _ownerId, ...fields } = card;
    cards.add(buyerId, { ...fields, rule, is_shared: false, pay_another: false });
  },

  /** The order came to nothing: the ticket lies in its old place again. */
  giveBack: (ticket: Card) => void bags.set(ticket.id, ticket),
};

/** In metres. */
const nearby = 5000;

/** Where a card can be used around a spot, as far as its range allows. */
export function branchFor(spot: Spot, card: Card) {
  const home = places.find(card.poi_id);
  if (home && card.use_range === UserCardBagUseRange.UserCardBagUseRange_Once) {
    return distance(spot, home) <= nearby ? home : undefined;
  }
  const branch = places.branchNear(spot, card.brand);
  const isInCityOnly = home && card.use_range === UserCardBagUseRange.UserCardBagUseRange_City;
  return isInCityOnly && branch?.city !== home.city ? undefined : branch;
}

/** A number as a phone would have encrypted it. */
export function encryptNumber(number: string) {
  const [vector, key] = [md5(randomUUID()), md5(randomUUID())];
  return { card_number: AESEncryption(number, key, vector), secret_key: vector + key };
}

interface CardOrder extends Partial<Card> {
  /** By id or phone number. */
  owner: string;
  shop: string;
  number?: string;
}

/** A card of a shop, whose name is one of the logos'. A member card counts as typed in. */
export const issueCard = ({ owner, shop, number = '', ...fields }: CardOrder) =>
  cards.add(people.named(owner).id, {
    card_name: `${shop}会员卡`,
    card_model_id: `${shop}会员卡`,
    shop_name: shop,
    rule_manage: (fields.card_type ?? CardBagType_Normal) === CardBagType_Normal,
    ...(number && encryptNumber(number)),
    ...fields,
  });

addControls({
  /** `{ owner, shop, number?, is_shared?, card_type? … }` answers the id. */
  card: (order: CardOrder) => issueCard(order).id,
  /** `{ owner, shop, discount?, free_package?, issuerId?, seller_type?, card_type? … }` answers the id. */
  ticket: (order: CardOrder) =>
    issueCard({ card_name: `${order.shop}优惠券`, card_type: CardBagType_Ticket, ...order }).id,
  /** What lies in a person's card bag, the newest first. */
  cards: ({ of }: { of: string }) => cards.of(people.named(of).id),
});
