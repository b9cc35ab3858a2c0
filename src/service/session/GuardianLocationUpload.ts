import { AppEvents, ServiceEvents } from '@/core/events';
import { ResultCode } from '@/core/records';
import { ZAsyncStorage } from '@/core/storage';
import { type LocationData, StateService } from '@/platform/StateService';
import { fillPlace } from '../records/DetailedPlace';
import { RequestUpdateUserLocation, ServiceProtect } from '../ServiceProtect';

/** Whose position is being sent, if anybody's. */
let followed: string | undefined;

async function upload(data: LocationData): Promise<void> {
  if (!data.detailAddress) return;
  const request = fillPlace(new RequestUpdateUserLocation(), data);
  const { success, code } = await new ServiceProtect().callUpdateUserLocation(request);
  if (success) console.log('uploaded location');
  else if (code === ResultCode.Error_Code_Not_Login) GuardianLocationUpload.stopUpload();
}

/** Tells the server where the phone is, for as long as a car is guarded. */
export const GuardianLocationUpload = {
  protectUpload(): void {
    // Who believes to be followed has to hear that the phone does not allow it.
    void StateService.checkLocationAccessRight();
    followed = ZAsyncStorage.userID;
    StateService.initLocationCallback((data) => {
      if (followed === ZAsyncStorage.userID) void upload(data);
      // Somebody else uses the phone by now.
      else GuardianLocationUpload.stopUpload();
    });
  },

  /** For a guarding that the server tells of, as after a restart. */
  resumeUpload(): void {
    if (followed !== ZAsyncStorage.userID) GuardianLocationUpload.protectUpload();
  },

  stopUpload(): void {
    if (followed === undefined) return;
    followed = undefined;
    StateService.initLocationCallback(null);
    console.log('stop upload');
  },
};

AppEvents.addListener(ServiceEvents.sessionEnded, GuardianLocationUpload.stopUpload);
