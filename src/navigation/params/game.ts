export interface GameRoutes {
  AddNewSowingMap: CarouselParam;
  AllComments: undefined;
  BroadcastManagementTab: undefined;
  CommodityDetail: undefined;
  CommodityRecommend: undefined;
  FriendWish: undefined;
  FriendWishListItem: undefined;
  GoodsRecommend: undefined;
  HotRecommend: undefined;
  HundredThousand: undefined;
  PrizesList: SeeMoreParam | undefined;
  RandomMapManagement: RandomMapManagementParam;
  RandomShopping: CardUseParam;
  RandomShoppingRulerDetail: undefined;
  SeeMore: SeeMoreParam;
  ShoppingRulerPage: ShoppingRulerParam;
  TenThousand: undefined;
  VoteFeedBack: undefined;
  WishBuy: undefined;
  WishMapManagement: CarouselParam;
  WishRecommend: undefined;
  WishShoppingRulerDetail: undefined;
}

export interface CardUseParam {
  cardId: string;
  /** False opens the wish view. Left out: true. */
  isRandom?: boolean;
  showOther?: boolean;
}

export interface CarouselParam {
  map: unknown;
}

export interface RandomMapManagementParam extends CarouselParam {
  mapData: unknown;
}

export interface SeeMoreParam {
  shoppingType: number;
}

export interface ShoppingRulerParam {
  ruler: string;
}
