import type { EmergencyContactData } from '@/service/ServiceCaseEmergencyContact';
import type { CaseHistoryInfo } from '@/service/ServiceCaseHistory';
import type { CaseReportInfo } from '@/service/ServiceCaseReport';
import type { IdParam } from './common';

export interface HealthRoutes {
  AddCaseHistory: HealthEntryParam<CaseHistoryInfo>;
  AddEmergencyContact: HealthEntryParam<EmergencyContactData>;
  AddHealthMsg: AddHealthMsgParam;
  AddHealthPerMsgV2: CaseReportInfo | null | undefined;
  AddHealthRecentMsg: CaseReportInfo;
  AddHealthSpecialMsg: CaseReportInfo;
  HealthManage: undefined;
  HealthMessageDetail: IdParam;
  PersonalHealth: undefined;
}

export interface AddHealthMsgParam {
  /** Without an id it is a new file. */
  data: CaseReportInfo;
  /** How many screens close once it is saved. */
  from: number;
  /** Told of every change, so that one step back loses nothing. */
  keep?: (changes: Partial<CaseReportInfo>) => void;
}

export interface HealthEntryParam<Entry> {
  /** The visit or contact to edit; null adds one. */
  data: Entry | null;
  /** Of the health file. */
  id: string;
}
