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

/** What the things of an `AccountType` are called; empty where they have no name of their own. */
const markets: Record<number, string> = {
  [AccountType.AccountType_User]: '',
  [AccountType.AccountType_SuperAdmin]: '',
  [AccountType.AccountType_Admin]: '',
  [AccountType.AccountType_RandomSheller]: '随机购',
  [AccountType.AccountType_WishShopSeller]: '心愿购',
  [AccountType.AccountType_ArticleActivity]: '权益保姆',
  [AccountType.AccountType_Recharge]: '',
  [AccountType.AccountType_DrawDeposits]: '',
  [AccountType.AccountType_AdvertPrize]: '兑换',
  [AccountType.AccountType_IntegralStore]: '兑换',
};

const labelsOf = (thing: string): Record<string, string> =>
  Object.fromEntries(
    Object.entries(markets).map(([kind, market]) => [
      kind,
      market ? `添加${market}${thing}` : '添   加',
    ]),
  );

/** The labels of the store's add buttons, by `AccountType`. */
export const StoreAddMenuText = { CardText: labelsOf('卡券'), CommonGoods: labelsOf('商品') };
