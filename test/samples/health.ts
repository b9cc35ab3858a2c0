/*
 * Creates one health file and returns entries that use the whole report, its id, or the visit and
 * contact it was made from.
 */
import type { CaseReportInfo } from '@/service/ServiceCaseReport';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  // Used twice, as a stored visit and as the AddCaseHistory data, so both hold the same text.
  const visit = {
    clinic_time: '2025-04-08 00:00:00',
    clinic_hospital: '桂花路社区医院',
    clinic_description: '连续打喷嚏一周',
  };
  // AddEmergencyContact spreads this and adds relation_type 0, a field the stored contact is made
  // without.
  const contact = { name: '林妈妈', phone: '13800001234', address: '杭州市西湖区青竹巷7号' };
  const report = await control<CaseReportInfo>('healthFile', {
    owner: me.id,
    patient_birthday: '1996-04-12',
    patient_blood_type: 3,
    patient_relation_type: 5,
    medicine_allergy_history: '青霉素',
    food_allergy_history: '花粉,海鲜',
    special_medicine_record: '过敏性鼻炎',
    visits: [visit],
    contacts: [contact],
  });
  await control('familyMember', { owner: me.id });
  const { id } = report;
  return {
    AddCaseHistory: { data: visit, id },
    AddEmergencyContact: { data: { ...contact, relation_type: 0 }, id },
    AddHealthMsg: { data: report, from: 1 },
    AddHealthPerMsgV2: report,
    AddHealthRecentMsg: report,
    AddHealthSpecialMsg: report,
    HealthMessageDetail: { id },
  };
};
export default samples;
