/*
 * Shows a fixed text on a placeholder page and loads nothing.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function CreditAccount() {
  return <PlaceholderPage text="信用账户" />;
}
