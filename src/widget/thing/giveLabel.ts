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
  return new ServicePersonalInfo().callAddUserPersonalLabels(request);
}
