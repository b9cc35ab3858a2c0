/*
 * Puts the member cards and the coupons side by side as two tabs, drawn without an indicator line.
 */
import { PageContainer } from '@/widget/page/PageContainer';
import { TopTabs } from '@/widget/tabs/TopTabs';
import Card from './Card';
import CouponsThird from './CouponsThird';

/**
 * The content elements are created once, when the module loads, so a render of the page passes the
 * same ones again.
 */
const tabs = [
  { key: 'Card', label: '我的会员卡', content: <Card /> },
  { key: 'CouponsThird', label: '我的优惠券', content: <CouponsThird /> },
];

/** The older card bag. */
export default function CardAndCouponsTab() {
  return (
    <PageContainer>
      <TopTabs tabs={tabs} tabsSetHeader fontSize={18} inactiveColor="#000" hasIndicator={false} />
    </PageContainer>
  );
}
