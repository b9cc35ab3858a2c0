/** Where goods are delivered to. */
export class ReceiveAddressInfo {
  id = '';
  receive_name = '';
  phone = '';
  receive_province = '';
  receive_city = '';
  receive_county = '';
  detail_address = '';
  create_time = '';
  address_tag = '';
}
