import type { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import type { InvoiceParam } from './tool';

export interface OrderRoutes {
  AddOrUpdateAddress: ModifyAddressParam;
  AddRemark: undefined;
  AfterSale: undefined;
  ApplicationForRefund: ApplyForAfterSaleParam | undefined;
  ApplyForAfterSale: ApplyForAfterSaleParam;
  CheckRefuseReason: ApplyForAfterSaleParam;
  Comment: undefined;
  ConfirmedOrder: ConfirmedOrderParam;
  Evaluate: OrderIdParam;
  FlightOrder: FlightInfoParam;
  InvoiceDetailV1: InvoiceParam;
  LogisticsInformation: LogisticsInformationParam;
  MyOrder: undefined;
  OrderDetails: OrderIdentityParam;
  RefundsDetails: undefined;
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
  imageTitle: object;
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
  totalMoney: number;
  /** `OrderType` */
  orderType: number;
  unitPrice: number;
  amount: number;
  sellerShopName: string;
  sellerShopImage: string;
  storeId: string;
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
