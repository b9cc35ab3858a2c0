import { CallFailure } from '@/core/HttpClient';

/** What a loader's answer holds: a reply's data, or the bare data that the older clients give. */
export type DataOf<Answer> = Answer extends { success: boolean; data?: infer Data }
  ? Data
  : NonNullable<Answer>;

interface Reply {
  success: boolean;
  data?: unknown;
  code_message?: string;
}

const isReply = (answer: unknown): answer is Reply =>
  typeof answer === 'object' && typeof (answer as Partial<Reply> | null)?.success === 'boolean';

interface Outcome<Answer> {
  data?: DataOf<Answer>;
  /** The server's word for a refusal. */
  reason?: string;
}

/** What a call has come to. It has no data when it was refused, has thrown or has answered with nothing. */
export async function outcomeOf<Answer>(load: () => Promise<Answer>): Promise<Outcome<Answer>> {
  try {
    const answer = await load();
    if (!isReply(answer)) return { data: answer as DataOf<Answer> | undefined };
    if (answer.success) return { data: answer.data as DataOf<Answer> };
    return { reason: answer.code_message };
  } catch (error) {
    console.warn('加载失败：', error);
    return { reason: error instanceof CallFailure ? error.code_message : undefined };
  }
}

export const dataOf = async <Answer>(load: () => Promise<Answer>) => (await outcomeOf(load)).data;

/**
 * For a page that needs several calls: the data of all under their names, or nothing when one fails.
 *
 *     useLoaded(() => allOf({ order: service.callOrder({ id }), balance: funds.callBalance() }));
 */
export async function allOf<Calls extends Record<string, Promise<unknown>>>(calls: Calls) {
  const entries = await Promise.all(
    Object.entries(calls).map(async ([name, call]) => [name, await dataOf(() => call)] as const),
  );
  if (entries.some(([, data]) => data === undefined)) return undefined;
  return Object.fromEntries(entries) as { [Name in keyof Calls]: DataOf<Awaited<Calls[Name]>> };
}
