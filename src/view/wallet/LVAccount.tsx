/*
 * Shows a fixed text on a placeholder page, without state or requests.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function LVAccount() {
  return <PlaceholderPage text="等级账户" />;
}
