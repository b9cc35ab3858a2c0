import { type LocationData, StateService } from '../platform/StateService';
import { ServiceProtect } from './ServiceProtect';

async function upload({ location, detailAddress }: LocationData): Promise<void> {
  if (!detailAddress) return;
  const { longitude, latitude } = location;
  const { province, city, city_code, district, ad_code, street, street_number } = detailAddress;
  const { address, description, business_circle, country, country_code } = detailAddress;
  const { success } = await new ServiceProtect().callUpdateUserLocation({
    longitude,
    latitude,
    province,
    city,
    city_code,
    street,
    street_number,
    description,
    business_circle,
    address,
    country,
    country_code,
    district,
    ad_code,
  });
  if (success) console.log('uploaded location');
}

/** Tells the server where the phone is, for as long as a car is guarded. */
export const GuardianLocationUpload = {
  protectUpload(): void {
    void StateService.checkLocationRight();
    StateService.initLocationCallback((data) => void upload(data));
  },

  stopUpload(): void {
    StateService.initLocationCallback(null);
    console.log('stop upload');
  },
};
