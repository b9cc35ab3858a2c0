/** Where the user is, down to the house, as the map service knows it. */
export class DetailedPlace {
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
  ad_code = '';
}
