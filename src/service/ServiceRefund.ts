import { BaseResponse, ResponseText, ResponseTexts } from '@/core/records';
import { call, picture, serviceClient, uploadWith } from '@/core/serviceClient';

export class BuyerLaunchRefund {
  /** The order. */
  id = '';
  refund_price = 0;
  refund_reason = '';
  refund_explain = '';
  refund_img: string[] = [];
}

export class RequestCheckRefuseReason {
  order_id = '';
}

/** What one side gave as its reason, as the other reads it. */
export class CheckRefuseReasonData {
  refuse_reson = '';
  refuse_detail = '';
  voucher_image: string[] = [];
}

export class ResponseCheckRefuseReason extends BaseResponse {
  data = new CheckRefuseReasonData();
}

export class RequestAgreeRefund {
  /** The order. */
  id = '';
}

export class RequestSellerRefuse {
  order_id = '';
  refund_reason = '';
  refund_explain = '';
  refund_img: string[] = [];
}

export class RequestOrderUploadImg {
  order_id = '';
  /** 8 for an order of the market payment, else 0. */
  payment_type = 0;
}

export class ServiceRefund extends serviceClient('serviceRefund', {
  BuyerLaunchRefund: call(BuyerLaunchRefund, BaseResponse),
  BuyerCheckRefuseReason: call(RequestCheckRefuseReason, ResponseCheckRefuseReason),
  SellerAgreeRefund: call(RequestAgreeRefund, BaseResponse),
  /** The buyer's request as the seller reads it. */
  BuyerRefuseReason: call(RequestCheckRefuseReason, ResponseCheckRefuseReason),
  SellerRefuseRefund: call(RequestSellerRefuse, ResponseText),
  UploadDisputeImg: uploadWith(RequestOrderUploadImg, ResponseTexts),
  DowandIamge: picture,
}) {}
