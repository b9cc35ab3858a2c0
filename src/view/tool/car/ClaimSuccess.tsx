/*
 * Shows the shared claim result with a success title and no mark.
 */
import { ClaimResult } from './ClaimResult';

export default function ClaimSuccess() {
  return <ClaimResult title="认领成功!" />;
}
