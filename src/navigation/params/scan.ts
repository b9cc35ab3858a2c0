import type { ScanResultMode } from '@/core/enumerations';
import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import type { ResponseCommonBooksDetailData } from '@/service/ServiceCommonBooks';
import type { ResponseCommonGoodsDetailData } from '@/service/ServiceCommonGoods';
import type {
  ResponseGetCommonMedicineData,
  ScanMedicineHistory,
} from '@/service/ServiceCommonMedicine';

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
  LicensePlate: LicensePlateParam;
  MedicineDetail: ScanMedicineHistory;
  MedicineDetails: MedicineDetailsParam;
  MedicineIntroduction: MedicineDetailsParam;
  MeetPersonDetails: FriendSourceParam;
  PlateNumberRecog: ParamsForPlateNumberRecog | undefined;
  QRcode: ScanRequestParams | undefined;
  QRFeedBack: QRFeedBackParam;
  ScanAddGoods: undefined;
  ScanIt: undefined;
  ScanItGoodsDetail: undefined;
  ScannerForBooks: BooksDetailParam;
  ScannerForGoods: ExploreGoodsListParam | undefined;
  ScannerForMedicine: MedicineDetailParam;
  WebDetails: WebDetailsParam;
}

export interface FriendSourceParam {
  /** The id by which the source knows the person: a meet id, a car's, a comment's. */
  id?: string;
  /** `FriendSourceType` */
  sourceType?: number;
  /** The code at which the two have met. */
  scanName?: string;
}

interface ScanModes {
  /** `ScanSourceType` */
  scanSourceType?: number;
  /** Goods, books and medicine open the page of those who met there. */
  home?: boolean;
  /** Goods, books and medicine go to the callback, once the user has confirmed them. */
  invoice?: boolean;
  /** The same for medicine, and no other code counts. */
  health?: boolean;
  /** Also shows the user's own code. */
  addFriend?: boolean;
}

export type ScanRequestParams = ScanModes &
  (
    | { tag: typeof ScanResultMode.DirectReturn; callback: (code: string) => void }
    | { tag?: typeof ScanResultMode.NeedNet; callback?: (found: ExploreGoodsListParam) => void }
  );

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
  goodsDetail?: ResponseCommonGoodsDetailData;
  BooksDetail?: ResponseCommonBooksDetailData;
  MedicineDetail?: ResponseGetCommonMedicineData;
}

/** A scanned code, its kind, and what is already known of it. */
export interface ExploreGoodsListParam extends ScannedDetails {
  code?: string;
  /** `ScanCodeType` */
  scannerType?: number;
  carDetail?: ScannerCarBrandRespData;
}

export interface GoodsDetailsParam {
  goodsDetails: ResponseCommonGoodsDetailData;
  dataSourceType: number;
}

export interface MedicineDetailsParam {
  medicineDetails: CommonMedicineInfo;
}

/** What the pages of a medicine read of it. */
export type CommonMedicineInfo = Pick<
  ResponseGetCommonMedicineData,
  | 'goods_name'
  | 'english_name'
  | 'company_name'
  | 'code_id'
  | 'address'
  | 'orientation_symptom'
  | 'element'
  | 'functions'
  | 'usage'
  | 'untoward_effect'
  | 'taboo'
  | 'time_validity'
  | 'notice'
  | 'storage'
  | 'price'
> & { id?: string };

export interface MedicineDetailParam {
  MedicineDetail: ResponseGetCommonMedicineData;
}

export interface BooksDetailsParam {
  booksDetails: Pick<ResponseCommonBooksDetailData, BookFacts | 'code'>;
}

type BookFacts =
  'book_abstract' | 'author' | 'author_abstract' | 'publisher' | 'publication_time' | 'price';

/** A book under the older names of its title and code. */
export interface CommonBooksInfo
  extends Pick<
    ResponseCommonBooksDetailData,
    | BookFacts
    | 'id'
    | 'edition'
    | 'packaging'
    | 'paper_capacitor'
    | 'page_num'
    | 'language'
    | 'country'
    | 'image'
  > {
  code_id: string;
  name: string;
  recommend_types: number;
}

export interface BooksDetailParam {
  BooksDetail: CommonBooksInfo;
}

export interface WebDetailsParam {
  webUrl?: string;
}

export interface LicensePlateParam {
  carBrandDetail: ScannerCarBrandRespData;
}

export interface CarDetailsParam {
  /** Absent when the plate could not be looked up. */
  carDetails?: ScannerCarBrandRespData;
  carBrandNumber: string;
}

export interface QRFeedBackParam {
  CardId: string;
}
