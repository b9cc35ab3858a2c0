import { randomUUID } from 'node:crypto';
import { getFormatDateStr } from '@/core/dateFormat';
import { Certified_Status } from '@/core/enumerations';
import {
  type CarBrandHistory,
  EmergencyContactProtectData,
  ProtectStatus,
  type RequestAddRelation,
  type RequestUpdateUserLocation,
} from '@/service/ServiceProtect';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { healthFiles } from './healthFiles';
import { type Person, people } from './people';

const { ProtectStatus_Ing, ProtectStatus_Expire } = ProtectStatus;

/** A claimed family member by the claim's id, or somebody entered by hand. */
interface Relation {
  id: string;
  entered?: RequestAddRelation & { photoId: string };
}

export function checkedContact<Contact extends { name: string; phone: string }>(contact: Contact) {
  if (!contact.name.trim() || !contact.phone.trim()) throw new Refusal('请填写必要信息');
  return contact;
}

const certificationScores: Record<number, number> = {
  [Certified_Status.Certified_Status_Certificating]: 50,
  [Certified_Status.Certified_Status_Passed]: 100,
};

/** All that the guardian keeps for one person. */
class Guardian {
  /** The latest first. */
  periods: CarBrandHistory[] = [];
  contacts: EmergencyContactProtectData[] = [];
  relations: Relation[] = [];
  /** Where the phone has been since the latest guarding began. */
  track: RequestUpdateUserLocation[] = [];
  /** The text messages that alarms have sent. */
  messages: { phone: string; text: string }[] = [];

  constructor(private readonly person: Person) {}

  /** Empty while the guardian rests. */
  get plate(): string {
    return this.person.profile.protect_car_brand;
  }

  get scores() {
    const files = healthFiles.of(this.person.id);
    const hasOwnFile = files.some(({ isOwnersOwn }) => isOwnersOwn);
    return {
      user_certification_score: certificationScores[this.person.certifiedStatus] ?? 0,
      health_score: hasOwnFile ? 100 : files.length > 0 ? 50 : 0,
      urgent_contact_score: Math.min(100, this.contacts.length * 50),
    };
  }

  /** Guards a plate, in place of any other, or ends that. */
  toggle(plate: string, time = Date.now()): void {
    const running = this.periods.find(({ status }) => status === ProtectStatus_Ing);
    if (running) Object.assign(running, { status: ProtectStatus_Expire, end_time: time });
    this.person.profile.protect_car_brand = this.plate === plate ? '' : plate;
    if (!this.plate) return;
    this.track = [];
    this.periods.unshift({
      car_brand: plate,
      status: ProtectStatus_Ing,
      start_time: time,
      end_time: 0,
    });
  }

  addContact(fields: Partial<EmergencyContactProtectData>): EmergencyContactProtectData {
    const given = { id_: randomUUID(), created_time: getFormatDateStr(Date.now()) };
    const contact = Object.assign(new EmergencyContactProtectData(), fields, given);
    this.contacts.push(contact);
    return contact;
  }

  findContact(id: string): EmergencyContactProtectData {
    const contact = this.contacts.find(({ id_ }) => id_ === id);
    if (!contact) throw new Refusal('紧急联系人不存在');
    return contact;
  }

  /** Without those whose claim has been deleted. */
  get relatedPersons() {
    const family = healthFiles.familyOf(this.person.id);
    return this.relations.flatMap(({ id, entered }) => {
      const name = entered?.name ?? family.find((file) => file.id === id)?.report.patient_name;
      return name === undefined ? [] : [{ id, name }];
    });
  }

  /** These of the person's claimed family members, and no others. Who was entered by hand stays. */
  chooseFromClaims(ids: string[]): void {
    const kept = this.relations.filter(({ id, entered }) => entered || ids.includes(id));
    const added = healthFiles
      .familyOf(this.person.id)
      .filter(({ id }) => ids.includes(id) && !kept.some((one) => one.id === id));
    this.relations = [...kept, ...added.map(({ id }) => ({ id }))];
  }

  /** Tells the police's number for text messages, and every emergency contact. */
  raiseAlarm(): void {
    const { phone, profile } = this.person;
    const place = this.plate && this.track.at(-1)?.address;
    const text = [
      `【Lumo】${profile.nick_name}（${phone}）发出紧急求助`,
      this.plate && `车牌${this.plate}`,
      place && `最后位置：${place}`,
    ]
      .filter(Boolean)
      .join('，');
    for (const to of ['12110', ...this.contacts.map((contact) => contact.phone)]) {
      this.messages.push({ phone: to, text });
      console.log(`短信 ${to}: ${text}`);
    }
  }
}

const guardians = new Map<Person, Guardian>();

export function guardianOf(person: Person): Guardian {
  const guardian = guardians.get(person) ?? new Guardian(person);
  guardians.set(person, guardian);
  return guardian;
}

const named = (owner: string) => guardianOf(people.named(owner));

addControls({
  /** A person, named by id or phone number, has scanned a plate to have it guarded. */
  guard: ({ owner, plate }: { owner: string; plate: string }) => named(owner).toggle(plate),

  /** A person has somebody whom their alarm reaches. */
  guardianContact: ({
    owner,
    ...contact
  }: Partial<EmergencyContactProtectData> & { owner: string }) =>
    named(owner).addContact({
      name: '林妈妈',
      phone: '13800001234',
      address: '杭州市西湖区青竹巷7号',
      ...contact,
    }),

  /** These of a person's claimed family members are their related persons. */
  relatedPersons: ({ owner, ids }: { owner: string; ids: string[] }) =>
    named(owner).chooseFromClaims(ids),

  /** What has reached the guardian, and what it has sent. */
  guardian({ owner }: { owner: string }) {
    const { plate, track, messages } = named(owner);
    return { plate, track, messages };
  },
});
