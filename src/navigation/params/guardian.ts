/*
 * Maps the guardian, emergency contact and certification screens to what they are opened with.
 * Document recognition has three shapes: a start request, a result to show and a result to check,
 * the last two built on types from the core documents module.
 */
import type { DocumentRead, ShownIdentity } from '@/core/documents';
import type { CertifiedInfo } from '@/service/ServiceUserCertifiedInfo';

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
  UserApplyAdmin: UserApplyAdminParam;
  UserApplyAdminV2: UserApplyAdminParam;
  UserCertificateRecog: UserCertificateRecogParam;
  UserCertificateRecogResult: ShownIdentity;
  UserCertificateRecogResultCheck: UserCertificateRecogResultCheckParam;
  UserWaitingToCertificate: CertificationStatusParam;
}

/**
 * Every field is required, so a new contact also needs a value for each, not only the empty id.
 */
export interface ParamForAddEmergencyContact {
  /** Empty for a new contact. */
  id: string;
  name: string;
  phone: string;
  relationType: number;
  address: string;
}

export interface UserApplyAdminParam {
  /** 0 applies for the first time, 1 corrects what was handed in. */
  status: number;
  certificateInfo: CertifiedInfo;
}

interface CertificationStatusParam {
  status: number;
}

export interface UserCertificateRecogParam {
  recogType: number;
  /** `RecogFrom` */
  from: number;
}

/**
 * The reading's own fields lie beside recogType at the top level, not nested under a key.
 */
export interface UserCertificateRecogResultCheckParam extends DocumentRead {
  recogType: number;
}
