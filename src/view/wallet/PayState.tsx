/*
 * Shows a fixed text on a placeholder page, without state or requests.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function PayState() {
  return <PlaceholderPage text="支付状态界面" />;
}
