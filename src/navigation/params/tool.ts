/*
 * Types what the tool screens are opened with, such as receipts, parking and car codes; most of
 * them take nothing. The shapes that do carry data borrow their fields from the service responses,
 * so a renamed response field shows up here when compiling.
 */
import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import type { ResponseInvoiceDetailData } from '@/service/ServiceInvoice';

export interface ToolRoutes {
  AddInVoice: InvoiceParam;
  BlacklistCheck: undefined;
  CarCodeInteraction: CarCodeInteractionParam;
  CarCodeSetting: undefined;
  ClaimFailure: undefined;
  ClaimSuccess: undefined;
  Colltion: undefined;
  ComplaintCheck: undefined;
  ComplaintFir: undefined;
  ComplaintSec: undefined;
  CrystalBall: undefined;
  CrystalBallMessageBoard: undefined;
  DetailedInformation: undefined;
  DetailsRefunds: undefined;
  DoorNumber: undefined;
  ExchangeCard: undefined;
  Footprint: undefined;
  FootPrintTab: undefined;
  Integral: undefined;
  InVoice: undefined;
  InvoiceDetail: { data: { id: string } };
  InVoiceV1: undefined;
  Lottery: { id?: number } | undefined;
  MerchantClaim: undefined;
  OrderService: undefined;
  OrderTab: undefined;
  ParkingSpecification: ParkingSpecificationParam | undefined;
  Refund: undefined;
  SharingToFriends: undefined;
  TrafficCodeRecognition: undefined;
  VirtualTicket: undefined;
  WechatCode: undefined;
}

/** A receipt; null adds one. */
export interface InvoiceParam {
  /**
   * The three picked fields stay required although `Partial<Bill>` lists them again, because an
   * intersection keeps the stricter side. The other fields may be missing, and null has to be
   * ruled out before any is read.
   */
  data: (Pick<Bill, 'id' | 'shop_name' | 'pay_price'> & Partial<Bill>) | null;
}

type Bill = ResponseInvoiceDetailData;

export interface CarCodeInteractionParam {
  carBrandDetail: Pick<ScannerCarBrandRespData, 'car_brand' | 'place' | 'car_name' | 'models'>;
}

export interface ParkingSpecificationParam {
  /** What was scanned. */
  websiteDetail: { description: string };
}
