import { PayErrorCode } from './money';
import { isOutcomeUnknown } from './records';

type Body = object | null | undefined;

/**
 * What proves the pay password as well as a first digest does: after a change without an answer
 * nobody knows whether the old one holds or the new one.
 */
export const spareProofs = new Map<string, string[]>();

function spares(body: Body): object[] {
  const [field, proof] =
    Object.entries(body ?? {}).find(([, value]) => spareProofs.has(value)) ?? [];
  if (!field) return [];
  return (spareProofs.get(proof) ?? []).map((digest) => ({ ...body, [field]: digest }));
}

/** After a refusal nothing has happened, so the next proof may be sent. The best reason is answered. */
export async function sendProved<Reply extends { success: boolean; code: number }>(
  body: Body,
  send: (body: Body) => Promise<Reply>,
): Promise<Reply> {
  let reply = await send(body);
  for (const other of spares(body)) {
    if (reply.success || isOutcomeUnknown(reply)) return reply;
    const next = await send(other);
    if (next.code !== PayErrorCode.ERROR_Pay_Password_Not_Match) reply = next;
  }
  return reply;
}
