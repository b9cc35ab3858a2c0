import type { ExploreGoodsListParam } from './scan';

export interface CertificationRoutes {
  CaseBook: CaseReportParam;
  CaseReportList: ExploreGoodsListParam;
  CertifyingPage: ParamForCertfyingPage;
  ClaimDetailsPage: ClaimDetailsPageParam;
  ClaimListChosePage: ClaimListChoseParam;
  FamilyDetail: ExploreGoodsListParam;
  LicensePlateList: ExploreGoodsListParam;
  RightIntroduction: undefined;
  SelectCharacter: undefined;
  WebMoveCar: ExploreGoodsListParam;
}

export interface ClaimListChoseParam {
  alreadySelectedIDs: string[];
  /** `ScanCodeType` */
  listType: number;
  callBack: (ids: string[]) => void;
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
