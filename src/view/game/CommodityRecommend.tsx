import { TopTabs } from '@/widget/tabs/TopTabs';
import GoodsRecommend from './GoodsRecommend';
import HotRecommend from './HotRecommend';

const tabs = [
  { key: 'GoodsRecommend', label: '我的商品', content: <GoodsRecommend /> },
  { key: 'HotRecommend', label: '热门商品', content: <HotRecommend /> },
];

export default function CommodityRecommend() {
  return <TopTabs tabs={tabs} tabsSetHeader hasIndicator={false} />;
}
