/*
 * Renders a placeholder page with one fixed line of text.
 */
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function SceneDynamic() {
  return <PlaceholderPage text="我是场景动态" />;
}
