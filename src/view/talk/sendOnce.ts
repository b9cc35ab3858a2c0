import { isOutcomeUnknown } from '@/core/records';
import { ask } from '@/widget/dialog/ask';
import { cancelled, type Outcome } from '@/widget/form/submitOnce';

/** Whether the server holds what was sent; nothing when that could not be found out. */
type IsStored = () => Promise<boolean | undefined>;

/** The requests that have had no answer, as JSON, each with the way to look for it. */
const inDoubt = new Map<string, IsStored>();

/**
 * For what the server would store a second time. After a lost answer it is looked for, at once and
 * before it is sent again. Where nobody can tell whether it has arrived, the user decides.
 */
export async function sendOnce<Request>(
  request: Request,
  send: (request: Request) => Promise<Outcome>,
  isStored: IsStored = async () => undefined,
): Promise<Outcome> {
  const key = JSON.stringify(request);
  const earlier = inDoubt.get(key);
  const hasArrived = earlier ? await earlier() : false;
  if (hasArrived === undefined && !(await ask('刚才可能已提交成功，仍要再次提交吗？'))) {
    return cancelled;
  }
  const reply = hasArrived ? { success: true } : await send(request);
  const isLost = isOutcomeUnknown(reply);
  if (isLost && !(await isStored())) {
    inDoubt.set(key, isStored);
    return reply;
  }
  if (!isLost && !reply.success) return reply;
  inDoubt.delete(key);
  return { success: true };
}
