import { listOf, required } from '@/core/records';

// What the buyer's, the seller's and the merchant's records of an order have in common.

export class ProductImage {
  image_id = '';
  /** This and `context` stand in the place of a missing picture. */
  title = '';
  context = '';
  time_bucket = '';
}

export class GoodsInfo {
  /** The listing, by which its seller's store is found. */
  store_id = '';
  product_image = new ProductImage();
  goods_title: string[] = [];
  goods_context: string[] = [];
  /** Of one piece. */
  product_price = 0;
}

export class ReceiveInfo {
  receiver_person = '';
  /** Empty while no address has been given. */
  phone_number = '';
  receive_address = '';
  express_number = '';
  /** The goods travel by parcel. */
  is_need_logistics = false;
  skip_write = false;
}

/** A passenger. */
export class FlightInfo {
  name = '';
  /** 1 male, 2 female. */
  sex = 0;
  passport = '';
  country = '';
  birthday = '';
  start_time = '';
}

/** What both sides are told of an order, in its row and on its page. */
export class OrderSummary {
  order_number = '';
  /** `OrderType` */
  order_type = 0;
  goods_info = new GoodsInfo();
  receive_address = new ReceiveInfo();
  product_num = 0;
  postage = 0;
  /** `OrderRefundFlow` */
  refund_flow_status = 0;
  total_product_amount = 0;
  total_pay_amount = 0;
}

/** What both sides are told on an order's page. */
export class OrderParticulars extends OrderSummary {
  order_id = required('');
  /** `OrderState` */
  order_status = 0;
  /** When the order moves on by itself, as a local time. */
  surplus_time = '';
  discount = 0;
  transaction_account = '';
  pay_time = '';
  buyer_remark = '';
  flight_info = listOf(FlightInfo);
}

export class RequestOrderId {
  order_id = '';
}
