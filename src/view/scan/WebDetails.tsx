/*
 * Shows the web address from the route, or a notice if there is none.
 */
import type { WebDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { WebPage } from '@/widget/page/WebPage';

export default function WebDetails({ route }: ScreenProps<WebDetailsParam>) {
  const { webUrl } = route.params;
  // An empty address counts as none, just like an undefined one.
  return webUrl ? <WebPage address={webUrl} title="网页" /> : <PlaceholderPage text="没有网址" />;
}
