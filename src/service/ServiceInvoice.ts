/*
 * Keeps shopping receipts with their photos, goods, shop and price. A new receipt begins with
 * `InvoiceDetail` and an empty id; photos and goods are then added or deleted one call at a time
 * under the receipt's id. `BindInvoice` sends shop, price and goods together, and `GetInvoice`
 * pages through the receipts.
 */
import { anyList, BaseResponse, listOf, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';

export class RequestInvoiceUpload {
  id = '';
}

export class RequestAddGoods {
  /** The bar code, empty for goods entered by name. */
  code_id = '';
  code_name = '';
  /** The receipt. */
  id = '';
}

export class RequestInvoiceDetail {
  /** Empty: a new receipt. */
  id = '';
}

export class BarCodeStruct {
  code_id = '';
  goods_name = '';
}

export class ResponseInvoiceDetailData {
  id = '';
  /** Its photos. */
  ticket_data: string[] = [];
  goods_code_id_list = listOf(BarCodeStruct);
  shop_name = '';
  pay_price = 0;
  goods_info = anyList();
}

export class ResponseInvoiceDetail extends BaseResponse {
  data = new ResponseInvoiceDetailData();
}

export class RequestGetInvoice {
  /** The `timestamp` of the last row held, 0 for the first page. */
  time = 0;
}

export class ResponseGetInvoiceData {
  id = '';
  time = '';
  img = '';
  shop_name = '';
  pay_price = 0;
  /**
   * The number to page by, not the text in `time`: after a last row with 900 here, the next
   * request has `time` 900.
   */
  timestamp = 0;
  goods_info = anyList();
}

export class ResponseGetInvoice extends BaseResponse {
  data = listOf(ResponseGetInvoiceData);
}

export class RequestDeleteInvoice {
  id = '';
}

export class RequestDeleteGoods {
  /**
   * Deleting goes by code alone, while `RequestAddGoods` also takes a name for goods that have no
   * bar code.
   */
  code_id = '';
  /** The receipt. */
  id = '';
}

export class RequestDeleteInvoicePic {
  ticket_pic_id = '';
  /** The receipt. */
  id = '';
}

export class RequestBindInvoice {
  id = '';
  shop_name = '';
  pay_price = 0;
  goods_info = anyList();
}

/** The user's shopping receipts. */
export class ServiceInvoice extends serviceClient('serviceInvoice', {
  InvoiceUpload: uploadWith(RequestInvoiceUpload, ResponseTexts),
  AddGoods: callOnce(RequestAddGoods, BaseResponse),
  InvoiceDetail: call(RequestInvoiceDetail, ResponseInvoiceDetail),
  GetInvoice: call(RequestGetInvoice, ResponseGetInvoice),
  InvoiceImage: picture,
  DeleteInvoice: call(RequestDeleteInvoice, BaseResponse),
  DeleteGoods: call(RequestDeleteGoods, BaseResponse),
  DeleteInvoicePic: call(RequestDeleteInvoicePic, BaseResponse),
  BindInvoice: call(RequestBindInvoice, BaseResponse),
}) {}
