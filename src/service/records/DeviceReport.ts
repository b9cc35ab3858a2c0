/** What the server is told of the phone with every sign-in. `DeviceInfo` fills it. */
export class DeviceReport {
  api_level = '';
  brand = '';
  device_country = '';
  device_id = '';
  device_locale = '';
  first_install_time = '';
  font_scale = '';
  free_disk_storage = '';
  storage_size = '';
  total_memory = '';
  last_update_time = '';
  max_memory = '';
  phone_number = '';
  system_name = '';
  system_version = '';
  timezone = '';
  unique_id = '';
  is_emulator = '';
  ip_address = '';
  mac_address = '';
}
