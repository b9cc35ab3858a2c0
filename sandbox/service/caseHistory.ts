/*
 * Keeps the visits in a user's health files, and their pictures. Calls that name a visit search
 * the caller's files with find, and both adding and saving pass through checked before anything is
 * stored. The list is fetched with healthFiles.read, while adding and clearing demand
 * healthFiles.own.
 */
import { type InsertCaseHistoryRequest, ServiceCaseHistory } from '@/service/ServiceCaseHistory';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { healthFiles } from '../world/healthFiles';
import type { Person } from '../world/people';
import { checkOwnPictures, keepPrivately } from '../world/uploads';

function find(user: Person, id: string) {
  for (const file of healthFiles.of(user.id)) {
    const visit = file.visits.find((one) => one.id === id);
    if (visit) return { file, visit };
  }
  throw new Refusal('病历不存在');
}

function checked(user: Person, request: InsertCaseHistoryRequest) {
  // Taken out so that Object.assign in SaveCaseHistory cannot overwrite a stored visit's creation
  // time or put a file's id into it.
  const { create_time, case_report_id, ...visit } = request;
  if (!visit.clinic_time || !visit.clinic_hospital.trim()) throw new Refusal('请填写必要信息');
  checkOwnPictures(user, visit.clinic_pictures);
  return visit;
}

export default serve(ServiceCaseHistory, {
  AddCaseHistoryImage({ user, request: { case_history_id: id }, files }) {
    // The id may be that of a file, as when the visit has not been saved yet, or that of a visit.
    // find is called just for its refusal when it is neither.
    if (!healthFiles.of(user.id).some((file) => file.id === id)) find(user, id);
    return keepPrivately(files);
  },

  GetCaseHistoryImage: ({ user, request }) =>
    healthFiles.picture(user, request.file_id, ({ visits }) =>
      visits.flatMap(({ clinic_pictures }) => clinic_pictures),
    ),

  InsertCaseHistory: ({ user, request }) =>
    void healthFiles.own(user, request.case_report_id).addVisit(checked(user, request)),

  SaveCaseHistory({ user, request: { id_, ...request } }) {
    const { file, visit } = find(user, id_);
    if (file.id !== request.case_report_id) throw new Refusal('病历不属于该健康档案');
    // checked throws before Object.assign starts, so a refused request leaves the visit as it was.
    Object.assign(visit, checked(user, request));
  },

  GetCaseHistoryById: ({ user, request }) => find(user, request.id).visit,

  // All at once, the latest first: most screens never ask for a second page.
  GetCaseHistoryList: ({ user, request }) =>
    [...healthFiles.read(user, request.case_report_id).visits]
      .sort((one, other) => other.clinic_time.localeCompare(one.clinic_time))
      .slice(request.skip_count),

  DeleteCaseHistory({ user, request }) {
    const { file, visit } = find(user, request.id);
    file.visits = file.visits.filter((one) => one !== visit);
  },

  DeleteCaseHistoryList({ user, request }) {
    healthFiles.own(user, request.case_report_id).visits = [];
  },
});
