import type { IdParam } from './common';

export interface HealthRoutes {
  AddCaseHistory: AddCaseHistoryParam;
  AddEmergencyContact: AddEmergencyContactParam;
  AddHealthMsg: AddHealthMsgParam;
  AddHealthPerMsgV2: CaseReport | undefined;
  AddHealthRecentMsg: CaseReport;
  AddHealthSpecialMsg: CaseReport;
  HealthManage: undefined;
  HealthMessageDetail: IdParam;
  PersonalHealth: undefined;
}

/** A case report, as the backend gave it. */
export type CaseReport = object;

export interface AddHealthMsgParam {
  data: unknown;
  from: unknown;
}

export interface AddCaseHistoryParam {
  /** The case history to edit; null adds one. */
  data: object | null;
  /** The case report's id, under either name. */
  id?: string;
  caseReportId?: string;
}

export interface AddEmergencyContactParam {
  data: object | null;
  id: string;
}
