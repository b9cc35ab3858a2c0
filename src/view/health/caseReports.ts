import { ScanCodeType } from '@/core/enumerations';
import { AppEvents, type EventName, EventNames, toast } from '@/core/events';
import { type BaseResponse, ResultCode } from '@/core/records';
import {
  type EmergencyContactData,
  ServiceCaseEmergencyContact,
} from '@/service/ServiceCaseEmergencyContact';
import { type CaseHistoryInfo, ServiceCaseHistory } from '@/service/ServiceCaseHistory';
import {
  type CaseReportInfo,
  notKnown,
  type RequestInsertCaseReport,
  ServiceCaseReport,
} from '@/service/ServiceCaseReport';
import { submitOnce } from '@/widget/form/submitOnce';
import { notGiven } from '@/widget/health/facts';
import { everyPage } from '@/widget/list/everyPage';

export const HealthEvents = {
  ReloadCaseReport: 'ReloadCaseReport',
  CaseReportDeleted: 'CaseReportDeleted',
  AddCaseHistorySuccess: 'AddCaseHistorySuccess',
  AddEmergencyContactSuccess: 'AddEmergencyContactSuccess',
} as const satisfies Record<string, EventName>;

declare module '@/core/events' {
  interface EventPayloads {
    ReloadCaseReport: [];
    CaseReportDeleted: [id: string];
    AddCaseHistorySuccess: [];
    AddEmergencyContactSuccess: [];
  }
}

/** By `patient_blood_type`. */
export const bloodState = ['A', 'B', 'AB', 'O', 'RH阳性', 'RH阴性', '保密'];

/** How many screens close when the form of blood type and allergies is saved. */
export const NavigationFromHealthMessageDetail = 1;
export const NavigationFromAddHealthPerMsg = 2;

export const orNone = (text: string | undefined) => text || '无';

/** A file without a blood type has never been filled in: an empty text there does not mean none. */
export const healthFact = (report: CaseReportInfo, text: string, none = '无') =>
  text || (report.patient_blood_type === notKnown ? notGiven : none);

/** Says in the screen's own words that a load has failed. An ended session says enough by itself. */
export async function telling<Reply extends BaseResponse>(failure: string, call: Promise<Reply>) {
  const reply = await call;
  if (!reply.success && reply.code !== ResultCode.Error_Code_Not_Login) toast(failure);
  return reply;
}

/** All files that the user keeps. */
export const keptFiles = () =>
  everyPage<CaseReportInfo>(({ length: skip_count }) =>
    new ServiceCaseReport().callGetCaseReportList({ skip_count }),
  );

export const visitsOf = (case_report_id: string) =>
  everyPage<CaseHistoryInfo>(({ length: skip_count }) =>
    new ServiceCaseHistory().callGetCaseHistoryList({ case_report_id, skip_count }),
  );

export const contactsOf = (case_report_id: string) =>
  everyPage<EmergencyContactData>(({ length: skip_count }) =>
    new ServiceCaseEmergencyContact().callGetEmergencyContactList({ case_report_id, skip_count }),
  );

/** Sends the whole file with these changes, as a new one when it has no id, and closes the form. */
export function saveCaseReport(
  report: CaseReportInfo,
  changes: Partial<RequestInsertCaseReport>,
  { back = 1, event }: { back?: number; event?: 'guardianPageRefresh' } = {},
) {
  const { id, create_time, user_id, ...fields } = { ...report, ...changes };
  const service = () => new ServiceCaseReport();
  return submitOnce(
    () =>
      id ? service().callSaveCaseReport({ id, ...fields }) : service().callInsertCaseReport(fields),
    {
      onSuccess() {
        // The opener holds this very record. Should its reload fail, its next save must not undo this one.
        Object.assign(report, changes);
        AppEvents.emit(HealthEvents.ReloadCaseReport);
        // Relatives stand among the claims.
        AppEvents.emit(EventNames.claimListRefresh, ScanCodeType.ScanCode_Type_Family);
      },
      failure: '请求失败！',
      event,
      back,
    },
  );
}
