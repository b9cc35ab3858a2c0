/*
 * Shows a placeholder page with the words for order service on a pale background.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function OrderService() {
  return <PlaceholderPage text="订单服务" style={{ backgroundColor: '#F5FCFF' }} />;
}
