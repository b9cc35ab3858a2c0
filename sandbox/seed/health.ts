/*
 * Gives certified people their identity papers and builds health files, guardians and past rides
 * for the first person and the merchant. Certification runs for all of them at once and finishes
 * before the rest begins. Each of the two then gets a health file with visits and contacts, a
 * guardian with the same contacts, one further relation, and rides. Every picture passes through
 * `upload`, which ties the file to an owner and a service name, and which the claims seed uses
 * too.
 */
import { randomUUID } from 'node:crypto';
import { identityOf, messageOf, RecogType } from '@/core/documents';
import { day, minute } from '@/core/durations';
import { RelationType } from '@/core/enumerations';
import { documentSpecimen } from '../pictures/codes';
import { box, colors, type Picture, picture, text } from '../pictures/draw';
import { portraits } from '../pictures/people';
import { encode } from '../pictures/render';
import { certifications } from '../world/certifications';
import { files } from '../world/files';
import { fillHealthFile, healthFiles } from '../world/healthFiles';
import type { Person } from '../world/people';
import { guardianOf } from '../world/protections';
import { documentKinds, sampleHolder } from '../world/specimens';
import { cast } from './people';

const { RelationType_Family, RelationType_Friend, RelationType_Self } = RelationType;

/**
 * All uploads share one file name, so records can tell them apart only by the returned string.
 */
export async function upload(owner: Person, service: string, drawn: Picture): Promise<string> {
  const { type, body } = await encode(drawn, 'a.png', 1.5);
  return files.addPrivate({ bytes: body, type, name: 'a.png', ownerId: owner.id, service });
}

/** A clinic's sheet, of which only the heading can be read. */
const sheet = (title: string) =>
  picture(
    300,
    300,
    box(0, 0, 300, 300, { fill: '#FBF8F0' }) +
      text(title, 150, 62, { size: 34, color: colors.grey, weight: 700 }) +
      [240, 200, 230, 120, 210]
        .map((width, at) => box(30, 100 + at * 34, width, 10, { fill: '#D9D4C7', radius: 5 }))
        .join(''),
  );

async function certify(person: Person, name: string): Promise<void> {
  const { birthday, sex } = person.profile;
  // Starts from the sample holder and replaces what belongs to this person. Fields not replaced
  // here are the same on everybody's papers.
  const holder = { ...sampleHolder, name, birthday, sex: sex ? '女' : '男', serial: 1 } as const;
  // Front first, then back. `flatMap` drops a side without a document kind instead of leaving a
  // gap.
  const sides = [RecogType.RecogTypeIDCardFront, RecogType.RecogTypeIDCardBack]
    .flatMap((side) => documentKinds[side] ?? [])
    .map((kind) => ({ ...kind, message: messageOf(kind.fields(holder)) }));
  const identity_photos = await Promise.all(
    sides.map(({ title, message, hasPortrait }) =>
      upload(person, 'serviceUserCertifiedInfo', documentSpecimen(title, message, hasPortrait)),
    ),
  );
  // The record is read back from the front's message and not copied from `holder`, so it agrees
  // with what the drawn document carries. `nation` and `documentNumber` only change their names on
  // the way.
  const { nation, documentNumber, ...same } = identityOf(sides[0]?.message ?? '');
  const fields = { ...same, nationality: nation, identity_number: documentNumber, identity_photos };
  certifications.settle(person, 'realName', fields);
}

/** Guarded rides of the last days. */
function ride(person: Person, plates: string[]): void {
  const guardian = guardianOf(person);
  for (const [at, plate] of plates.entries()) {
    // The rides start 9 days ago, 5 days and 97 minutes ago, and 1 day and 194 minutes ago. A
    // fourth plate would get 9 - 12 = -3 days and land in the future, so pass three at most.
    const start = Date.now() - (9 - at * 4) * day - at * 97 * minute;
    // The same plate is toggled twice, at the start and at the end of the ride. The rides last 24,
    // 35 and 46 minutes and come in order of time without overlapping.
    guardian.toggle(plate, start);
    guardian.toggle(plate, start + (24 + at * 11) * minute);
  }
}

/** She has one contact only, and so some way to go to a full guard score. */
async function seedMerchant(): Promise<void> {
  const { 安琪: owner } = cast;
  const mother = { name: '安妈妈', phone: '13800002468' };
  const address = '苏州市姑苏区石榴巷21号';
  const contact = { ...mother, address, relation_type: RelationType_Family };
  const file = healthFiles.add(owner, {
    patient_name: '安琪',
    patient_birthday: owner.profile.birthday,
    patient_address: '上海市黄浦区南星街120号',
    patient_blood_type: 2,
    patient_relation_type: RelationType_Self,
    phone_number: owner.phone,
    medicine_allergy_history: '无',
    food_allergy_history: '花生',
    health_product_recent: '钙片',
  });
  const visit = {
    clinic_time: '2025-06-17 00:00:00',
    clinic_hospital: '南星街社区医院',
    clinic_center: 1,
    clinic_description: '右手腕酸痛两周，压粉时加重',
    clinic_pictures: [await upload(owner, 'serviceCaseHistory', sheet('门诊病历'))],
  };
  // The contact given to the file here is the same object that the guardian gets below, so the two
  // agree.
  fillHealthFile(file, { visits: [visit], contacts: [contact] });

  const guardian = guardianOf(owner);
  guardian.addContact(contact);
  // `as Picture` only satisfies the compiler: `portraits` must not be empty.
  const photoId = await upload(owner, 'serviceProtect', portraits.at(-1) as Picture);
  const entered = { ...mother, contact_address: address, urgent_medicine: '', photoId };
  // Added directly to the list, so the id has to be made here. The address goes by
  // `contact_address` in this record, not by `address` as in the contact.
  guardian.relations.push({ id: randomUUID(), entered });
  ride(owner, ['沪E20F66', '沪D3N807']);
}

export default async function seedHealth(): Promise<void> {
  const { 小雨: me, 阿杰: friend } = cast;
  // The key in the cast becomes the name on the papers. The first person gets the sample holder's
  // name instead, which her health file uses as well.
  const certified = Object.entries(cast).filter(([, person]) => person.isCertified);
  await Promise.all(
    certified.map(([name, person]) => certify(person, person === me ? sampleHolder.name : name)),
  );

  const contacts = [
    {
      name: '林妈妈',
      phone: '13800001234',
      relation_type: RelationType_Family,
      address: '杭州市西湖区青竹巷7号',
    },
    {
      name: '王杰',
      phone: friend.phone,
      relation_type: RelationType_Friend,
      address: '上海市静安区晨光路66弄',
    },
  ];
  // The uploads run together, but the results keep the order of the titles.
  const papers = (...titles: string[]) =>
    Promise.all(titles.map((title) => upload(me, 'serviceCaseHistory', sheet(title))));

  const own = healthFiles.add(me, {
    patient_name: sampleHolder.name,
    patient_birthday: sampleHolder.birthday,
    patient_address: '上海市徐汇区桂花路18号302室',
    patient_blood_type: 3,
    patient_relation_type: RelationType_Self,
    phone_number: me.phone,
    medicine_allergy_history: '青霉素',
    food_allergy_history: '花粉,海鲜',
    special_medicine_record: '过敏性鼻炎',
    special_medicine_record_description: '春秋两季发作，随身带喷剂',
    medicine_recent: '氯雷他定片',
    health_product_recent: '维生素D',
  });
  // Newest visit first. The calls to `papers` are awaited inside the literal, so the first visit's
  // pictures are stored before the second's are begun.
  const visits = [
    {
      clinic_time: '2025-04-08 00:00:00',
      clinic_hospital: '桂花路社区医院',
      clinic_center: 5,
      clinic_description: '连续打喷嚏一周，鼻塞，夜间加重',
      clinic_pictures: await papers('门诊病历', '处方笺'),
    },
    {
      clinic_time: '2024-11-20 00:00:00',
      clinic_hospital: '梧桐里口腔门诊',
      clinic_center: 6,
      clinic_description: '右下智齿发炎，消炎后拔除',
      clinic_pictures: await papers('检查报告'),
    },
  ];
  fillHealthFile(own, { visits, contacts });

  const guardian = guardianOf(me);
  // The list already used for the health file, so both places name the same two people.
  for (const contact of contacts) guardian.addContact(contact);
  // Needs at least eleven portraits; the assertion checks nothing at run time.
  const photoId = await upload(me, 'serviceProtect', portraits[10] as Picture);
  const father = { name: '林爸爸', phone: '13800005678', urgent_medicine: '硝酸甘油片', photoId };
  guardian.relations.push({
    id: randomUUID(),
    entered: { ...father, contact_address: '杭州市西湖区青竹巷7号' },
  });
  // The sample holder's plate stands last and so gets the most recent ride, a little over a day
  // ago.
  ride(me, ['沪C51D08', '沪B7M362', sampleHolder.plate]);
  await seedMerchant();
}
