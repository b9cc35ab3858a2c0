/*
 * Shows a placeholder page with one fixed line of text.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function MerchantSystem() {
  return <PlaceholderPage text="我是商户端" />;
}
