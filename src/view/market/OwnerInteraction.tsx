/*
 * Shows a placeholder screen with a fixed text and no buttons.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function OwnerInteraction() {
  return <PlaceholderPage text="车主交互界面" />;
}
