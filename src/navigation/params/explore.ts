// Scanning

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

interface ScannedDetails {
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

/** A code whose data the user completes. */
export interface CommonObjectParam extends ScannedDetails {
  id: string;
  /** `ScanCodeType` */
  type: number;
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

export interface ParamForWebLogin {
  requestUrl: string;
}

export interface ParamForAddPicScreen {
  /** `ScanCodeType` */
  commonType: number;
  paramImageData: object[];
  callBack: (pictures: never[]) => void;
}

export interface RelatedCarLicensePlateParam {
  carBrand: string;
}

// Claims

export interface GetQRCodeParam {
  claimId: string;
  urlStr: string;
}

export interface ClaimAllListParam {
  callBack: (claim: never) => void;
}

export interface ClaimListChoseParam {
  alreadySelectedIDs: string[];
  /** `ScanCodeType` */
  listType: number;
  callBack: (ids: string[]) => void;
}

export interface ClaimLabelParam {
  data: object;
  linkTo?: string;
}

export interface LinkToParam {
  linkTo: string;
}

export interface CarCodeParam {
  carInfo: object;
}

/** The claim's kind and the one record that belongs to it. */
export interface ClaimDetailsPageParam {
  claimType: number;
  addressInfo?: object;
  carInfo?: object;
  petInfo?: object;
  familyInfo?: object;
}

export interface ParamForCertfyingPage {
  claimType: number;
  id: string;
  status: number;
  addressType: number;
}

export interface CaseReportParam {
  caseId: string;
}

// Around a scanned object

export interface QuestionParam {
  questionId: string;
  /** `QuestionType` */
  requestType: number;
}

export interface CommentDetailsParam {
  objectId: string;
  /** `ScanCodeType` */
  objectType: number;
  /** `QuestionType` */
  questionType: number;
}

export interface ActivityPageParam {
  objectId: string;
  /** `ScanCodeType` */
  objectType: number;
}

export interface ActivityDetailsParam {
  activityDetails: object;
}

export interface ImpressionParam {
  carInfo: object;
}

export interface CarOwnerPageParam {
  carId: string;
}

export interface AdvertisementParam {
  code: string;
  /** `ScanCodeType` */
  type: number;
}

export interface MessageForAdvertisementParam {
  messageData: unknown;
}

export interface ReportParam {
  commentId: string;
  reportContent: string;
  reportType: number;
}

// Receipts

/** A receipt; null adds one. */
export interface InvoiceParam {
  data: object | null;
}
