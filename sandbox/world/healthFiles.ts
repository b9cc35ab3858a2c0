import { randomUUID } from 'node:crypto';
import { getFormatDateStr } from '@/core/dateFormat';
import { RelationType } from '@/core/enumerations';
import { EmergencyContactData } from '@/service/ServiceCaseEmergencyContact';
import { CaseHistoryInfo } from '@/service/ServiceCaseHistory';
import {
  CaseReportInfo,
  type FamilyCaseReportInfo,
  labelNotBound,
  notKnown,
  RequestInsertFamilyCaseReport,
} from '@/service/ServiceCaseReport';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { certifications } from './certifications';
import { files } from './files';
import { type Person, people } from './people';

const now = () => getFormatDateStr(Date.now());

class HealthFile {
  readonly id = randomUUID();
  readonly report = new CaseReportInfo();
  /** What a claimed family member has besides. */
  family?: Pick<FamilyCaseReportInfo, 'head_image_id' | 'emergency_medicine'>;
  visits: CaseHistoryInfo[] = [];
  contacts: EmergencyContactData[] = [];
  /** The titles of the bands that lead here, by label id. */
  readonly bands = new Map<string, string>();

  constructor(readonly ownerId: string) {
    Object.assign(this.report, { id: this.id, user_id: ownerId, create_time: now() });
  }

  get isOwnersOwn(): boolean {
    return this.report.patient_relation_type === RelationType.RelationType_Self;
  }

  get asMember(): FamilyCaseReportInfo {
    const { id, patient_name: name, patient_address: address, phone_number } = this.report;
    const { head_image_id = [], emergency_medicine = '' } = this.family ?? {};
    return { id, name, address, phone_number, head_image_id, emergency_medicine };
  }

  /** A band opens the file to certified police and medical staff. */
  isOpenTo(person: Person): boolean {
    return person.id === this.ownerId || (this.bands.size > 0 && certifications.isRescuer(person));
  }

  save(fields: Partial<CaseReportInfo>): void {
    const isTaken = healthFiles.of(this.ownerId).some((one) => one !== this && one.isOwnersOwn);
    if (isTaken && fields.patient_relation_type === RelationType.RelationType_Self) {
      throw new Refusal('您已有自己的健康档案');
    }
    Object.assign(this.report, fields);
  }

  saveMember({ name, address, phone_number, ...family }: RequestInsertFamilyCaseReport): void {
    this.save({ patient_name: name, patient_address: address, phone_number });
    this.family = family;
  }

  addVisit(fields: Partial<CaseHistoryInfo>): CaseHistoryInfo {
    const given = { id: randomUUID(), create_time: now(), case_report_id: this.id };
    const visit = Object.assign(new CaseHistoryInfo(), fields, given);
    this.visits.push(visit);
    return visit;
  }

  addContact(fields: Partial<EmergencyContactData>): EmergencyContactData {
    const given = { id_: randomUUID(), created_time: now(), case_report_id: this.id };
    const contact = Object.assign(new EmergencyContactData(), fields, given);
    this.contacts.push(contact);
    return contact;
  }
}

const all = new Map<string, HealthFile>();
const search = (isMeant: (file: HealthFile) => boolean) => [...all.values()].filter(isMeant);

/** Health files with their visits and contacts. Claimed family members are among them. */
export const healthFiles = {
  /** The oldest first. */
  of: (ownerId: string) => search((file) => file.ownerId === ownerId),
  /** Claimed members, and relatives for whom a file has been made. */
  familyOf: (ownerId: string) =>
    healthFiles
      .of(ownerId)
      .filter(
        ({ family, report }) =>
          family || report.patient_relation_type === RelationType.RelationType_Family,
      ),

  add(owner: Person, fields: Partial<CaseReportInfo>): HealthFile {
    const file = new HealthFile(owner.id);
    file.save(fields);
    all.set(file.id, file);
    return file;
  },

  addMember(owner: Person, member: Partial<RequestInsertFamilyCaseReport>): HealthFile {
    const file = healthFiles.add(owner, {
      patient_sex: notKnown,
      patient_blood_type: notKnown,
    });
    file.saveMember({ ...new RequestInsertFamilyCaseReport(), ...member });
    return file;
  },

  /** To change it. Another person's file is refused as one that does not exist. */
  own(person: Person, id: string): HealthFile {
    const file = all.get(id);
    if (file?.ownerId !== person.id) throw new Refusal('健康档案不存在');
    return file;
  },

  /** To read it. */
  read(person: Person, id: string): HealthFile {
    const file = all.get(id);
    if (!file?.isOpenTo(person)) throw new Refusal('健康档案不存在');
    return file;
  },

  /** Its visits, contacts and bands go with it. */
  remove: (person: Person, id: string) => void all.delete(healthFiles.own(person, id).id),

  bindBand(file: HealthFile, labelId: string, title: string): void {
    if (search((other) => other !== file && other.bands.has(labelId)).length > 0) {
      throw new Refusal('该二维码已被绑定');
    }
    file.bands.set(labelId, title);
  },

  /** Whom a finder may write to: only a band makes that known. */
  ownerBehindBand: (id: string) =>
    search((file) => file.id === id && file.bands.size > 0)[0]?.ownerId,

  behindBand(labelId: string): HealthFile {
    const [file] = search(({ bands }) => bands.has(labelId));
    if (!file) throw new Refusal('该二维码尚未绑定家人', labelNotBound);
    return file;
  },

  /** A picture of the viewer's, or one that a file which is open to them shows. */
  picture(viewer: Person, id: string, shownBy: (file: HealthFile) => string[]) {
    if (!id) return undefined;
    const [shown] = search((file) => shownBy(file).includes(id) && file.isOpenTo(viewer));
    const picture = files.of(shown?.ownerId ?? viewer.id, id);
    if (!picture) throw new Refusal('没有权限');
    return picture;
  },
};

interface Contents {
  /** By id or phone number. */
  owner: string;
  visits?: Partial<CaseHistoryInfo>[];
  contacts?: Partial<EmergencyContactData>[];
  /** The id of a label that is bound to it. */
  band?: string;
}

export function fillHealthFile(file: HealthFile, contents: Omit<Contents, 'owner'>): HealthFile {
  const { visits = [], contacts = [], band } = contents;
  for (const visit of visits) file.addVisit(visit);
  for (const contact of contacts) file.addContact(contact);
  if (band) healthFiles.bindBand(file, band, `手环码${band}`);
  return file;
}

addControls({
  /** A person keeps a health file. Answers its record. */
  healthFile({ owner, visits, contacts, band, ...fields }: Contents & Partial<CaseReportInfo>) {
    const file = healthFiles.add(people.named(owner), { patient_name: '林小雨', ...fields });
    return fillHealthFile(file, { visits, contacts, band }).report;
  },

  /** A person has claimed a family member, whose health file says what `report` does. */
  familyMember(
    order: Contents & Partial<RequestInsertFamilyCaseReport> & { report?: Partial<CaseReportInfo> },
  ) {
    const { owner, visits, contacts, band, report = {}, ...member } = order;
    const file = healthFiles.addMember(people.named(owner), { name: '林奶奶', ...member });
    file.save(report);
    return fillHealthFile(file, { visits, contacts, band }).asMember;
  },
});
