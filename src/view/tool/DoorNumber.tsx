/*
 * Shows a placeholder page with one fixed text and no controls.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function DoorNumber() {
  return <PlaceholderPage text="门牌号" />;
}
