import { AccountType } from '@/core/enumerations';
import { deleted, down, inReview, onShelves } from '@/core/listingMoves';
import { Colors } from '@/widget/theme';

/** The button behind a listing's row, by the state that it asks for. */
export const moveButtons = {
  [deleted]: { name: '删除', width: 60, color: Colors.danger },
  [inReview]: { name: '申请上架', width: 90 },
  [onShelves]: { name: '上架', width: 60 },
  [down]: { name: '下架', width: 60 },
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
