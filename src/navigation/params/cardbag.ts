export interface CardbagRoutes {
  AddCard: CardIdParam;
  AddCardCouponV1: AddCardCouponV1Param;
  AddMemberShip: undefined;
  Card: undefined;
  CardAndCouponsTab: undefined;
  CardAndTicketBag: undefined;
  CardInfo: CardInfoParam;
  CardSellDetailSet: CardSellDetailSetParam;
  CardSellFromCardBag: undefined;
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
  /** The calling page: "CardInfo" or "CardSellDetailSet". */
  PageInto: string;
  cardRuler?: object;
}

export interface AddCardCouponV1Param {
  cardCouponType: number;
  title: string;
  /** How many screens close after a successful confirm. */
  backNum: number;
  /** The event that tells the calling list to load again. */
  linster: string;
}

export interface CardSellDetailSetParam {
  cardID: string;
  /** `AccountType` */
  permission: number;
  /** Left out: true. */
  canEditStock?: boolean;
}
