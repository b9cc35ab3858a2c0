import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function Explore() {
  return <PlaceholderPage text="探索" />;
}
