import { randomUUID } from 'node:crypto';
import { AESEncryption, md5 } from '@/core/cipher';
import { CardBagType } from '@/core/enumerations';
import { addControls } from '../control';
import { nextTime } from '../paging';
import { people } from './people';
import { places, type Spot } from './places';

/** A member card or coupon in somebody's card bag. */
export class Card {
  readonly id = randomUUID();
  readonly time = nextTime();
  card_name = '';
  /** The shop's name without the branch. */
  shop_name = '';
  /** `CardBagType` */
  card_type: number = CardBagType.CardBagType_Normal;
  image_id = '';
  is_shared = false;
  /** `AccountType` of who has issued it. */
  seller_type = 0;
  /** What a ticket is worth, in fen. */
  discount = 0;
  /** Encrypted by the owner's phone; the key stands beside it. */
  card_number = '';
  secret_key = '';

  constructor(
    readonly ownerId: string,
    fields: Partial<Card>,
  ) {
    Object.assign(this, fields);
  }

  get isTicket(): boolean {
    return this.card_type === CardBagType.CardBagType_Ticket;
  }
}

const bags = new Map<string, Card>();

export const cards = {
  add(ownerId: string, fields: Partial<Card>): Card {
    const card = new Card(ownerId, fields);
    bags.set(card.id, card);
    return card;
  },
  find: (id: string) => bags.get(id),
  remove: (id: string) => void bags.delete(id),
  /** The newest first. */
  of: (personId: string) =>
    [...bags.values()]
      .filter(({ ownerId }) => ownerId === personId)
      .sort((one, other) => other.time - one.time),
  sharedWith: (personId: string) =>
    [...bags.values()].filter(({ ownerId, is_shared }) => is_shared && ownerId !== personId),
};

/** Where a card can be used around a spot. */
export const branchFor = (spot: Spot, { shop_name }: Card) => places.branchNear(spot, shop_name);

/** A number as a phone would have encrypted it. */
function encryptNumber(number: string) {
  const [vector, key] = [md5(randomUUID()), md5(randomUUID())];
  return { card_number: AESEncryption(number, key, vector), secret_key: vector + key };
}

interface CardOrder extends Partial<Card> {
  owner: string;
  shop: string;
  number?: string;
}

/** A card of a shop, whose name is one of the logos'. */
export const issueCard = ({ owner, shop, number = '', ...fields }: CardOrder) =>
  cards.add(people.named(owner).id, {
    card_name: `${shop}会员卡`,
    shop_name: shop,
    ...(number && encryptNumber(number)),
    ...fields,
  });

addControls({ card: (order: CardOrder) => issueCard(order).id });
