import {
  type RequestAddUserPersonalLabels,
  ServicePersonalInfo,
  type UserLabel,
} from '@/service/ServicePersonalInfo';

/**
 * Gives somebody a label. After a lost answer `read` brings their labels: it has been counted if more
 * have given it than before. Otherwise one that was known may count an earlier attempt.
 */
export function giveLabel(
  request: Omit<RequestAddUserPersonalLabels, 'remark'>,
  known: UserLabel[],
  read: () => Promise<UserLabel[] | undefined>,
) {
  const countIn = (labels: UserLabel[]) =>
    labels.find(({ label }) => label === request.label.trim())?.comments ?? 0;
  const hasArrived = async () => {
    const now = await read();
    if (!now) return undefined;
    return countIn(now) > 0 && (countIn(now) > countIn(known) || undefined);
  };
  return new ServicePersonalInfo().ifLost(hasArrived).callAddUserPersonalLabels(request);
}
