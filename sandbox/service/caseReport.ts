/*
 * Serves health files in two shapes: the full report, and the shorter record of a family member.
 * Writing calls check the input and go through healthFiles, which is told whose file is meant.
 * Reading is wider: someone other than the owner gets a cut-down report, and whoever scans a band
 * gets the member's record with a few contacts.
 */
import { ScanCodeType } from '@/core/enumerations';
import {
  type RequestInsertCaseReport,
  type RequestInsertFamilyCaseReport,
  ServiceCaseReport,
} from '@/service/ServiceCaseReport';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { certifications } from '../world/certifications';
import { isPrinted } from '../world/codeKinds';
import { healthFiles } from '../world/healthFiles';
import { pageFrom } from '../world/paging';
import type { Person } from '../world/people';
import { checkOwnPictures, keepPrivately } from '../world/uploads';

const pageLength = 20;

/** All that a rescuer's page shows of a file. */
const forRescuers = [
  'id',
  'patient_name',
  'patient_sex',
  'patient_birthday',
  'patient_blood_type',
  'medicine_allergy_history',
  'food_allergy_history',
  'special_medicine_record',
  'medicine_recent',
  'health_product_recent',
] as const;

/**
 * Hands back the report it was given, so callers can check and pass it on in one expression. The
 * name is the one field that must be filled.
 */
function checked(user: Person, report: RequestInsertCaseReport) {
  if (!report.patient_name.trim()) throw new Refusal('请填写姓名');
  checkOwnPictures(
    user,
    report.id_card_front_picture_id,
    report.id_card_back_picture_id,
    report.id_card_with_hand_picture_id,
  );
  return report;
}

function checkedMember(user: Person, member: RequestInsertFamilyCaseReport) {
  if (!member.name.trim()) throw new Refusal('请填写姓名');
  checkOwnPictures(user, member.head_image_id);
  return member;
}

export default serve(ServiceCaseReport, {
  InsertCaseReport: ({ user, request }) => void healthFiles.add(user, checked(user, request)),

  SaveCaseReport: ({ user, request: { id, ...report } }) =>
    healthFiles.own(user, id).save(checked(user, report)),

  GetCaseReport({ user, request }) {
    const { ownerId, report } = healthFiles.read(user, request.id);
    if (ownerId === user.id) return report;
    // Built from the list of names, so a field newly added to the report stays hidden from other
    // readers until it is named in forRescuers.
    return Object.fromEntries(forRescuers.map((name) => [name, report[name]]));
  },

  // Family members are listed too: only so can their contacts and visits be filled in.
  GetCaseReportList: ({ user, request }) =>
    pageFrom(healthFiles.of(user.id), request.skip_count, pageLength).map(({ report }) => report),

  DeleteCaseReport: ({ user, request }) => healthFiles.remove(user, request.id),

  // Replies with a list, which is empty when the user has no file of their own.
  GetMineCaseReport: ({ user }) =>
    healthFiles.of(user.id).flatMap((file) => (file.isOwnersOwn ? [file.report] : [])),

  CreateCaseReportImage({ user, request: { case_report_id }, files }) {
    // Pictures may be uploaded before their file exists, so the id can be empty; one that is given
    // must be the caller's.
    if (case_report_id) healthFiles.own(user, case_report_id);
    return keepPrivately(files);
  },

  ReadCaseReportImage: ({ user, request }) =>
    healthFiles.picture(user, request.file_id, ({ asMember }) => asMember.head_image_id),

  InsertFamilyCaseReport: ({ user, request }) =>
    void healthFiles.addMember(user, checkedMember(user, request)),

  SaveFamilyCaseReport: ({ user, request: { id, ...member } }) =>
    healthFiles.own(user, id).saveMember(checkedMember(user, member)),

  GetFamilyCaseReportByScanner({ user, request }) {
    // Found by the band's label and not by owner, so the caller may be a stranger; what follows
    // limits what they see.
    const file = healthFiles.behindBand(request.label_id);
    // The order counts: the empty head_image_id has to come after asMember to replace its pictures
    // for a caller to whom the file is not open.
    return {
      ...file.asMember,
      ...(file.isOpenTo(user) ? {} : { head_image_id: [] }),
      certified_status: certifications.of(user, 'role').status,
      // Whom to call, and no more.
      emergency_contacts: file.contacts
        .slice(0, 2)
        .map(({ name, phone, relation_type }) => ({ name, phone, relation_type })),
    };
  },

  GetFamilyCaseReportList: ({ user, request }) =>
    pageFrom(healthFiles.familyOf(user.id), request.skip_count, pageLength).map(
      ({ asMember }) => asMember,
    ),

  BindCaseReportWithLabel({ user, request: { case_report_id, label_id, label_title } }) {
    const file = healthFiles.own(user, case_report_id);
    // Ownership is settled first, then the kind of code: a label printed for another purpose is
    // refused before bindBand can tie it to the file.
    if (!isPrinted(ScanCodeType.CommonType_LQFamily, label_id)) throw new Refusal('这不是手环码');
    healthFiles.bindBand(file, label_id, label_title);
  },
});
