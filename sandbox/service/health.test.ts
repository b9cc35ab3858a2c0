/*
 * Checks who may read and change a health file, its pictures, visits and contacts, and who may see
 * or alter a certification. The tests act through the app's own service clients while they set up
 * the sandbox's world directly, so both ends of a call are covered. `as` switches the acting
 * person, and later calls without it go on as that person, so the order of calls within a test
 * matters.
 */
import { expect, test } from 'vitest';
import { HttpClient } from '@/core/HttpClient';
import { ServiceCaseEmergencyContact } from '@/service/ServiceCaseEmergencyContact';
import { ServiceCaseHistory } from '@/service/ServiceCaseHistory';
import { labelNotBound, ServiceCaseReport } from '@/service/ServiceCaseReport';
import { ServiceProtect } from '@/service/ServiceProtect';
import { ServiceUserCertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { as, withSandbox } from '../testing';
import { certifications } from '../world/certifications';
import { labelOf, newCode } from '../world/codeKinds';
import { files } from '../world/files';
import { healthFiles } from '../world/healthFiles';
import { type Person, people } from '../world/people';

withSandbox();

const reports = new ServiceCaseReport();
const visits = new ServiceCaseHistory();
const contacts = new ServiceCaseEmergencyContact();
const certified = new ServiceUserCertifiedInfo();

const pictureOf = ({ id: ownerId }: Person, service: string) =>
  files.addPrivate({ bytes: new Uint8Array(4), type: '', name: 'a.jpg', ownerId, service });

/**
 * The address comes as a function so that it is built after the switch to the viewer; a ready text
 * would have been built while somebody else was acting.
 */
async function sees(viewer: Person, address: () => string) {
  await as(viewer, () => HttpClient.readToken());
  return (await fetch(address())).ok;
}

/**
 * Builds one filled file with its owner, a stranger without any rights and a rescuer certified for
 * a role. The head picture and the card belong to the same service, so only their place in the
 * file tells them apart.
 */
function family() {
  const [owner, stranger, rescuer] = [people.settle({}), people.settle({}), people.settle({})];
  certifications.settle(rescuer, 'role', {});
  // `map` yields a plain array of texts, so the cast is needed to destructure it as two definite
  // ones.
  const [head, card] = [1, 2].map(() => pictureOf(owner, 'serviceCaseReport')) as [string, string];
  const paper = pictureOf(owner, 'serviceCaseHistory');
  const file = healthFiles.addMember(owner, { name: '林奶奶', head_image_id: [head] });
  file.save({ id_card_front_picture_id: [card] });
  const visit = file.addVisit({ clinic_pictures: [paper] });
  const contact = file.addContact({ name: '林小雨', phone: '13800000001', address: '桂花路' });
  return { owner, stranger, rescuer, file, head, card, paper, visit, contact };
}

test('a file opens to its owner, and through a band to rescuers, who never see the identity card', async () => {
  const { owner, stranger, rescuer, file, head, card, paper } = family();
  const case_report_id = file.id;
  // Gives six answers in a fixed order: the file, its visits, its contacts, then the head picture,
  // the visit's paper and the identity card. Only the first call names the person; the two after
  // it rely on that person still acting.
  const readBy = async (person: Person) => [
    (await as(person, () => reports.callGetCaseReport({ id: file.id }))).success,
    (await visits.callGetCaseHistoryList({ case_report_id })).success,
    (await contacts.callGetEmergencyContactList({ case_report_id })).success,
    await sees(person, () => reports.getUrlReadCaseReportImage(head)),
    await sees(person, () => visits.getUrlGetCaseHistoryImage(paper)),
    await sees(person, () => reports.getUrlReadCaseReportImage(card)),
  ];
  expect(await readBy(owner)).not.toContain(false);
  // The role alone opens nothing: no band is bound to the file yet.
  expect(await readBy(rescuer)).not.toContain(true);

  const label_id = labelOf(newCode.band());
  // The same scan is made twice, before the label is bound and after, to show that binding is what
  // changes the reply.
  const scan = () => reports.callGetFamilyCaseReportByScanner({ label_id });
  expect((await as(stranger, scan)).code).toBe(labelNotBound);
  const bind = (label_id: string) =>
    as(owner, () => reports.callBindCaseReportWithLabel({ case_report_id, label_id }));
  // A label made from a code for moving cars is refused, though its owner and file are in order.
  expect((await bind(labelOf(newCode.moveCar()))).success).toBe(false);
  await bind(label_id);
  // With the band bound, the rescuer gets the file, the visits and two pictures. The third answer
  // stays false for the list of contacts, and the sixth for the card.
  expect(await readBy(rescuer)).toEqual([true, true, false, true, true, false]);
  const shown = await reports.callGetCaseReport({ id: file.id });
  // The whole reply is searched as text, so the owner's id and the card's picture id would be
  // found in a nested field too. The rescuer is still the one acting here.
  expect(JSON.stringify(shown)).not.toMatch(new RegExp(`${owner.id}|${card}`));
  expect(await readBy(stranger)).not.toContain(true);
  // A scan by a stranger gives the name and the contact's phone, but blanks the head picture and
  // the address.
  expect((await as(stranger, scan)).data).toMatchObject({
    name: '林奶奶',
    head_image_id: [],
    emergency_contacts: [{ phone: '13800000001', address: '' }],
  });
});

test('who may read a file cannot change it, nor take its pictures or its band', async () => {
  const { rescuer, file, card, visit, contact } = family();
  const label_id = labelOf(newCode.band());
  // Binding the band gives the rescuer reading rights, so the failures below show that changing
  // needs more than those.
  healthFiles.bindBand(file, label_id, '');
  // The rescuer has a file too. Attempts that name it must fail because of the foreign visit or
  // the band already bound, not for want of a file.
  const own = healthFiles.addMember(rescuer, { name: '自家人' });
  const { id } = file;
  const someVisit = { clinic_time: '2025-01-01', clinic_hospital: '医院' };
  const someone = { name: '别人', phone: '1' };
  const attempts = [
    () => reports.callSaveCaseReport({ id, patient_name: '别人' }),
    () => reports.callSaveFamilyCaseReport({ id, name: '别人' }),
    () => reports.callDeleteCaseReport({ id }),
    () => reports.callInsertFamilyCaseReport({ name: '别人', head_image_id: [card] }),
    () => reports.callBindCaseReportWithLabel({ case_report_id: own.id, label_id }),
    () => visits.callInsertCaseHistory({ ...someVisit, case_report_id: id }),
    () => visits.callSaveCaseHistory({ ...someVisit, id_: visit.id, case_report_id: own.id }),
    () => visits.callDeleteCaseHistory({ id: visit.id }),
    () => visits.callDeleteCaseHistoryList({ case_report_id: id }),
    () => contacts.callInsertEmergencyContact({ ...someone, case_report_id: id }),
    () => contacts.callSaveEmergencyContact({ ...someone, id: contact.id_, case_report_id: id }),
    () => contacts.callDeleteEmergencyContact({ id: contact.id_ }),
    () => contacts.callDeleteEmergencyContactList({ case_report_id: id }),
  ];
  for (const attempt of attempts) {
    // A function turned into a text is its source, so a failure names the very attempt that got
    // through.
    expect((await as(rescuer, attempt)).success, String(attempt)).toBe(false);
  }
});

test("related persons are chosen from one's own claims, and go with them", async () => {
  const { owner, stranger, file } = family();
  const foreign = healthFiles.addMember(stranger, { name: '别家的' });
  const protect = new ServiceProtect();
  const related = async () => (await protect.callGetExistRelationList({ page_size: 5 })).data;
  // One own file, one of somebody else and the own one again: the foreign id is dropped and the
  // repeated one counts once, which leaves a single row.
  const relation_claim_id = [file.id, foreign.id, file.id];
  await as(owner, () => protect.callChoseRelationFromClaim({ relation_claim_id }));
  expect(await related()).toEqual([{ id: file.id, name: '林奶奶' }]);
  // Deleting the file must take it off the relations as well, without a further call.
  await reports.callDeleteCaseReport({ id: file.id });
  expect(await related()).toEqual([]);
});

test("nobody certifies themselves, overwrites another's record or sees their documents", async () => {
  const [me, other] = [people.settle({}), people.settle({})];
  const photo = pictureOf(me, 'serviceUserCertifiedInfo');
  const fields = { name: '安平', address: '桂花路', identity_number: '310100199006150000' };
  // The application asks for status 2, but the record read back has 1 and the person remains
  // uncertified.
  const apply = () => certified.callInsertCertifiedInfo({ ...fields, status: 2 });
  await as(me, apply);
  const { data: record } = await certified.callGetCertifiedInfo({});
  expect([record.status, me.isCertified]).toEqual([1, false]);

  // `fields` are valid and the id exists, so only the acting person can be the reason for a
  // refusal.
  const overwrite = () => certified.callSaveCertifiedInfo({ ...fields, id_: record._id });
  expect((await as(other, overwrite)).success).toBe(false);
  const address = () => certified.getUrlReadCertifiedImage(photo);
  expect([await sees(me, address), await sees(other, address)]).toEqual([true, false]);

  // Certified directly in the world, the person can't apply again, and the failed attempt leaves
  // the certification standing.
  certifications.settle(me, 'realName', fields);
  expect([(await as(me, apply)).success, me.isCertified]).toEqual([false, true]);
});
