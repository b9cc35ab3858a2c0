/*
 * Shows the goods collected for the wish shop by giving CollectedGoods that source.
 */
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { CollectedGoods } from './CollectedGoods';

export default function WishRecommend() {
  const source = MyRecommendSourceType.MyRecommendSourceType_WishShop;
  return <CollectedGoods title="我的心愿单" source={source} />;
}
