/*
 * Shows a placeholder page with a fixed text.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function VirtualTickets() {
  return <PlaceholderPage text="虚拟罚单界面" />;
}
