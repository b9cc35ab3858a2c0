import { PlaceholderPage } from '../../widget/PlaceholderPage';

export default function DoorNumber() {
  return <PlaceholderPage text="门牌号" />;
}
