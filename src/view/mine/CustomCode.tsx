/*
 * Shows a placeholder page with a fixed text.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function CustomCode() {
  return <PlaceholderPage text="自定义二维码页面" />;
}
