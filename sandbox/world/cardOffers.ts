import { CommonType } from '@/core/enumerations';
import { Refusal } from '../refusal';
import { type Card, cards, hasEnded } from './cards';
import { files } from './files';
import { type Listing, listings } from './listings';
import type { Person } from './people';

/** Cards of the user's own bag, none of which is offered yet. */
export function unlisted(user: Person, ids: string[]): Card[] {
  if (ids.length === 0 || new Set(ids).size < ids.length) throw new Refusal('请选择要添加的卡券');
  return ids.map((id) => {
    const card = cards.find(id);
    if (card?.ownerId !== user.id) throw new Refusal('卡券不存在');
    if (listings.ofCard(id)) throw new Refusal(`“${card.card_name}”已在小店中`);
    if (card.isUsed) throw new Refusal(`“${card.card_name}”已使用`);
    if (hasEnded(card.rule)) throw new Refusal(`“${card.card_name}”已过期`);
    return card;
  });
}

/** Cards that are all alike, as one listing. */
export function offerOf(alike: Card[]): Partial<Listing> {
  const { card_name, shop_name, card_type, image_id, rule } = alike[0] as Card;
  return {
    kind: CommonType.CommonType_CardBag,
    name: card_name,
    shopName: shop_name,
    cardType: card_type,
    pictures: [image_id].filter(files.get),
    rule: { ...rule },
    cardIds: alike.map(({ id }) => id),
    numbers: alike
      .filter(({ card_number }) => card_number)
      .map(({ card_number, secret_key }) => ({ card_number, secret_key })),
  };
}

/** A card that its owner may spend or take out of the bag: none that a buyer could still get. */
export function removable(user: Person, id: string): Card {
  const card = cards.own(user.id, id);
  if (listings.ofCard(id)) throw new Refusal('该卡已加入小店，请先从小店删除');
  return card;
}

/** One that they may also change. */
export function editable(user: Person, id: string): Card {
  if (!cards.own(user.id, id).rule_manage) throw new Refusal('系统发放卡,禁止修改');
  return removable(user, id);
}
