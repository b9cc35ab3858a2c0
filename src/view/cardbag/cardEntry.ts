import { CardBagType, UserCardBagUseRange } from '@/core/enumerations';
import { sealCardNumber } from '@/service/envelope';
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import type { RequestAddCard } from '@/service/ServiceCardBagManager';

const { CardBagType_Normal, CardBagType_Money, CardBagType_Ticket, CardBagType_Other } =
  CardBagType;
const {
  UserCardBagUseRange_Once: oneShop,
  UserCardBagUseRange_City: city,
  UserCardBagUseRange_All: country,
} = UserCardBagUseRange;

/** What a chooser shows, and what each of its positions stands for. */
function chooser(choices: Record<string, number>) {
  const values = Object.values(choices);
  return {
    texts: Object.keys(choices),
    positionOf: (value: number) => Math.max(0, values.indexOf(value)),
    valueAt: (position: number) => values[position] ?? (values[0] as number),
  };
}

export const ranges = chooser({ 仅限本店: oneShop, 同城: city, 全国: country });
export const kinds = chooser({
  会员卡: CardBagType_Normal,
  储值卡: CardBagType_Money,
  其他: CardBagType_Other,
});

/** A card while it is entered: its number is still plain. */
export interface CardEntry extends RequestAddCard {
  number: string;
  /** Only of a shop that was picked in this visit. */
  place?: ResponseRadiusPOIData;
}

export const isSingleShop = ({ name, simple_name }: ResponseRadiusPOIData) => name === simple_name;

/** The shop's name says how far the card holds. Without a place it stays as it was stored. */
export function withRange({ place }: Pick<CardEntry, 'place'>, use_range: number) {
  if (!place) return { use_range };
  const { name, simple_name } = place;
  const names: Record<number, string> = {
    [city]: `${simple_name}(${place.city})`,
    [country]: simple_name,
  };
  return { use_range, shop_name: names[use_range] ?? name };
}

export const withShop = (place: ResponseRadiusPOIData) => ({
  place,
  poi_id: place.uid,
  ...withRange({ place }, isSingleShop(place) ? oneShop : city),
});

/** The first sign of a member card's number turns sharing on; without a number it is off. */
export function withNumber(entry: CardEntry, number: string) {
  const isFirst = !entry.number && entry.card_type === CardBagType_Normal;
  return { number, is_shared: number !== '' && (isFirst || entry.is_shared) };
}

/** A card whose number was left empty keeps the one that is stored. */
export function requestOf(entry: CardEntry, isCoupon: boolean, isNew: boolean): RequestAddCard {
  const { number, place: _place, ...card } = entry;
  const { shop_name, card_name } = card;
  const names: Record<number, string> = {
    [CardBagType_Normal]: `${shop_name}会员卡`,
    [CardBagType_Money]: `${shop_name}储值卡`,
    [CardBagType_Other]: card_name,
    [CardBagType_Ticket]: card_name,
  };
  const couponName = isNew ? `${shop_name}优惠券` : shop_name;
  return {
    ...card,
    card_name: isCoupon ? couponName : (names[card.card_type] ?? ''),
    is_shared: !isCoupon && card.is_shared,
    use_range: ranges.valueAt(ranges.positionOf(card.use_range)),
    ...(number ? sealCardNumber(number) : undefined),
  };
}
