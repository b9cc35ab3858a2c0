/*
 * Shows the shared claim result with a failure title and mark.
 */
import { ImageRoots } from '@/core/config';
import { ClaimResult } from './ClaimResult';

export default function ClaimFailure() {
  return <ClaimResult title="认领失败!" mark={`${ImageRoots.MINE_ICON}bindFailed.png`} />;
}
