import { ZAsyncStorage } from '@/core/storage';
import { type LocationData, StateService } from '@/platform/StateService';
import { fillPlace } from '../records/DetailedPlace';
import { RequestUpdateUserLocation, ServiceProtect } from '../ServiceProtect';

async function upload(data: LocationData): Promise<void> {
  if (!data.detailAddress) return;
  const request = fillPlace(new RequestUpdateUserLocation(), data);
  const { success } = await new ServiceProtect().callUpdateUserLocation(request);
  if (success) console.log('uploaded location');
}

/** Tells the server where the phone is, for as long as a car is guarded. */
export const GuardianLocationUpload = {
  protectUpload(): void {
    void StateService.checkLocationRight();
    const { userID } = ZAsyncStorage;
    StateService.initLocationCallback((data) => {
      if (userID === ZAsyncStorage.userID) void upload(data);
      // Somebody else uses the phone by now.
      else GuardianLocationUpload.stopUpload();
    });
  },

  stopUpload(): void {
    StateService.initLocationCallback(null);
    console.log('stop upload');
  },
};
