import { machine } from '@/core/machine';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function ExcellentValue() {
  return <PlaceholderPage text={machine.os === 'ios' ? '心愿空间' : '超值购'} />;
}
