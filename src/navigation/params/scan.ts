export interface ScanRoutes {
  BooksDetails: BooksDetailsParam;
  CarDetails: CarDetailsParam;
  DistinguishCardQRCode: undefined;
  ExchangeCards: undefined;
  ExchangeRequest: undefined;
  Explore: undefined;
  ExploreGoodsList: ExploreGoodsListParam;
  ExploreHandInput: ExploreHandInputParam;
  GoodsDetails: GoodsDetailsParam;
  LicensePlate: undefined;
  MedicineDetail: object;
  MedicineDetails: MedicineDetailsParam;
  MedicineIntroduction: MedicineDetailsParam;
  MeetPersonDetails: FriendSourceParam;
  PlateNumberRecog: ParamsForPlateNumberRecog | undefined;
  QRcode: ScanRequestParams | undefined;
  QRFeedBack: QRFeedBackParam;
  ScanAddGoods: undefined;
  ScanIt: undefined;
  ScanItGoodsDetail: undefined;
  ScannerForBooks: undefined;
  ScannerForGoods: ExploreGoodsListParam | undefined;
  ScannerForMedicine: undefined;
  WebDetails: undefined;
}

export interface FriendSourceParam {
  id?: string;
  /** `FriendSourceType` */
  sourceType?: number;
  /** The scanned code's id, from scan pages. */
  scanName?: string;
  carOwnerInfo?: unknown;
}

export interface ScanRequestParams {
  /** `ScanResultMode`. Left out: `NeedNet`. */
  tag?: number;
  /** `ScanSourceType` */
  scanSourceType?: number;
  callback?: (code: never) => void;
  /** Also shows the user's own code. */
  addFriend?: boolean;
  invoice?: boolean;
  home?: boolean;
  SeeMore?: string;
}

export interface ParamsForPlateNumberRecog {
  callback?: (plate: string) => void;
  /** `PlateRecogResultMode`. Left out: `NeedNet`. */
  tag?: number;
}

export interface ExploreHandInputParam {
  callback: (code: string) => void;
  openQRCode: () => void;
}

export interface ScannedDetails {
  /** `DataSourceType`. Left out: data contributed by users. */
  dataSourceType?: number;
  goodsDetail?: object;
  BooksDetail?: object;
  MedicineDetail?: object;
}

/** A scanned code, its kind, and what is already known of it. */
export interface ExploreGoodsListParam extends ScannedDetails {
  code?: string;
  /** `ScanCodeType` */
  scannerType?: number;
  carDetail?: object;
}

export interface GoodsDetailsParam {
  goodsDetails: object;
  dataSourceType: number;
}

export interface MedicineDetailsParam {
  medicineDetails: object;
}

export interface BooksDetailsParam {
  booksDetails: object;
}

export interface CarDetailsParam {
  carDetails: object;
  carBrandNumber: string;
}

export interface QRFeedBackParam {
  CardId: string;
}
