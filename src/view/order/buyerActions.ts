/*
 * Carries out the buyer's buttons by asking, opening pages or calling OrderActions. The handlers
 * are keyed by the button names, which lets barProps bind them to an order by looping over them.
 * Cancelling and deleting ask first, and confirming a receipt has a flow of its own that depends
 * on the stored pay password settings.
 */
import { OrderType } from '@/core/orderStates';
import { StringInfo } from '@/core/StringInfo';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import type { ApplyForAfterSaleParam } from '@/navigation/params/order';
import type { OrderList, ResponseOrderDetailsData } from '@/service/ServiceOrderList';
import { ask, askEither } from '@/widget/dialog/ask';
import { askPayDigits } from '@/widget/money/askPayPassword';
import { goodsLineOf, logisticsParamOf, refundAmountOf } from '@/widget/order/goodsLine';
import { OrderActions } from '@/widget/order/OrderActions';
import type { OrderButton } from './buttonRules';

/**
 * The lists and the details load different records, so a handler can use just the fields that both
 * have.
 */
export type BuyerOrder = OrderList | ResponseOrderDetailsData;
/**
 * The object below is checked against this type with satisfies, which keeps each handler's own
 * result. OrderDetails needs that, as it awaits the answer of the deletion.
 */
export type OrderHandlers = Partial<Record<OrderButton, (order: BuyerOrder) => unknown>>;

/**
 * Used both to apply for a refund and to show why one was refused, so a change here reaches both
 * pages.
 */
function refundParamOf(order: BuyerOrder): ApplyForAfterSaleParam {
  const { goods_info: goods, product_num } = order;
  return {
    ...goodsLineOf(goods),
    orderId: order.order_id,
    totalMoney: refundAmountOf(order),
    orderType: order.order_type,
    unitPrice: goods.product_price,
    amount: product_num,
  };
}

/** Who has no pay password is offered one, once. */
async function confirmReceipt({ order_id }: BuyerOrder) {
  // With a pay password set, the receipt is confirmed only with the digits entered. Leaving that
  // dialog without digits does nothing.
  if (await StorageTokens.getPayPaswordTime()) {
    const digits = await askPayDigits();
    if (digits) await OrderActions.onVerifyOrder(order_id, digits);
  } else if (await StorageTokens.getIsDisableOrderReceivedHint()) {
    await OrderActions.onVerifyOrder(order_id, '');
  } else {
    // Neither answer confirms the receipt: yes opens the page for the password, and no merely ends
    // the question. The buyer has to tap the button again. A dismissed dialog gives undefined and
    // returns before the answer is stored, so the question comes back next time, whereas a plain
    // no is stored, hence the strict comparison.
    const isWanted = await askEither(
      '您未设置支付密码，设置支付密码有助于提高安全性，是否立即设置',
    );
    // Once it is answered, a single tap releases the money: a slip beside the dialog is no answer.
    if (isWanted === undefined) return;
    await StorageTokens.setIsDisableOrderReceivedHint(true);
    if (isWanted) NavigationService.gotoSetPayPassword({ showFree: false });
  }
}

/** What the buttons do, in the lists and in the details alike. */
export const buyerActions = {
  onButtonGoPay: ({ order_id, total_pay_amount, order_number }) =>
    OrderActions.onGoPay({ order_id, order_amount: total_pay_amount, order_number }),

  // A declined question ends the chain here, and no request is sent.
  onButtonCancel: async ({ order_id }) =>
    (await ask(StringInfo.cancelOrderDialog)) && OrderActions.onCancelOrder(order_id),

  /** Answers whether the order is gone. */
  onButtonDeleteOrder: async ({ order_id }) =>
    (await ask(StringInfo.deleteOrderDialog)) && OrderActions.onDeleteOrder(order_id),

  onButtonReceiving: confirmReceipt,
  onButtonEvaluateOrder: ({ order_id }) => OrderActions.onEvaluateOrder(order_id),
  onButtonCheckLogistics: (order) => OrderActions.onCheckLogistics(logisticsParamOf(order)),
  onButtonMarketApplyOrderRefund: (order) => OrderActions.onOrderRefund(refundParamOf(order)),
  onVirtualShow: ({ order_id }) => NavigationService.gotoVirtualMessage({ orderId: order_id }),

  // Both types of prize have this button: a random shop order opens the page with isRandom true, a
  // wish shop order with false.
  onButtonRandomPlay: ({ order_type }) =>
    NavigationService.gotoRandomShopping({
      isRandom: order_type === OrderType.OrderType_RandomShop,
      cardId: '',
    }),

  // Takes the refund's parameters and adds the shop, the price, the count and the postage.
  onButtonRejectReason: (order) =>
    OrderActions.onSellerRefundInfo({
      ...refundParamOf(order),
      sellerShopName: order.seller_shop_name,
      sellerShopImage: order.seller_shop_image,
      storeId: order.goods_info.store_id,
      productPrice: order.goods_info.product_price,
      productNum: order.product_num,
      postage: order.postage,
    }),

  // Flattens the order into the names that SubmitOrder reads from its route. No address goes
  // along, since that page loads one itself.
  onAddReceiveAddress: ({ order_id, seller_shop_image, seller_shop_name, goods_info: goods }) =>
    NavigationService.gotoSubmitOrder({
      orderId: order_id,
      storeId: goods.store_id,
      sellerImageId: seller_shop_image,
      sellerName: seller_shop_name,
      productImageId: goods.product_image.image_id,
      productImageTitle: goods.product_image.title,
      productImageContext: goods.product_image.context,
      productTitle: goods.goods_title,
      productContext: goods.goods_context,
    }),
} satisfies OrderHandlers;
