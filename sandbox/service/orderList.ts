/*
 * Answers two services about a buyer's orders from the same world of orders, so a change made
 * through one shows in the lists of the other. Lists go through page, which takes the buyer's
 * orders for one query status and cuts them by time, and then through a row builder that shapes
 * each order for the client. Changes are handed to buying, and most of them answer with the
 * order's id alone. The seller appears here in two places: the details opened from a chat and the
 * message that goes with an order.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { OrderState, QueryOrderStatus as Query } from '@/core/orderStates';
import { Util } from '@/core/Util';
import { OrderListApi } from '@/service/OrderListApi';
import { RequestEvaluateOrder, ServiceOrderList } from '@/service/ServiceOrderList';
import { Refusal } from '../refusal';
import { buyerDetailOf, buyerRowOf, refundRowOf } from '../replies/orderRecords';
import { type Call, serve } from '../serve';
import { files } from '../world/files';
import { pageOf } from '../world/paging';
import '../world/offerTrades';
import '../world/orderStories';
import { Order, orders } from '../world/orders';
import type { Person } from '../world/people';
import { buying, hide, selling } from '../world/trading';

/**
 * The default also covers an undefined timestamp, so a request without one reads the same page as
 * a request with 0.
 */
const page = (user: Person, filter: number, before = 0) =>
  pageOf(orders.listed('buyer', user.id, filter), ({ time }) => time, before);

/**
 * Builds a handler for one fixed status, so the lists that use it differ in nothing but their
 * filter. It fits only requests whose timestamp is a number.
 */
const listOf =
  (filter: number) =>
  ({ user, request }: Call<{ timestamp?: number }>) =>
    page(user, filter, request.timestamp).map(buyerRowOf);

/**
 * Some requests carry their time as text. An empty text becomes 0, the value page uses when no
 * time is given, and never reaches the parser.
 */
const timeIn = (text: string) => (text ? Util.getTimestamp(text) : 0);

export default [
  serve(ServiceOrderList, {
    GetOrderList: ({ user, request }) =>
      page(user, request.order_status, request.timestamp).map(buyerRowOf),

    // The card in a chat opens it for the seller, too.
    GetOrderDetailsInfo: ({ user, request }) => buyerDetailOf(buying.look(user, request.id)),

    CancelOrder: ({ user, request }) => buying.cancel(user, request.order_id).id,
    ConfirmReceipt: ({ user, request }) => buying.receive(user, request).id,
    DeleteOrder: ({ user, request }) => hide('buyer', user, request.order_id),
    EvaluateOrder: ({ user, request }) => buying.evaluate(user, request),
    SetRandomAndWishAddress: ({ user, request }) => buying.giveAddress(user, request).id,

    // The looked up order is not used: the call stands as a check that the order is this buyer's,
    // and it comes before the first picture is stored.
    EvaluateImage({ user, request, files: pictures }) {
      orders.of('buyer', user.id, request.order_id);
      return pictures.map(files.add);
    },

    // Either party may ask. The order is first found for whoever sees it, then sellerId decides:
    // the seller gets what was prepared, anybody else must pass the lookup as buyer, and only
    // there does a refund end the access.
    GetVirtualMessageByOrderIdAndUser({ user, request: { order_id } }) {
      const order = orders.seenBy(user.id, order_id);
      if (order.sellerId === user.id) return selling.prepared(user, order_id);
      const { envelope, state } = orders.of('buyer', user.id, order_id);
      if (state === OrderState.OrderRefunded) throw new Refusal('订单已退款');
      // Without a kind: the order has none, as every parcel that offers the button.
      return envelope ?? {};
    },
  }),

  serve(OrderListApi, {
    GetAllOrderList: listOf(Query.QueryOrderStatus_All),
    GetToBeSend: listOf(Query.QueryOrderStatus_ToBeSend),
    GetToPayList: listOf(Query.QueryOrderStatus_WaitPay),
    BeEvaluatedList: listOf(Query.QueryOrderStatus_ToBeEvaluated),
    CompletedList: listOf(Query.QueryOrderStatus_OrderFinish),
    // Does not use listOf, because the timestamp of this request is text.
    GetBeReceivedList: ({ user, request }) =>
      page(user, Query.QueryOrderStatus_ToBeReceived, timeIn(request.timestamp)).map(buyerRowOf),

    ReminderOrder: ({ user, request }) => buying.remind(user, request.order_id).id,
    LengthenReceivingDeadline: ({ user, request }) => buying.extend(user, request.order_id).id,
    PoseApplicationRefund: ({ user, request }) => buying.askRefund(user, request).id,

    // The defaults of RequestEvaluateOrder fill the fields this shorter request lacks. They are
    // spread first, so that the three values given here win.
    PoseComment: ({ user, request }) =>
      buying.evaluate(user, {
        ...new RequestEvaluateOrder(),
        order_id: request.id,
        evaluate_context: request.comment,
        evaluate_image: request.image_upload,
      }),

    // The fields after the spread replace those of refundRowOf where the names meet. An entry that
    // is no Order, has no refund or has no reason gets an empty reason.
    GetAfterSaleOrder: ({ user, request }) =>
      page(user, Query.QueryOrderStatus_Refund, timeIn(request.create_time)).map((order) => ({
        ...refundRowOf(order),
        order_status: order.state,
        shop_name: buyerRowOf(order).seller_shop_name,
        goods_title: order.goods.product_image.title,
        after_sale_reason: (order instanceof Order && order.refund?.statement.refuse_reson) || '',
      })),

    /** The request names no refund: all that still wait for their sellers. */
    GetRefundDetails: ({ user }) =>
      orders.listed('buyer', user.id).flatMap((order) => {
        const isWaiting = order instanceof Order && order.state === OrderState.OrderRefunding;
        if (!isWaiting || !order.refund) return [];
        // Whole minutes left, rounded down, then split. With 1563 minutes left, day is 1, hour is
        // 26 % 24 = 2 and minute is 1563 % 60 = 3.
        const minutes = Math.floor(((order.deadline ?? 0) - Date.now()) / 60_000);
        return {
          id: order.id,
          day: Math.floor(minutes / 1440),
          hour: Math.floor(minutes / 60) % 24,
          minute: minutes % 60,
          price: order.refund.amount,
          application_time: getFormatDateStr(order.refund.time),
        };
      }),
  }),
];
