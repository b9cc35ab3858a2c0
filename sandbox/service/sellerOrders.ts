/*
 * Serves a seller's orders through two services built on the same helpers. The first acts for the
 * calling user as the seller, the second for the owner of the store that the user manages. Lists
 * and details are shaped by the reply functions, while shipping, delivery and price changes go to
 * the selling functions.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { OrderState, QueryOrderStatus } from '@/core/orderStates';
import { ListLength } from '@/core/Util';
import {
  type RequestOrderManagementPendingDeliveryList,
  ServiceMineStoreOrderManagement,
} from '@/service/ServiceMineStoreOrderManagement';
import { ServiceOrderManager } from '@/service/ServiceOrderManager';
import { refundRowOf, sellerDetailOf, sellerRowOf } from '../replies/orderRecords';
import { serve } from '../serve';
import { amountDue, orders } from '../world/orders';
import { pageFrom, pageOf } from '../world/paging';
import { payments } from '../world/payments';
import type { Person } from '../world/people';
import { stores } from '../world/stores';
import { hide, selling } from '../world/trading';

/**
 * Orders are filtered by status before the page is cut, and the order's own time is what the
 * request's timestamp is compared with.
 */
const page = (seller: Person, request: RequestOrderManagementPendingDeliveryList) =>
  pageOf(
    orders.listed('seller', seller.id, request.query_status),
    ({ time }) => time,
    request.timestamp,
  ).map(sellerRowOf);

/**
 * Names the seller role, so that being the buyer of an order is not enough to get its seller
 * detail.
 */
const detail = (seller: Person, id: string) =>
  sellerDetailOf(orders.seenBy(seller.id, id, ['seller']));

/**
 * Takes the caller's place in the second service, so orders are looked up under the store's owner
 * even when a different person manages the store.
 */
const merchant = (user: Person) => stores.managedBy(user).owner;

export default [
  serve(ServiceMineStoreOrderManagement, {
    GetOrderManagementPendingDeliveryList: ({ user, request }) => page(user, request),
    GetOrderDetailByOrderID: ({ user, request }) => detail(user, request.order_id),
    AddExpressInfo: ({ user, request }) => selling.ship(user, request),
    SendNoLogisticsSend: ({ user, request }) => selling.deliver(user, request).id,
    ModificationOrder: ({ user, request }) => selling.reprice(user, request).id,
    DeleteOrderByOrderIdAndUserId: ({ user, request }) => hide('seller', user, request.order_id),

    // The refund row is spread first, so the fields named after it win wherever both have the same
    // name.
    GetOrderManagementRefundList: ({ user }) =>
      orders.listed('seller', user.id, QueryOrderStatus.QueryOrderStatus_Refund).map((order) => ({
        ...refundRowOf(order),
        order_number: order.number,
        order_state: order.state,
        goods_name: order.goods.product_image.title,
        unit_price: order.goods.product_price,
        goods_quantity: order.count,
        freight: order.postage,
      })),
  }),

  serve(ServiceOrderManager, {
    GetOrderList: ({ user, request }) => page(merchant(user), request),
    GetOrderDetail: ({ user, request }) => detail(merchant(user), request.order_id),
    SendOutWithLogistics: ({ user, request }) => selling.ship(merchant(user), request),
    SendOutNoLogisticsSend: ({ user, request }) => selling.deliver(merchant(user), request).id,

    SelectOrderTypeCount({ user }) {
      const sold = orders.listed('seller', merchant(user).id);
      // States without orders are left out and not sent as 0: two orders in one state and one in
      // another give two rows.
      return Object.values(OrderState)
        .map((state) => ({
          order_flow_s: state,
          count: sold.filter((order) => order.state === state).length,
        }))
        .filter(({ count }) => count > 0);
    },

    /** Pages count from 0; the time is the earliest that fits. */
    SelectOrderByMultiCondition({ user, request }) {
      // Conditions left empty or 0 let every order through: each string includes the empty one,
      // and a 0 makes the order's state or type be compared with itself. The texts match in part,
      // so 1234 finds the phone 13800001234.
      const { order_no, phone, order_flow, order_type, page_index } = request;
      // A page size of 0 falls back to the usual length as well, which ?? would not do.
      const size = request.page_size || ListLength;
      const found = orders
        .listed('seller', merchant(user).id)
        .filter(
          ({ number, delivery, state, type, time }) =>
            number.includes(order_no) &&
            delivery.phone_number.includes(phone) &&
            state === (order_flow || state) &&
            type === (order_type || type) &&
            time >= request.order_cre_create_time,
        );
      // The offset counts orders that passed the filter: page 2 with a size of 20 starts after 40
      // of them. An order without a payment is sent with pay_way 0.
      return pageFrom(found, page_index * size, size).map((order) => ({
        order_no: order.number,
        order_cre_create_time: getFormatDateStr(order.time),
        phone: order.delivery.phone_number,
        order_amount: amountDue(order),
        pay_way: payments.of(order.id)?.way ?? 0,
        order_source: order.type,
        order_flow: order.state,
        order_buyer_id: order.buyerId,
      }));
    },
  }),
];
