/*
 * Fetches the codes of users, groups and the user's own shop, and goes the other way from a
 * scanned label to the id behind it. The three lookups by label each have their own request and
 * answer, so the caller must know which kind of code was scanned before it picks one.
 */
import { BaseResponse } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RequestGetUserQRCode {
  title = '';
}

export class QRCodeData {
  id = '';
  /** What the code says. */
  url = '';
  dead_line = '';
}

export class ResponseGetUserQRCode extends BaseResponse {
  data = new QRCodeData();
}

/** Asks whom a scanned code stands for: its label is the text after the last slash. */
export class RequestGetUserIdByCode {
  /**
   * For a scanned text that ends in `/abc`, this is `abc` and not the whole text.
   */
  label_id = '';
}

export class RespGetUserIdByCodeData {
  user_id = '';
}

export class ResponseGetUserIdByCode extends BaseResponse {
  data = new RespGetUserIdByCodeData();
}

export class RequestGetGroupIdByCode {
  label_id = '';
}

/**
 * The group lookup gives a status besides the id, which the user and shop lookups do not, so look
 * at both before going on to the group.
 */
export class RespGetGroupIdByCodeData {
  /** `GroupJoinStatus` */
  status = 0;
  group_id = '';
}

export class ResponseGetGroupIdByCode extends BaseResponse {
  data = new RespGetGroupIdByCodeData();
}

export class RequestGetShopIdByCode {
  label_id = '';
}

export class RespGetShopIdByCodeData {
  shop_id = '';
}

export class ResponseGetShopIdByCode extends BaseResponse {
  data = new RespGetShopIdByCodeData();
}

export class RequestGenUserQRCode {
  title = '';
}

export class ResponseGenUserQRCode extends BaseResponse {
  /**
   * The same record as in `ResponseGetUserQRCode`, so fetching and generating a user's code can
   * share the code that shows it.
   */
  data = new QRCodeData();
}

export class RequestGetGroupChatQRCode {
  title = '';
  group_id = '';
}

export class GroupQRCodeData {
  id = '';
  url = '';
  dead_line = '';
  group_id = '';
}

export class ResponseGetGroupChatQRCode extends BaseResponse {
  data = new GroupQRCodeData();
}

/**
 * Has no `dead_line`, unlike the records for users and groups, so code that shows an expiry needs
 * a separate case for shops.
 */
export class ShopQRCode {
  id = '';
  url = '';
}

export class ResponseGetShopQRCode extends BaseResponse {
  data = new ShopQRCode();
}

export class ServiceGenQRCode extends serviceClient('serviceGenQRCode', {
  GetUserQRCode: call(RequestGetUserQRCode, ResponseGetUserQRCode),
  GetUserIdByCode: call(RequestGetUserIdByCode, ResponseGetUserIdByCode),
  GetGroupIdByCode: call(RequestGetGroupIdByCode, ResponseGetGroupIdByCode),
  GetShopIdByCode: call(RequestGetShopIdByCode, ResponseGetShopIdByCode),
  GenUserQRCode: call(RequestGenUserQRCode, ResponseGenUserQRCode),
  GetGroupChatQRCode: call(RequestGetGroupChatQRCode, ResponseGetGroupChatQRCode),
  /** The code of the user's own shop. */
  GetShopQRCode: ask(ResponseGetShopQRCode),
}) {}
