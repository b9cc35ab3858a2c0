/*
 * Shows a fixed text in place of content.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function SignIntegral() {
  return <PlaceholderPage text="签到积分页面" />;
}
