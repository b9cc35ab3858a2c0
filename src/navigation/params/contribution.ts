import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import type { StoreData } from '@/service/ServiceOrderMealCode';
import type { ShareBicycleData } from '@/service/ServiceShareBicycle';
import type { ResponseTrainCodeDetailData } from '@/service/ServiceTrainCode';
import type { ResponseWebsiteDetailData } from '@/service/ServiceWebsite';
import type { ScannedDetails } from './scan';

export interface ContributionRoutes {
  AddCarBrandInfo: AddCarBrandInfoParam;
  AddCommonGoodsInfo: CommonObjectParam;
  AddPicsScreen: ParamForAddPicScreen;
  AddWebsiteInfo: AddWebsiteInfoParam | undefined;
  FootPrint: undefined;
  FootPrintForIOS: undefined;
  InputCode: undefined;
  RelatedCarLicensePlate: RelatedCarLicensePlateParam;
}

/** A code whose data the user completes. */
export interface CommonObjectParam extends ScannedDetails {
  id: string;
  /** `ScanCodeType` */
  type: number;
  orderFoodDetail?: StoreData;
  bicycleDetail?: ShareBicycleData;
  trainDetail?: ResponseTrainCodeDetailData;
}

export interface ParamForAddPicScreen {
  /** `ScanCodeType` */
  commonType: number;
  /** The opener's own list: the page changes it in place. */
  paramImageData: ImageDataForAddPicScreen[];
  callBack: (pictures: ImageDataForAddPicScreen[]) => void;
}

export interface ImageDataForAddPicScreen {
  /** Empty until the server has the picture. */
  fileId: string;
  displayUri: string;
  /** `UploadState` */
  uploadState: number;
  /** Settles when the two above tell how the upload has ended. */
  upload?: Promise<void>;
}

export interface AddCarBrandInfoParam {
  /** The plate. */
  id: string;
  carBrandDetail?: Pick<ScannerCarBrandRespData, 'car_name' | 'car_color' | 'models'>;
}

export interface AddWebsiteInfoParam {
  websiteDetail?: ResponseWebsiteDetailData;
}

export interface RelatedCarLicensePlateParam {
  carBrand: string;
}
