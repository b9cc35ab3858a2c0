import type { CardRule } from '@/service/records/CardRule';
import type { AddSellCardParam } from './store';

export interface CardbagRoutes {
  AddCard: CardIdParam;
  AddCardCouponV1: AddCardCouponV1Param;
  AddMemberShip: undefined;
  Card: undefined;
  CardAndCouponsTab: undefined;
  CardAndTicketBag: undefined;
  CardInfo: CardInfoParam;
  CardSellDetailSet: CardSellDetailSetParam;
  CardSellFromCardBag: AddSellCardParam;
  CouponsThird: undefined;
  SweepForAddMemberShip: undefined;
  UpdateRegulation: CardRuleParam;
}

export interface CardIdParam {
  /** Empty adds a card. */
  CardId: string;
  titleName: string;
  /** `CardBagType` */
  cardType: number;
}

export interface CardInfoParam {
  CardId: string;
  CardName: string;
  CanUseShop: string;
}

export interface CardRuleParam {
  CardId: string;
  /** The calling page, which tells a card of the card bag from a listing. */
  PageInto: 'CardInfo' | 'CardSellDetailSet';
  cardRuler?: CardRule;
}

export interface AddCardCouponV1Param {
  /** `CardCouponType` */
  cardCouponType: number;
  title: string;
  /** How many screens close after a successful confirm. */
  backNum: number;
  /** The event that tells the calling list to load again. */
  linster: 'CARD_REFRASH' | 'COUPON_REFRESH';
}

export interface CardSellDetailSetParam {
  cardID: string;
  /** `AccountType` */
  permission: number;
  /** Left out: true. */
  canEditStock?: boolean;
}

/** A row of the older card bag. */
export interface OlderCard {
  id: string;
  name: string;
  /** Pictures' ids. */
  img?: string[];
  is_sell?: boolean;
  club_card_context?: string;
  useful_time?: string;
  /** 0 for flights, 1 for shops. */
  coupon_type?: number;
}
