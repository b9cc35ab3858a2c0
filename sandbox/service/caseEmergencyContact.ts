/*
 * Keeps the emergency contacts in a user's health files. Calls that name a file go through
 * healthFiles.own, while those that name a contact search the caller's files with find, so another
 * user's contact is refused just like an unknown one.
 */
import { ServiceCaseEmergencyContact } from '@/service/ServiceCaseEmergencyContact';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { healthFiles } from '../world/healthFiles';
import type { Person } from '../world/people';
import { checkedContact } from '../world/protections';

function find(user: Person, id: string) {
  for (const file of healthFiles.of(user.id)) {
    const contact = file.contacts.find(({ id_ }) => id_ === id);
    if (contact) return { file, contact };
  }
  throw new Refusal('紧急联系人不存在');
}

export default serve(ServiceCaseEmergencyContact, {
  InsertEmergencyContact: ({ user, request }) =>
    void healthFiles.own(user, request.case_report_id).addContact(checkedContact(request)),

  SaveEmergencyContact({ user, request: { id, case_report_id, ...fields } }) {
    const { file, contact } = find(user, id);
    // find goes by the contact's id alone, so a request naming another of the caller's files has
    // to be stopped here, before anything is written.
    if (file.id !== case_report_id) throw new Refusal('紧急联系人不属于该健康档案');
    Object.assign(contact, checkedContact(fields));
  },

  GetEmergencyContactById: ({ user, request }) => find(user, request.id).contact,

  GetEmergencyContactList: ({ user, request }) =>
    healthFiles.own(user, request.case_report_id).contacts.slice(request.skip_count),

  DeleteEmergencyContact({ user, request }) {
    const { file, contact } = find(user, request.id);
    // Compares objects, not ids, so exactly the contact that was found goes.
    file.contacts = file.contacts.filter((one) => one !== contact);
  },

  DeleteEmergencyContactList({ user, request }) {
    healthFiles.own(user, request.case_report_id).contacts = [];
  },
});
