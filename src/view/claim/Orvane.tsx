import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function Orvane() {
  return <PlaceholderPage text="Orvane" />;
}
