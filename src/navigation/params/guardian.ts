export interface GuardianRoutes {
  AddEmergencyContactFromProtect: ParamForAddEmergencyContact;
  Child: undefined;
  Elderly: undefined;
  GuardianEmergencyContactPage: undefined;
  GuardianFamilyPage: undefined;
  GuardianPage: undefined;
  HistoryRecordForGuardian: undefined;
  Pet: undefined;
  PlateNumberRecogResult: undefined;
  RecognitionResults: undefined;
  ToolBox: undefined;
  ToolBoxQRcode: undefined;
  UserAddCertificateInfoSucc: undefined;
  UserApplyAdmin: undefined;
  UserApplyAdminV2: UserApplyAdminParam;
  UserCertificateRecog: UserCertificateRecogParam;
  UserCertificateRecogResult: undefined;
  UserCertificateRecogResultCheck: UserCertificateRecogResultCheckParam;
  UserWaitingToCertificate: CertificationStatusParam;
}

export interface ParamForAddEmergencyContact {
  id: string;
  name: string;
  phone: string;
  relationType: number;
  address: string;
}

export interface UserApplyAdminParam {
  status: number;
  certificateInfo: object;
}

export interface CertificationStatusParam {
  status: number;
}

export interface UserCertificateRecogParam {
  recogType: number;
  /** Where the way back leads, as `NavigationGoBack`. */
  from: number | string;
}

export interface UserCertificateRecogResultCheckParam {
  cropImageBase64: string;
  cropImagePath: string;
  message: unknown;
  headerImageBase64: string;
  headerImagePath: string;
  recogType: number;
}
