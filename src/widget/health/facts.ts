import { IdentityOptions } from '@/core/IdentityOptions';
import { type CaseReportInfo, notKnown } from '@/service/ServiceCaseReport';

export const notGiven = '未填写';

const textOf = (texts: string[], code: number) => (code === notKnown ? notGiven : texts[code]);

export const sexOf = (report: CaseReportInfo) =>
  textOf(IdentityOptions.sexType, report.patient_sex);

/** The owner's screens and the rescuer's have their own words for the types. */
export const bloodOf = (report: CaseReportInfo, texts: string[]) =>
  textOf(texts, report.patient_blood_type);
