import type { StoreData } from '@/service/ServiceOrderMealCode';
import type { ScannedDetails } from './scan';

export interface ContributionRoutes {
  AddCarBrandInfo: undefined;
  AddCommonGoodsInfo: CommonObjectParam;
  AddPicsScreen: ParamForAddPicScreen;
  AddWebsiteInfo: undefined;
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
