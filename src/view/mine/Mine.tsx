import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function Mine() {
  return <PlaceholderPage text="我的" />;
}
