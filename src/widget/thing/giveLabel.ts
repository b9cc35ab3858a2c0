import {
  type RequestAddUserPersonalLabels,
  ServicePersonalInfo,
  type UserLabel,
} from '@/service/ServicePersonalInfo';

/** Gives somebody a label. After a lost answer `read` brings their labels: it has been counted or not. */
export function giveLabel(
  request: Omit<RequestAddUserPersonalLabels, 'remark'>,
  known: UserLabel[],
  read: () => Promise<UserLabel[] | undefined>,
) {
  const countIn = (labels: UserLabel[]) =>
    labels.find(({ label }) => label === request.label.trim())?.comments ?? 0;
  return new ServicePersonalInfo()
    .ifLost(() => read().then((now) => now && countIn(now) > countIn(known)))
    .callAddUserPersonalLabels(request);
}
