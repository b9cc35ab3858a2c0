import { ScanCodeType } from '@/core/enumerations';
import { AppEvents, type EventName, EventNames, toastLow } from '@/core/events';
import { type BaseResponse, mayHaveActed, ResultCode } from '@/core/records';
import { waits } from '@/core/waits';
import {
  type CaseReportInfo,
  notKnown,
  type RequestInsertCaseReport,
  ServiceCaseReport,
} from '@/service/ServiceCaseReport';
import { submitOnce } from '@/widget/form/submitOnce';
import { notGiven } from '@/widget/health/facts';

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

const none = '无';

export const orNone = (text: string | undefined) => text || none;

/** A file without a blood type has never been filled in: an empty text there does not mean none. */
export const healthFact = (report: CaseReportInfo, text: string, otherwise = none) =>
  text || (report.patient_blood_type === notKnown ? notGiven : otherwise);

/** Says in the screen's own words that a load has failed. An ended session says enough by itself. */
export async function telling<Reply extends BaseResponse>(failure: string, call: Promise<Reply>) {
  const reply = await call;
  if (!reply.success && reply.code !== ResultCode.Error_Code_Not_Login) toastLow(failure);
  return reply;
}

/**
 * What a form that began with `before` has changed, or has `sent` once, even if it is as before again.
 * It shows an empty text as none, which then fills the gap but replaces nothing that has been told
 * meanwhile.
 */
function whatHasChanged(before: object, form: object, now: object, sent: object = {}) {
  const start = new Map(Object.entries(before));
  const current = new Map(Object.entries(now));
  const isChanged = ([name, value]: [string, unknown]) =>
    name in sent ||
    (value === none && !start.get(name) ? !current.get(name) : `${value}` !== `${start.get(name)}`);
  return Object.fromEntries(Object.entries(form).filter(isChanged));
}

/** What each form has sent without an answer, by its screen: the file may hold it by now. */
const unanswered = new Map<string | undefined, object>();

/** The latest save of each file. The next begins once it has ended, with what it has left. */
const saves = new Map<string, Promise<unknown>>();

/**
 * Sends what a form holds, as a new file when it has no id, and closes the form. The server replaces
 * the whole file, and the form's record may be older than what another form has saved.
 */
export function saveCaseReport(
  report: CaseReportInfo,
  changes: Partial<RequestInsertCaseReport>,
  { back = 1, event }: { back?: number; event?: 'guardianPageRefresh' } = {},
) {
  const service = new ServiceCaseReport();
  const form = waits.screenInFront();
  const insert = () => {
    const { id, create_time, user_id, ...fields } = { ...report, ...changes };
    return service.callInsertCaseReport(fields);
  };
  const saveOver = async () => {
    const current = await service.callGetCaseReport({ id: report.id });
    if (!current.success) return current;
    const changed = whatHasChanged(report, changes, current.data, unanswered.get(form));
    const { create_time, user_id, ...fields } = { ...current.data, ...changed };
    const reply = await service.callSaveCaseReport(fields);
    if (mayHaveActed(reply)) unanswered.set(form, changed);
    return reply;
  };
  const save = () => {
    const saving = (saves.get(report.id) ?? Promise.resolve()).then(saveOver);
    saves.set(report.id, saving);
    return saving;
  };
  return submitOnce<BaseResponse>(report.id ? save : insert, {
    onSuccess() {
      AppEvents.emit(HealthEvents.ReloadCaseReport);
      // Relatives stand among the claims.
      AppEvents.emit(EventNames.claimListRefresh, ScanCodeType.ScanCode_Type_Family);
    },
    failure: '请求失败！',
    event,
    back,
  });
}
