/*
 * Opens a store for the person under test, sells the same goods to one buyer in four order states,
 * and returns seller entries built from the results. Two of the orders are used in the entries and
 * the other two are only seeded. A listing and a bag card are made as well, for the entries that
 * add goods or cards.
 */
import { OrderState } from '@/core/orderStates';
import type { ResponseOrderDetailsData } from '@/service/ServiceOrderList';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  await control('store', { owner: me.id, name: '街角小店' });
  const buyer = await control('person', { nickname: '买家' });
  const goods = { name: '九折会员卡', shopName: '灯下书店', isPosted: true, isPostFree: false };
  const sell = (state: number) =>
    control<ResponseOrderDetailsData>('order', {
      ...{ buyer: buyer.id, seller: me.id, goods, state },
      remark: '请尽快发货',
    });
  // The four sales start together, yet Promise.all keeps the order of the array, so paid is the
  // OrderToBeSend one and disputed the OrderRefunding one. A new state put before them would shift
  // both names.
  const [paid, disputed] = await Promise.all([
    sell(OrderState.OrderToBeSend),
    sell(OrderState.OrderRefunding),
    sell(OrderState.OrderOk),
    sell(OrderState.OrderCanceled),
  ]);
  const storeId = await control<string>('listing', {
    ...{ seller: me.id, name: '帆布包', kind: 1, isPosted: true },
    origin: ['上海市', '上海市', '长宁区'],
    pictures: await control('evidence', { owner: me.id, count: 2 }),
  });
  // come_from_id holds the same 'autumn' that AddToCardStore passes as activeId, so change both
  // together.
  const bagCard = { owner: me.id, shop: '慢火咖啡', come_from_id: 'autumn' };
  const card = { id: await control<string>('card', bagCard), card_name: '慢火咖啡会员卡' };

  const orderId = paid.order_id;
  const owner = { nickName: '店主', storeImage: '', accountType: 0 };
  const lines = { goodsTitle: ['灯下书店'], goodsContext: ['九折会员卡'] };
  // The refund amounts agree: one item at 1000 plus 800 postage gives 1800, as totalMoney in
  // BuyerRefuseInfo and totalPrices in RefuseRefund.
  return {
    AddCommonGoods: { storeId, permission: 0 },
    AddSellCardFromCardBag: { listData: [{ ...card, card_use_shop: '慢火咖啡', card_type: 1 }] },
    AddToCardStore: { activeId: 'autumn' },
    BuyerRefuseInfo: {
      ...lines,
      orderId: disputed.order_id,
      imageTitle: disputed.goods_info.product_image,
      ...{ productPrice: 1000, productNum: 1, postage: 800, totalMoney: 1800 },
    },
    HandAdd: { orderId },
    MineStoreCouponSet: { title: '下午茶券', typeId: 1, price: 8.5, detail: '工作日可用' },
    MineStoreManager: owner,
    ModificationOrder: {
      ...lines,
      ...{ orderId, orderNumber: paid.order_number, totleAmount: 1000, postage: 800 },
      ...{ imageTitle: '灯下书店', imageContext: '九折会员卡', isNeedLogistics: true },
      ...{ phone: buyer.phone, address: paid.receive_address.receive_address },
    },
    NoLogisticsSend: { OrderId: orderId },
    RefuseRefund: { orderId, goodsName: '灯下书店', goodsContext: '九折会员卡', totalPrices: 1800 },
    SellerOrderDetail: { orderId },
    SellerStore: { sellerId: me.id },
    ShopIntroduction: { nickName: '店主' },
    StoreInformation: owner,
  };
};
export default samples;
