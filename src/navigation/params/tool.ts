export interface ToolRoutes {
  AddInVoice: InvoiceParam;
  BlacklistCheck: undefined;
  CarCodeInteraction: undefined;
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
  InvoiceDetail: undefined;
  InVoiceV1: undefined;
  Lottery: { id?: number } | undefined;
  MerchantClaim: undefined;
  OrderService: undefined;
  OrderTab: undefined;
  ParkingSpecification: undefined;
  Refund: undefined;
  SharingToFriends: undefined;
  TrafficCodeRecognition: undefined;
  VirtualTicket: undefined;
  WechatCode: undefined;
}

/** A receipt; null adds one. */
export interface InvoiceParam {
  data: object | null;
}
