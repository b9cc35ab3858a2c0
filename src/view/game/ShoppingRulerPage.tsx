import type { ShoppingRulerParam } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { RulesPage } from './RulesPage';

/** The rules of the running game, as the server words them. */
export default function ShoppingRulerPage({ route }: ScreenProps<Partial<ShoppingRulerParam>>) {
  return <RulesPage blocks={[route.params.ruler ?? '']} />;
}
