/*
 * Seeds two orders in the same state, plus a trade, a receipt and an address, and builds order
 * entries from the returned records. The second order feeds the refund, logistics and detail
 * entries: its ids, goods texts, picture, total and express number are read from the record. Calls
 * on that order run one after another, since the refusal answers the askRefund step given when it
 * is made.
 */
import { OrderState } from '@/core/orderStates';
import type { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { makeOffer } from '../steps/offer';
import { makeOrder, offerCard, offerFlight } from '../steps/order';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const sent = OrderState.OrderToBeReceived;
  const code = await makeOrder(me, sent, { name: '拿铁兑换券', shopName: '慢火咖啡' });
  // Two items at 2950 make 5900, and with the postage of 800 in CheckRefuseReason that is 6700,
  // the price RefundsDetails carries.
  const order = await makeOrder(
    me,
    sent,
    { name: '九折会员卡', shopName: '灯下书店', price: 2950, isPosted: true, isPostFree: false },
    { count: 2, remark: '请放快递柜', steps: ['askRefund'] },
  );
  const { order_id: orderId, goods_info: goods, seller_shop_name: shop } = order;
  const seller = order.seller_shop_id;
  // Owned by the seller, because it goes with the refusal in the next call.
  const evidence = await control('evidence', { owner: seller });
  await control('orderStep', { order: orderId, step: 'refuseRefund', evidence });
  const offer = await makeOffer({ id: seller }, { shop: '红泥火锅' });
  await control('trade', { offer, person: me.id, title: '四人晚餐' });
  const expressNumber = order.receive_address.express_number;
  await control('parcel', { number: expressNumber, hours: 30 });
  // Shared by four entries; CheckRefuseReason and LogisticsInformation add their own fields to it.
  const line = {
    orderId,
    goodsTitle: goods.goods_title,
    goodsContext: goods.goods_context,
    imageTitle: goods.product_image,
    totalMoney: order.total_pay_amount,
  };
  const receipt = await control<{ id: string }>('receipt', {
    owner: me.id,
    shop_name: '青禾超市',
    pay_price: 1230,
    pictures: await control('evidence', { owner: me.id }),
    goods: [
      { code_id: '6900000000017', goods_name: '全麦吐司（无蔗糖）家庭分享装 400克' },
      { code_id: '6900000000024', goods_name: '鲜牛奶' },
    ],
  });
  const address = await control<ReceiveAddressInfo>('address', { owner: me.id });
  // offerCard and offerFlight are awaited while this object is built, so they run in turn, after
  // all the seeding above.
  return {
    AddOrUpdateAddress: { title: '修改收货地址', address, defaultAddressID: address.id },
    ApplicationForRefund: line,
    ApplyForAfterSale: line,
    CheckRefuseReason: {
      ...line,
      sellerShopName: shop,
      productPrice: 2950,
      productNum: 2,
      postage: 800,
    },
    ConfirmedOrder: await offerCard(me),
    Evaluate: { OrderId: orderId },
    FlightOrder: await offerFlight(me),
    InvoiceDetailV1: { data: receipt },
    LogisticsInformation: { ...line, expressNumber, unitPrice: 2950, count: 2 },
    OrderDetails: { orderId },
    RefundsDetails: {
      data: {
        ...{ day: 1, hour: 2, minute: 3, price: 6700, application_time: order.create_time },
        ...{ shop_name: shop, goods_title: '灯下书店', goods_content: '九折会员卡' },
        ...{ useful_time: '2099-12-31', after_sale_reason: '卖家缺货' },
      },
    },
    SubmitOrder: {
      orderId,
      sellerName: shop,
      productImageTitle: '奖品',
      productImageContext: '保温杯',
      productTitle: ['保温杯'],
    },
    VirtualMessage: { orderId: code.order_id },
  };
};
export default samples;
