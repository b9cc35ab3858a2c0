import type { LocationData } from '@/platform/StateService';

/** Where the user is, down to the house, as the map service knows it. */
export class StreetPlace {
  longitude = 0;
  latitude = 0;
  province = '';
  city = '';
  city_code = '';
  street = '';
  street_number = '';
  description = '';
  business_circle = '';
  address = '';
  country = '';
  country_code = '';
}

/** With the code of its district, which every request sends last. */
export class DetailedPlace extends StreetPlace {
  ad_code = '';
}

/** Fills those fields of a request that say where the user is. */
export function fillPlace<T extends object>(request: T, data: LocationData): T {
  const { longitude, latitude } = data.location;
  const known = Object.entries({ ...data.detailAddress, longitude, latitude });
  return Object.assign(request, Object.fromEntries(known.filter(([name]) => name in request)));
}
