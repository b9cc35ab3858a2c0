import { ClaimResult } from './ClaimResult';

export default function ClaimFailure() {
  return <ClaimResult title="认领失败!" />;
}
