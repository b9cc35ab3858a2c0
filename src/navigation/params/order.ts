import type { ProductImage } from '@/service/records/Order';
import type { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import type { ResponseGetInvoiceData } from '@/service/ServiceInvoice';
import type { ResponseAfterSaleData, ResponseRefundDetailsData } from '@/service/ServiceOrderList';

export interface OrderRoutes {
  AddOrUpdateAddress: ModifyAddressParam;
  AddRemark: undefined;
  AfterSale: undefined;
  ApplicationForRefund: ApplyForAfterSaleParam;
  ApplyForAfterSale: ApplyForAfterSaleParam;
  CheckRefuseReason: RefuseReasonParam;
  Comment: CommentParam | undefined;
  ConfirmedOrder: ConfirmedOrderParam;
  Evaluate: OrderIdParam;
  FlightOrder: FlightInfoParam;
  InvoiceDetailV1: InvoiceDetailParam;
  LogisticsInformation: LogisticsInformationParam;
  MyOrder: MyOrderParam | undefined;
  OrderDetails: OrderIdentityParam;
  RefundsDetails: RefundsDetailsParam;
  SubmitOrder: OrderProductParam | undefined;
  VirtualMessage: OrderIdentityParam;
}

export interface ModifyAddressParam {
  title: string;
  address: ReceiveAddressInfo;
  /** The editor's switch begins on when this is the address's id. */
  defaultAddressID: string;
  callBack?: (isSaved: boolean) => void;
}

export interface OrderIdentityParam {
  orderId: string;
}

/** The same order under the name that these two screens read. */
export interface OrderIdParam {
  OrderId: string;
}

export interface GoodsLine {
  goodsTitle: string[];
  goodsContext: string[];
  imageTitle: ProductImage;
  productImg: string;
}

export interface LogisticsInformationParam extends GoodsLine {
  expressNumber: string;
  unitPrice: number;
  count: number;
  orderId?: string;
}

export interface ApplyForAfterSaleParam extends GoodsLine {
  orderId: string;
  /** What is asked back: never more than was paid. */
  totalMoney: number;
  /** `OrderType` */
  orderType?: number;
  unitPrice?: number;
  amount?: number;
}

/** The same with what the page of the seller's refusal shows besides. */
export interface RefuseReasonParam extends ApplyForAfterSaleParam {
  sellerShopName: string;
  sellerShopImage: string;
  storeId: string;
  productPrice: number;
  productNum: number;
  postage: number;
}

export interface RefundsDetailsParam {
  data: ResponseRefundDetailsData & ResponseAfterSaleData;
}

export interface MyOrderParam {
  /** The tab shown first. */
  tab: 'AllOrder' | 'ToPay' | 'PendingDelivery' | 'ToBeReceive' | 'ToBeEvaluated';
}

export interface CommentParam {
  /** Told when the comment has been published. */
  callback: () => void;
}

export interface InvoiceDetailParam {
  /** A row of the list of receipts. */
  data: Pick<ResponseGetInvoiceData, 'id' | 'shop_name' | 'pay_price'>;
}

export interface OrderProductParam {
  orderId: string;
  storeId: string;
  sellerImageId: string;
  sellerName: string;
  productImageId: string;
  productImageTitle: string;
  productImageContext: string;
  productTitle: string[];
  productContext: string[];
}

export interface ConfirmedOrderParam {
  storeId: string;
  goodsName: string;
  goodsContext: string;
  image: string;
  price: number;
  maxGoodsCount: number;
  isNeedLogistics: boolean;
  timeBucket: string;
}

export interface FlightInfoParam {
  AirlineCompany: string;
  StartTime: string;
  /** The numbers of all legs, joined by "  转  ". */
  FlightNumber: string;
  /** In cents. */
  ReferencePrice: number;
  Image: string;
  FlightNumberArray: string[];
  cardbagId: string;
}
