import type { GoodsLine, LogisticsInformationParam } from '@/navigation/params/order';
import { ImageUrl } from '@/service/ImageUrl';
import type { GoodsInfo, ReceiveInfo } from '@/service/records/Order';
import type { OrderGoodsItemProps } from './OrderGoodsItem';

/** Empty without a picture, so that the tile with the name shows and not the default picture. */
export const goodsPicture = (id?: string) => (id ? ImageUrl.getStoreImage(id) : '');

/** An order's goods as they travel to another screen. */
export const goodsLineOf = (goods: GoodsInfo): GoodsLine => ({
  goodsTitle: goods.goods_title,
  goodsContext: goods.goods_context,
  imageTitle: goods.product_image,
  productImg: goods.product_image.image_id,
});

/** `<OrderGoodsItem {...goodsProps(goodsLineOf(order.goods_info))} />` */
export const goodsProps = (line: Partial<GoodsLine>): OrderGoodsItemProps => ({
  imageUrl: goodsPicture(line.productImg),
  imageTitle: line.imageTitle?.title,
  imageContext: line.imageTitle?.context,
  goodsTitle: line.goodsTitle,
  goodsContext: line.goodsContext,
});

interface Purchase {
  goods_info: GoodsInfo;
  product_num: number;
  postage: number;
  total_pay_amount: number;
}

/** What a refund is about, for both sides. A ticket or a new price makes the sum more than was paid. */
export const refundAmountOf = (order: Purchase) =>
  Math.min(
    order.goods_info.product_price * order.product_num + order.postage,
    order.total_pay_amount,
  );

interface Parcel {
  goods_info: GoodsInfo;
  product_num: number;
  receive_address: ReceiveInfo;
  /** Only rows have it; details keep it in the address. */
  express_number?: string;
}

/** From a row or the details of either side. */
export const logisticsParamOf = (order: Parcel): LogisticsInformationParam => ({
  ...goodsLineOf(order.goods_info),
  expressNumber: order.express_number || order.receive_address.express_number,
  unitPrice: order.goods_info.product_price,
  count: order.product_num,
});
