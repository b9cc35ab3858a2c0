/*
 * Shows a single button for exchanging cards that calls gotoPay.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { LinkPage } from './LinkPage';

export default function ExchangeCard() {
  return <LinkPage names={['交换名片']} onPress={NavigationService.gotoPay} />;
}
