import { ClaimLabelInfo } from '@/service/ClaimLabelApis';
import { addControls } from '../control';
import { type Claim, claims } from './claims';
import { people } from './people';

/** What the earlier pages attach to a claim. */
class Labels extends ClaimLabelInfo {
  /** The confirmed pictures' ids. */
  pictures: string[] = [];
  quietHours?: { start_time: string; end_time: string };
}

const kept = new WeakMap<Claim, Labels>();

/** Those of one of the person's claims. They go with it. */
export function labelsOf(ownerId: string, id: string): Labels {
  const claim = claims.own(ownerId, id);
  const labels = kept.get(claim) ?? new Labels();
  kept.set(claim, labels);
  return labels;
}

addControls({
  /** Attaches labels to a claim, which no page of the app can. */
  claimLabels: ({ owner, id, ...labels }: Partial<Labels> & { owner: string; id: string }) =>
    Object.assign(labelsOf(people.named(owner).id, id), labels),
});
