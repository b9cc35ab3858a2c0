/** What the buyer's, the seller's and the merchant's records of an order have in common. */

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

export class RequestOrderId {
  order_id = '';
}
