import { randomUUID } from 'node:crypto';
import { getFormatDateStr } from '@/core/dateFormat';
import { Certified_Status } from '@/core/enumerations';
import { SystemMessageType } from '@/core/pushMessages';
import { CertifiedInfo, CertifiedInfoType } from '@/service/ServiceUserCertifiedInfo';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { messageBox } from './messageBox';
import { type Person, people } from './people';
import { reviews } from './reviews';

const {
  Certified_Status_Certificating: waiting,
  Certified_Status_Passed: passed,
  Certified_Status_Denied: denied,
} = Certified_Status;
const { MessageTypeSystem_CertificatePassed, MessageTypeSystem_CertificateDenied } =
  SystemMessageType;

type Kind = keyof typeof CertifiedInfoType;

const titles: Record<Kind, string> = { realName: '实名认证', role: '身份认证' };

/** One of each kind for a person. */
const records = new Map<string, CertifiedInfo>();
const keyOf = (person: Person, kind: Kind) => `${person.id} ${kind}`;

/** What people have handed in to prove their real name, or that they are police or medical staff. */
export const certifications = {
  /** A record without an id where nothing was handed in. */
  of(person: Person, kind: Kind): CertifiedInfo {
    const record = records.get(keyOf(person, kind)) ?? new CertifiedInfo();
    return kind === 'realName' ? { ...record, status: person.certifiedStatus } : record;
  },

  /** Whether the person may read the health file behind a band. */
  isRescuer: (person: Person) => certifications.of(person, 'role').status === passed,

  /** Takes the place of what was handed in before. What has passed gives way only when named. */
  handIn(person: Person, kind: Kind, fields: Partial<CertifiedInfo>, overwrittenId?: string): void {
    const before = certifications.of(person, kind);
    if (overwrittenId === undefined) {
      if (before.status === passed) throw new Refusal(`您已通过${titles[kind]}`);
    } else if (!overwrittenId || overwrittenId !== before._id) {
      throw new Refusal('认证记录不存在');
    }
    const record = Object.assign(new CertifiedInfo(), fields, {
      _id: before._id || randomUUID(),
      create_time: getFormatDateStr(Date.now()),
      certified_info_type: CertifiedInfoType[kind],
    });
    const move = (status: number, status_modify_reason = '') => {
      Object.assign(record, { status, status_modify_reason });
      if (kind === 'realName') person.certifiedStatus = status;
    };
    const tell = (type: number, outcome: string, text: string) =>
      messageBox.send(person.id, {
        title: titles[kind] + outcome,
        text,
        data: { type, user_id: person.id },
      });
    records.set(keyOf(person, kind), record);
    move(waiting);
    reviews.submit({
      kind,
      id: record._id,
      ownerId: person.id,
      title: `${person.profile.nick_name}的${titles[kind]}`,
      approve() {
        move(passed);
        tell(MessageTypeSystem_CertificatePassed, '已通过', `您的${titles[kind]}已通过审核`);
      },
      reject(reason) {
        move(denied, reason);
        tell(MessageTypeSystem_CertificateDenied, '未通过', reason);
      },
    });
  },

  /** For seeds and tests: handed in and, unless it is to wait, decided. */
  settle(person: Person, kind: Kind, fields: Partial<CertifiedInfo>, status: number = passed) {
    if (kind === 'realName') person.certifiedStatus = 0;
    records.delete(keyOf(person, kind));
    certifications.handIn(person, kind, fields);
    if (status !== waiting) reviews.decide(person.id, { kind, approve: status === passed });
    return certifications.of(person, kind);
  },
};

type Order = Partial<CertifiedInfo> & { owner: string };

addControls({
  /** A person has applied with their real name. It has passed, unless `status` says otherwise. */
  realName: ({ owner, status, ...fields }: Order) => {
    const usual = {
      name: '林小雨',
      nationality: '汉族',
      birthday: '1996-04-12',
      address: '上海市徐汇区样张路1号',
      identity_number: '310100199604120001',
      identity_photos: ['', ''],
    };
    return certifications.settle(people.named(owner), 'realName', { ...usual, ...fields }, status);
  },

  /** The same as medical staff. */
  role: ({ owner, status, ...fields }: Order) => {
    const usual = { small_program_user_identity_type: 2, identity_photos: [''] };
    return certifications.settle(people.named(owner), 'role', { ...usual, ...fields }, status);
  },
});
