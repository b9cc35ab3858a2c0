/*
 * Shows a placeholder page with the words for refund details on a pale background.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function DetailsRefunds() {
  return <PlaceholderPage text="退款详情" style={{ backgroundColor: '#F5FCFF' }} />;
}
