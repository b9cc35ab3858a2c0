import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { CollectedGoods } from './CollectedGoods';

/** What the user has voted into the random purchase. */
export default function GoodsRecommend() {
  const source = MyRecommendSourceType.MyRecommendSourceType_Random;
  return <CollectedGoods title="我的商品" source={source} deletedText="删除成功" />;
}
