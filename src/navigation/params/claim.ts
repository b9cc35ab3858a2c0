/*
 * Ties each claim screen's name to the parameters it must be opened with; undefined marks a screen
 * that takes none. The records handed over keep their service types, so callers and screens are
 * checked against the same shapes.
 */
import type { ClaimAddressItem, ClaimRow } from '@/service/records/claimRows';
import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';

export interface ClaimRoutes {
  Apply: undefined;
  ApplyList: undefined;
  Claim: undefined;
  ClaimAllList: ClaimAllListParam | undefined;
  ClaimInfoAddressLabel: ClaimLabelParam;
  ClaimInfoCarCode: CarCodeParam;
  ClaimInfoCarCodeLabel: ClaimLabelParam;
  ClaimInfoCompanyLabel: ClaimLabelParam<ClaimAddressItem>;
  ClaimInfoFamily: undefined;
  ClaimInfoFamilyLabel: undefined;
  ClaimInfoHome: undefined;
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

/**
 * Row falls back to ClaimRow; ClaimInfoCompanyLabel names ClaimAddressItem instead, so its data
 * has that type.
 */
export interface ClaimLabelParam<Row = ClaimRow> {
  data: Row;
}

/**
 * The route itself needs a parameter object, so an opener without car data passes an empty one.
 */
export interface CarCodeParam {
  carInfo?: ScannerCarBrandRespData;
}
