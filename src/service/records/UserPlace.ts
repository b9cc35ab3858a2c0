/** Where the user is, as the searches of the surroundings are told. */
export class UserPlace {
  latitude = 0;
  longitude = 0;
  province = '';
  city = '';
  area = '';
}
