import { BaseResponse, listOf, ResponseText } from '@/core/records';
import { ask, call, callOnce, serviceClient } from '@/core/serviceClient';
import { ReceiveAddressInfo } from './records/ReceiveAddressInfo';

export class RequestAddReceiveAddress {
  /** Empty for a new address, else the one to replace. */
  id = '';
  receive_name = '';
  sex = '';
  phone = '';
  receive_province = '';
  receive_city = '';
  receive_county = '';
  detail_address = '';
  address_tag = '';
  is_default_address = false;
}

export class RequestDeleteReceiveAddress {
  id = '';
}

export class RequestSetDefaultReceiveAddress {
  id = '';
}

export class RequestGetReceiveAddress {}

export class UserReceiveAddressInfo {
  user_default_receive_id = '';
  receive_address_list = listOf(ReceiveAddressInfo);
}

export class ResponseGetReceiveAddress extends BaseResponse {
  data = new UserReceiveAddressInfo();
}

export class ResponseGetDefaultReceiveAddress extends BaseResponse {
  /** Without a `receive_name` when the user has no default address. */
  data = new ReceiveAddressInfo();
}

export class ServiceReceiveAddress extends serviceClient('serviceReceiveAddress', {
  AddReceiveAddress: callOnce(RequestAddReceiveAddress, ResponseText, { isOnce: ({ id }) => !id }),
  DeleteReceiveAddress: call(RequestDeleteReceiveAddress, ResponseText),
  SetDefaultReceiveAddress: call(RequestSetDefaultReceiveAddress, ResponseText),
  GetReceiveAddress: call(RequestGetReceiveAddress, ResponseGetReceiveAddress),
  GetDefaultReceiveAddress: ask(ResponseGetDefaultReceiveAddress),
}) {}
