import { useSyncExternalStore } from 'react';
import { AppEvents, EventNames, ServiceEvents } from '@/core/events';
import { type BaseResponse, calledOff } from '@/core/records';
import { readAgain } from '@/service/readAgain';
import { type CurrentProtectInfo, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { GuardianLocationUpload } from '@/service/session/GuardianLocationUpload';

interface Guarding {
  /** The guarded car; empty for none, nothing until the server has told. */
  plate?: string;
  /** A switch runs, and others may wait for it. */
  isChanging: boolean;
}

const atRest: Guarding = { isChanging: false };
let held = atRest;
let latestChange: Promise<unknown> = Promise.resolve();

function hold(change: Partial<Guarding>): void {
  held = { ...held, ...change };
  if (held.plate) GuardianLocationUpload.resumeUpload();
  else GuardianLocationUpload.stopUpload();
  AppEvents.emit(EventNames.homeGuardianStateRefresh, held.plate ?? '');
}

const guardedPlate = (info: CurrentProtectInfo) =>
  info.protect_status === ProtectStatus.ProtectStatus_Ing ? info.car_brand_info.car_brand : '';

async function turn(car_brand: string, isWanted: boolean): Promise<BaseResponse> {
  const service = new ServiceProtect();
  const stood = await service.callGetIsProtect({ car_brand });
  if (!stood.success) return stood;
  // The server only knows a toggle, which would undo what stands as wanted already.
  if (stood.data.is_open !== isWanted) {
    const reply = await service.callChangeProtectStatus({ car_brand });
    if (!reply.success) return reply;
  }
  // The change ends with its user's session: the next user is not followed, and sees no car of this one.
  if (!held.isChanging) return stood;
  if (isWanted) GuardianLocationUpload.protectUpload();
  // Another car may have taken the place of one that was to be let go.
  const now = await service.quietly().callGetUserCurrentProtectInfo({});
  if (now.code === calledOff || !held.isChanging) return now;
  // What is held without an answer is a guess.
  if (!now.success) void readAgain();
  hold({ plate: now.success ? guardedPlate(now.data) : isWanted ? car_brand : '' });
  return stood;
}

/** The one place that knows which car is guarded. All that show it follow it, and so does the position. */
export const guarding = {
  get plate() {
    return held.plate;
  },

  /** What the user's profile says, as long as nothing newer is known. */
  begin(plate: string | undefined): void {
    if (held.plate === undefined && plate !== undefined) hold({ plate });
  },

  async read(service = new ServiceProtect()) {
    const change = latestChange;
    const { isChanging } = held;
    const reply = await service.callGetUserCurrentProtectInfo({});
    // What was read beside a switch may be older than its outcome.
    const isCurrent = change === latestChange && !isChanging;
    if (reply.success && isCurrent) hold({ plate: guardedPlate(reply.data) });
    return reply;
  },

  /** Turns the guarding of a car on or off, one switch at a time. */
  async change(car_brand: string, isWanted: boolean): Promise<BaseResponse> {
    const run = () => turn(car_brand, isWanted);
    const change = latestChange.then(run, run);
    latestChange = change;
    hold({ isChanging: true });
    try {
      return await change;
    } finally {
      if (change === latestChange) hold({ isChanging: false });
    }
  },
};

const subscribe = (onChange: () => void) =>
  AppEvents.addListener(EventNames.homeGuardianStateRefresh, onChange).remove;

export const useGuardedCar = (): Guarding => useSyncExternalStore(subscribe, () => held);

AppEvents.addListener(
  EventNames.serverAnswersAgain,
  () => void guarding.read(new ServiceProtect().quietly()),
);
AppEvents.addListener(ServiceEvents.sessionEnded, () => {
  held = atRest;
  // The next user does not wait for the answers to this one.
  latestChange = Promise.resolve();
});
