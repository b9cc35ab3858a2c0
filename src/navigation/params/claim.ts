import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';

export interface ClaimRoutes {
  Apply: undefined;
  ApplyList: undefined;
  Claim: undefined;
  ClaimAllList: ClaimAllListParam | undefined;
  ClaimInfoAddressLabel: ClaimLabelParam;
  ClaimInfoCarCode: CarCodeParam | LinkToParam;
  ClaimInfoCarCodeLabel: ClaimLabelParam;
  ClaimInfoCompanyLabel: undefined;
  ClaimInfoFamily: undefined;
  ClaimInfoFamilyLabel: undefined;
  ClaimInfoHome: LinkToParam | undefined;
  ClaimInfoPet: undefined;
  ClaimInfoPetLabel: ClaimLabelParam;
  ClaimTab: undefined;
  CustomScene: undefined;
  GetQRCode: GetQRCodeParam;
}

export interface GetQRCodeParam {
  claimId: string;
  urlStr: string;
}

/** A claimed home or family member as a delivery address. A family member has no region. */
export interface ReceiveAddress {
  receiveName: string;
  phone: string;
  receiveProvince: string;
  receiveCity: string;
  receiveCounty: string;
  detailAddress: string;
}

export interface ClaimAllListParam {
  callBack: (claim: ReceiveAddress) => void;
}

export interface ClaimLabelParam {
  data: object;
  linkTo?: string;
}

export interface LinkToParam {
  linkTo: string;
}

export interface CarCodeParam {
  carInfo?: ScannerCarBrandRespData;
}
