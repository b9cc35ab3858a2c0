import { addControls } from '../control';
import { people } from './people';

/** Something that waits for a reviewer, whom the app never shows. */
interface Review {
  /** As `listing`, `realName`, `claim`, `role` or `withdrawal`. */
  kind: string;
  /** Of the thing under review. Handing it in again replaces the earlier review. */
  id: string;
  ownerId: string;
  /** For the line that the sandbox prints. */
  title: string;
  approve(): void;
  reject(reason: string): void;
}

interface Decision {
  approve?: boolean;
  reason?: string;
}

const waiting = new Map<string, Review>();
const keyOf = (kind: string, id: string) => `${kind} ${id}`;
let patience: number | undefined;

function decide(review: Review, { approve = true, reason = '资料不符合要求' }: Decision = {}) {
  reviews.withdraw(review.kind, review.id);
  if (approve) review.approve();
  else review.reject(reason);
}

function approveUnasked(review: Review): void {
  if (waiting.get(keyOf(review.kind, review.id)) !== review) return;
  try {
    decide(review);
    console.log(`审核已自动通过：${review.title}`);
  } catch (error) {
    console.error(`审核未能完成：${review.title}`, error);
  }
}

export const reviews = {
  submit(review: Review): void {
    waiting.set(keyOf(review.kind, review.id), review);
    if (patience !== undefined) setTimeout(approveUnasked, patience, review).unref();
  },

  /** The owner has taken it back or deleted it. */
  withdraw: (kind: string, id: string) => void waiting.delete(keyOf(kind, id)),

  /** Decides all that a person has waiting, or what of it has this kind or id. Tells how many. */
  decide(ownerId: string, { kind, id, ...decision }: Decision & { kind?: string; id?: string }) {
    const meant = [...waiting.values()].filter(
      (review) =>
        review.ownerId === ownerId &&
        review.kind === (kind ?? review.kind) &&
        review.id === (id ?? review.id),
    );
    for (const review of meant) decide(review, decision);
    return meant.length;
  },

  /** From now on whatever is handed in passes by itself. */
  approveAfter(milliseconds: number): void {
    patience = milliseconds;
  },
};

addControls({
  /** Plays the reviewer: `{ of }` approves, `{ of, approve: false, reason }` rejects. */
  review: ({ of, ...decision }: Parameters<typeof reviews.decide>[1] & { of: string }) => {
    if (reviews.decide(people.named(of).id, decision) === 0) {
      throw new Error(`nothing of ${of} waits for a review`);
    }
  },
});
