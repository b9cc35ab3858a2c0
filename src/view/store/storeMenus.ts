import { AccountType, UserMarketStoreStatus } from '@/core/enumerations';

const {
  UserMarketStoreStatus_Normal: saved,
  UserMarketStoreStatus_SellOut: soldOut,
  UserMarketStoreStatus_Prohibit: prohibited,
  UserMarketStoreStatus_Deleted: deleted,
  UserMarketStoreStatus_Rejected: rejected,
  UserMarketStoreStatus_ApplySale: inReview,
  UserMarketStoreStatus_Down: down,
  UserMarketStoreStatus_Shelves: onShelves,
} = UserMarketStoreStatus;

export interface ListingMove {
  name: string;
  /** `UserMarketStoreStatus` */
  target: number;
  width: number;
}

const remove = { name: '删除', target: deleted, width: 60 };
const apply = { name: '申请上架', target: inReview, width: 90 };
const putUp = { name: '上架', target: onShelves, width: 60 };
const takeDown = { name: '下架', target: down, width: 60 };

/** What the seller may ask for in each `UserMarketStoreStatus`. */
export const listingMoves: Record<number, ListingMove[]> = {
  [saved]: [remove, apply],
  [soldOut]: [remove, putUp],
  [prohibited]: [remove],
  [rejected]: [remove, apply],
  [inReview]: [takeDown],
  [down]: [remove, putUp],
  [onShelves]: [takeDown],
};

const plain = ['添   加', '添   加'] as const;
const exchange = ['添加兑换卡券', '添加兑换商品'] as const;

/** The labels of the store's two add buttons, for cards and for goods, by `AccountType`. */
export const StoreAddMenuText: Record<number, readonly [CardText: string, CommonGoods: string]> = {
  [AccountType.AccountType_User]: plain,
  [AccountType.AccountType_SuperAdmin]: plain,
  [AccountType.AccountType_Admin]: plain,
  [AccountType.AccountType_RandomSheller]: ['添加随机购卡券', '添加随机购商品'],
  [AccountType.AccountType_WishShopSeller]: ['添加心愿购卡券', '添加心愿购商品'],
  [AccountType.AccountType_ArticleActivity]: ['添加权益保姆卡券', '添加权益保姆商品'],
  [AccountType.AccountType_Recharge]: plain,
  [AccountType.AccountType_DrawDeposits]: plain,
  [AccountType.AccountType_AdvertPrize]: exchange,
  [AccountType.AccountType_IntegralStore]: exchange,
};
