/*
 * Opens the games and collects one product under each of two sources before the entries are
 * returned. The entries hold fixed values and carry none of the collected items.
 */
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { collectGoods } from '../steps/game';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  await control('openGames', {});
  // Same person, different source: this product goes in as Random, the next as WishShop.
  await collectGoods(me, '桂花乌龙茶', MyRecommendSourceType.MyRecommendSourceType_Random);
  await collectGoods(me, '海盐苏打饼干', MyRecommendSourceType.MyRecommendSourceType_WishShop);
  return {
    AddNewSowingMap: { map: 1 },
    PrizesList: { shoppingType: 1 },
    RandomShopping: { isRandom: true },
    RandomMapManagement: { mapData: [{ uri: 'first' }, { uri: 'second' }] },
    WishMapManagement: { mapData: [{ uri: 'first' }] },
    ShoppingRulerPage: { ruler: '1. 每天可以免费许愿一次。\n2. 获得的卡券会直接放入卡券包。' },
  };
};
export default samples;
