import { LQUrl } from '@/core/config';
import { AppEvents, EventNames } from '@/core/events';
import { Util } from '@/core/Util';
import { AccessRight } from '@/platform/AccessRight';
import { pushType } from '@/platform/DeviceInfo';
import { OpenAppMarket } from '@/platform/OpenAppMarket';
import { ServiceOpenInstall } from '@/platform/ServiceOpenInstall';
import { type LocationData, StateService } from '@/platform/StateService';
import { fillPlace } from '../records/DetailedPlace';
import { RequestGetPushMessageNotReadCount, ServicePushMessage } from '../ServicePushMessage';

const repeatDelay = 600_000;
/** A question for the right to locate that nobody answers must not hold up the unread count. */
const longestWait = 10_000;

let repeat: ReturnType<typeof setTimeout> | undefined;

function place(): Promise<LocationData | undefined> {
  const patience = new Promise<undefined>((end) => setTimeout(end, longestWait, undefined));
  return Promise.race([StateService.getLocationData(), patience]);
}

async function promotion(): Promise<string> {
  const install = Util.isIOSPlatform() ? await ServiceOpenInstall.getInstall() : '';
  return typeof install === 'object' ? (install?.shareCode ?? '') : '';
}

async function report(): Promise<RequestGetPushMessageNotReadCount> {
  const request = new RequestGetPushMessageNotReadCount();
  const data = await place();
  if (!data?.hasInit) return request;
  return Object.assign(fillPlace(request, data), {
    rn_build_time: LQUrl.buildTime,
    native_build_time: Util.isAndroidPlatform() ? await OpenAppMarket.getAppVersion() : '',
    push_type: pushType(),
    promotion: await promotion(),
  });
}

/** Tells the server where the user is, and learns what there is to read and whether to update. */
export const startLoadNotRedData = {
  unreadMessageNum: 0,

  /** Asks now, and once more in ten minutes. */
  startTimer(): void {
    void startLoadNotRedData.uploadLocationAndGetUnreadMessage();
    clearTimeout(repeat);
    repeat = setTimeout(startLoadNotRedData.uploadLocationAndGetUnreadMessage, repeatDelay);
  },

  /** For the next user nothing has been counted yet. */
  forget(): void {
    clearTimeout(repeat);
    startLoadNotRedData.unreadMessageNum = 0;
  },

  async uploadLocationAndGetUnreadMessage(): Promise<void> {
    if (Util.isIOSPlatform() && !(await AccessRight.accessRightCheck('location', false))) return;
    const reply = await new ServicePushMessage().callGetMessageNotReadCount(await report());
    if (!reply.success) return;
    const { not_read_count, check_app_version_info: version } = reply.data;
    AppEvents.emit(EventNames.sendUnreadMessages, not_read_count);
    if (version.has_update) {
      const { message: updateText, url } = version;
      AppEvents.emit(EventNames.need_Update_App, { updateText, url });
    }
  },
};

// The inbox tells what was read since: every badge starts from the same number.
AppEvents.addListener(EventNames.sendUnreadMessages, (count: number) => {
  startLoadNotRedData.unreadMessageNum = count;
});
AppEvents.addListener(EventNames.readOneMessage, () => {
  startLoadNotRedData.unreadMessageNum -= 1;
});
