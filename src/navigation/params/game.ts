import type { PickedPicture } from '@/platform/ImagePicker';

export interface GameRoutes {
  AddNewSowingMap: CarouselParam;
  AllComments: undefined;
  BroadcastManagementTab: undefined;
  CommodityDetail: CommodityDetailParam;
  CommodityRecommend: undefined;
  FriendWish: undefined;
  FriendWishListItem: FriendWishParam;
  GoodsRecommend: undefined;
  HotRecommend: undefined;
  HundredThousand: undefined;
  PrizesList: SeeMoreParam | undefined;
  RandomMapManagement: MapManagementParam;
  RandomShopping: CardUseParam;
  RandomShoppingRulerDetail: undefined;
  SeeMore: SeeMoreParam;
  ShoppingRulerPage: ShoppingRulerParam;
  TenThousand: undefined;
  VoteFeedBack: undefined;
  WishBuy: undefined;
  WishMapManagement: MapManagementParam;
  WishRecommend: undefined;
  WishShoppingRulerDetail: undefined;
}

export interface CardUseParam {
  cardId: string;
  /** False opens the wish view. Left out: the phone's usual game. */
  isRandom?: boolean;
  showOther?: boolean;
}

/** The two games. */
export const titleType = { randomShopping: 0, wishShopping: 1 } as const;

/** Whose carousel is meant. */
export const carouselKind = { randomMap: 0, wishMap: 1 } as const;

export interface CarouselParam {
  /** `carouselKind` */
  map: number;
}

export interface MapManagementParam extends CarouselParam {
  mapData: PickedPicture[];
}

export interface CommodityDetailParam {
  data: { id: string };
}

/** Goods that somebody has wished or voted for. */
export interface WishedGoods {
  id: number;
  shopName: string;
  shopPrice: string;
  /** The shop and its city. */
  friendAddress: string;
  aboutFriend?: string;
  /** An address, or a picture shipped with the app. */
  image?: string | number;
}

export interface FriendWishParam {
  data: WishedGoods;
}

export interface SeeMoreParam {
  /** `titleType` */
  shoppingType: number;
}

export interface ShoppingRulerParam {
  ruler: string;
}
