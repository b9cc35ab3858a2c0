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

export const regionOf = (address: ReceiveAddressInfo) =>
  [address.receive_province, address.receive_city, address.receive_county].join(',');

/** As every list and order writes it: "省,市,区、详细地址". */
export const addressLine = (address: ReceiveAddressInfo) =>
  `${regionOf(address)}、${address.detail_address}`;
