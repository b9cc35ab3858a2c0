/*
 * Turns the sandbox's order facts into the differently shaped records that replies to buyers and
 * sellers carry. `common` holds what all four order shapes share, `detail` adds payment and
 * deadline to it, and `forBuyer` adds the shop. The exported functions spread these parts and then
 * name the remaining facts in their own way, so a change in a shared part reaches several replies.
 * Nothing is kept here: shops and payments are looked up at each call.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import type { OrderDetail } from '@/service/ServiceMineStoreOrderManagement';
import type { OrderList, ResponseOrderDetailsData } from '@/service/ServiceOrderList';
import { amountDue, type OrderFacts } from '../world/orders';
import { payments } from '../world/payments';
import { stores } from '../world/stores';

/**
 * A missing time, and zero too, gives an empty string instead of a formatted date.
 */
const timeText = (time?: number) => (time ? getFormatDateStr(time) : '');

const common = (order: OrderFacts) => ({
  order_number: order.number,
  order_type: order.type,
  goods_info: order.goods,
  receive_address: order.delivery,
  product_num: order.count,
  postage: order.postage,
  refund_flow_status: order.refundFlow,
  total_product_amount: order.goodsAmount,
  total_pay_amount: amountDue(order),
});

function forBuyer(order: OrderFacts) {
  const store = order.sellerId ? stores.of(order.sellerId) : undefined;
  return {
    // A demand has no seller until somebody accepts it, and stands under its shop.
    seller_shop_name: store?.title ?? order.goods.product_image.title,
    seller_shop_image: store?.face ?? '',
    seller_shop_id: order.sellerId,
    usef_time: order.goods.product_image.time_bucket,
  };
}

/**
 * `surplus_time` carries the deadline itself as text, not the time left until it.
 */
function detail(order: OrderFacts) {
  // Without a payment both fields that use this are empty strings. Paid at 1700000000000 with an
  // order number ending in 123456, the account reads 1700000000000123456.
  const paidAt = payments.of(order.id)?.time;
  return {
    ...common(order),
    order_id: order.id,
    order_status: order.state,
    surplus_time: timeText(order.deadline),
    discount: order.discount,
    transaction_account: paidAt ? `${paidAt}${order.number.slice(-6)}` : '',
    pay_time: timeText(paidAt),
    buyer_remark: order.buyerRemark,
    flight_info: order.passengers,
  };
}

export const buyerRowOf = (order: OrderFacts): OrderList => ({
  ...common(order),
  ...forBuyer(order),
  order_id: order.id,
  order_status: order.state,
  express_number: order.delivery.express_number,
  timestamp: order.time,
  flight_info: order.passengers,
});

export const buyerDetailOf = (order: OrderFacts): ResponseOrderDetailsData => ({
  ...detail(order),
  ...forBuyer(order),
  create_time: timeText(order.time),
});

/**
 * Here the state goes out as `order_state` and the time as a raw number, while the seller's detail
 * has `order_status` and formatted text.
 */
export const sellerRowOf = (order: OrderFacts) => ({
  ...common(order),
  id: order.id,
  order_state: order.state,
  create_time: order.time,
  express_number: order.delivery.express_number,
  order_remark: order.sellerRemark,
});

export const sellerDetailOf = (order: OrderFacts): OrderDetail => ({
  ...detail(order),
  efficient_date: order.goods.product_image.time_bucket,
  establish_time: timeText(order.time),
});

/** What both sides' older lists of refunds say alike. */
export const refundRowOf = ({ id, time, goods }: OrderFacts) => ({
  id,
  goods_image: goods.product_image.image_id,
  goods_content: goods.product_image.context,
  useful_time: goods.product_image.time_bucket,
  create_time: timeText(time),
});
