/*
 * Shows a placeholder page whose text ends in the route's `id`, if given; 0 is shown too.
 */
import type { ScreenProps } from '@/navigation/stack';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

export default function Lottery({ route }: ScreenProps<{ id?: number }>) {
  return <PlaceholderPage text={`抽奖${route.params.id ?? ''}`} />;
}
