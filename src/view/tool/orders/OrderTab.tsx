/*
 * Shows sample orders in three swipeable tabs: all orders, those awaiting payment and refunds. The
 * first tab builds its two cards itself with a bundled picture, while the others go through
 * SampleOrderList, the last by way of Refund.
 */
import { PageContainer } from '@/widget/page/PageContainer';
import { TopTabs } from '@/widget/tabs/TopTabs';
import Refund from './Refund';
import { Band, SampleOrderCard, SampleOrderItem } from './SampleOrderCard';
import { SampleOrderList } from './SampleOrderList';

const shopPicture = require('@assets/icons/explore/shareBike.jpg');

/**
 * The leading Band is needed because a card draws only the band below itself.
 */
const OrderTabAll = () => (
  <>
    <Band />
    <SampleOrderCard data={new SampleOrderItem('订单已完成')} picture={shopPicture} />
    <SampleOrderCard data={new SampleOrderItem('已完成退款')} picture={shopPicture} />
  </>
);

const OrderTabPendingPay = () => <SampleOrderList status="代付款" />;

const tabs = [
  { key: 'Home', label: '全部订单', content: <OrderTabAll /> },
  { key: 'Shop', label: '代付款', content: <OrderTabPendingPay /> },
  { key: 'Explore', label: '退款', content: <Refund /> },
];

/** The look of order lists, with made-up orders. */
export default function OrderTab() {
  return (
    <PageContainer>
      <TopTabs tabs={tabs} swipes hasIndicator={false} activeColor="#6cf" inactiveColor="#666" />
    </PageContainer>
  );
}
