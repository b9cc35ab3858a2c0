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

export interface ClaimAllListParam {
  callBack: (claim: never) => void;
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
