/*
 * Shows a single button for claiming a merchant; pressing it does nothing.
 */
import { noAction } from '../standIns';
import { LinkPage } from './LinkPage';

export default function MerchantClaim() {
  return <LinkPage names={['H5商户认领']} onPress={noAction} />;
}
