/*
 * Declares what the claim and certification screens are opened with, as one part of `RouteParams`.
 * Most take an object, but `RightIntroduction` takes a bare number, and four routes share the scan
 * parameter `ExploreGoodsListParam`.
 */
import type { ResponseCarBrandDetailData } from '@/service/ServiceCarBrand';
import type { FamilyCaseReportInfo } from '@/service/ServiceCaseReport';
import type { ResponseGetClaimAddressDetailData } from '@/service/ServiceClaimAddress';
import type { ResponseClaimPetListDataV1 } from '@/service/ServiceClaimPet';
import type { ExploreGoodsListParam } from './scan';

export interface CertificationRoutes {
  CaseBook: CaseReportParam;
  CaseReportList: ExploreGoodsListParam;
  CertifyingPage: ParamForCertfyingPage;
  ClaimDetailsPage: ClaimDetailsPageParam;
  ClaimListChosePage: ClaimListChoseParam;
  FamilyDetail: ExploreGoodsListParam;
  LicensePlateList: ExploreGoodsListParam;
  /** The claim's `ScanCodeType`. */
  RightIntroduction: number;
  SelectCharacter: undefined;
  WebMoveCar: ExploreGoodsListParam;
}

export interface ClaimListChoseParam {
  alreadySelectedIDs: string[];
  /** `ScanCodeType` */
  listType: number;
  /**
   * Carries the chosen ids back, since a goto returns nothing to its caller.
   */
  callBack: (ids: string[]) => void;
}

/** The claim's kind and the one record that belongs to it. */
export interface ClaimDetailsPageParam {
  /**
   * The compiler does not tie this to the optional records below, so the caller has to fill the
   * one that matches.
   */
  claimType: number;
  addressInfo?: ResponseGetClaimAddressDetailData;
  carInfo?: ResponseCarBrandDetailData;
  petInfo?: ResponseClaimPetListDataV1;
  familyInfo?: FamilyCaseReportInfo;
}

export interface ParamForCertfyingPage {
  claimType: number;
  id: string;
  /** `CertifyState` */
  status: number;
  /** `ClaimAddressType`, of an address. */
  addressType?: number;
  /** The plate, of a car. */
  carBrand?: string;
}

export interface CaseReportParam {
  caseId: string;
}
