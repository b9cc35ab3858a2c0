/** What a loader's answer holds: a reply's data, or the bare data that the older clients give. */
export type DataOf<Answer> = Answer extends { success: boolean; data?: infer Data }
  ? Data
  : NonNullable<Answer>;

interface Reply {
  success: boolean;
  data?: unknown;
}

const isReply = (answer: unknown): answer is Reply =>
  typeof answer === 'object' && typeof (answer as Partial<Reply> | null)?.success === 'boolean';

/** The data of a call; nothing when it was refused, has thrown or has answered with nothing. */
export async function dataOf<Answer>(
  load: () => Promise<Answer>,
): Promise<DataOf<Answer> | undefined> {
  try {
    const answer = await load();
    if (!isReply(answer)) return answer as DataOf<Answer> | undefined;
    return answer.success ? (answer.data as DataOf<Answer>) : undefined;
  } catch (error) {
    console.warn('加载失败：', error);
    return undefined;
  }
}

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
