import { CertifyState } from '@/service/ServiceClaimCertFile';
import { Refusal } from '../refusal';
import { Car, claimedCars } from './cars';
import { type Claim, claims } from './claims';
import { people } from './people';
import { reviews } from './reviews';
import { checkOwnPictures } from './uploads';

const rivalsOf = (claim: Claim) =>
  claim instanceof Car ? claimedCars.all().filter(({ plate }) => plate === claim.plate) : [];

/** Hands a claim's documents to the reviewer, in place of those before. */
export function handInProof(claim: Claim, documents: object, pictures: string[]): void {
  if (claim instanceof Car) {
    if (claim.isCertified) throw new Refusal('已经通过审核！');
    claimedCars.checkUnproved(claim);
  }
  checkOwnPictures(people.find(claim.ownerId), pictures);
  claim.proof = { time: Date.now(), documents };
  claim.status = CertifyState.Certifying;
  const end = (hasPassed: boolean) => {
    claim.status = hasPassed ? CertifyState.Success : CertifyState.Fail;
  };
  reviews.submit({
    kind: 'claim',
    id: claim.id,
    ownerId: claim.ownerId,
    title: `认领${claim.title}`,
    // Somebody else may have proved the same plate meanwhile.
    approve: () => end(!rivalsOf(claim).some(({ isCertified }) => isCertified)),
    reject: () => end(false),
  });
}

/** What was handed in for one of the person's claims. */
export const documentsOf = (ownerId: string, id: string) =>
  (claims.own(ownerId, id).proof?.documents ?? {}) as Record<string, unknown>;
