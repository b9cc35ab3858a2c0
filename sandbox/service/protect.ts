/*
 * Keeps a user's guarded rides along with the persons to tell about them. All state hangs on the
 * object from guardianOf, which the methods read or change in place. A plate on it means that
 * guarding is on: ChangeProtectStatus toggles it, the status is derived from it, and positions are
 * recorded only while it is set.
 */
import { randomUUID } from 'node:crypto';
import { ListLength } from '@/core/Util';
import { ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { slicePage } from '../world/paging';
import { checkedContact, guardianOf } from '../world/protections';
import { normalCode } from '../world/things';
import { keepPrivately } from '../world/uploads';

const { ProtectStatus_Ing, ProtectStatus_Normal } = ProtectStatus;

export default serve(ServiceProtect, {
  GetUserCurrentProtectInfo({ user }) {
    const { plate, scores, periods } = guardianOf(user);
    return {
      car_brand_info: { car_brand: plate },
      protect_status: plate ? ProtectStatus_Ing : ProtectStatus_Normal,
      ...scores,
      protect_count: periods.length,
    };
  },

  ChangeProtectStatus({ user, request }) {
    // Plates are normalised here and in GetIsProtect alike, so two spellings of one plate compare
    // as equal.
    const plate = normalCode(request.car_brand);
    if (!plate) throw new Refusal('请先扫车牌');
    guardianOf(user).toggle(plate);
  },

  GetIsProtect: ({ user, request: { car_brand } }) => ({
    is_open: car_brand !== '' && guardianOf(user).plate === normalCode(car_brand),
  }),

  GetProtectHistory: ({ user, request }) => slicePage(guardianOf(user).periods, request),

  GetExistRelationList: ({ user, request }) => slicePage(guardianOf(user).relatedPersons, request),

  ChoseRelationFromClaim: ({ user, request }) =>
    guardianOf(user).chooseFromClaims(request.relation_claim_id),

  AddRelation({ user, request, files }) {
    // The photo is optional: without files the id is an empty text. Of several, only the first is
    // linked to the relation.
    const [photoId = ''] = keepPrivately(files);
    guardianOf(user).relations.push({ id: randomUUID(), entered: { ...request, photoId } });
  },

  DeleteRelation({ user, request }) {
    const { relations } = guardianOf(user);
    const at = relations.findIndex(({ id }) => id === request.relation_claim_id);
    // Must precede the splice, where an index of -1 would remove the last relation instead.
    if (at < 0) throw new Refusal('关联人不存在');
    relations.splice(at, 1);
  },

  InsertEmergencyContact: ({ user, request }) =>
    void guardianOf(user).addContact(checkedContact(request)),

  // The contact is found and the new fields are checked before the copy, so a refusal leaves it
  // unchanged. The id is split off and does not take part in the check.
  SaveEmergencyContact: ({ user, request: { id, ...fields } }) =>
    void Object.assign(guardianOf(user).findContact(id), checkedContact(fields)),

  DeleteEmergencyContact({ user, request }) {
    const guardian = guardianOf(user);
    // indexOf compares by identity, so this relies on findContact returning the very object in the
    // list and not a copy.
    guardian.contacts.splice(guardian.contacts.indexOf(guardian.findContact(request.id)), 1);
  },

  // The request has no page size, so ListLength sets it.
  GetEmergencyContactList: ({ user, request: { skip_count } }) =>
    slicePage(guardianOf(user).contacts, { skip_number: skip_count, page_size: ListLength }),

  OneClickAlarm: ({ user }) => guardianOf(user).raiseAlarm(),

  // A position that was on its way when the guarding ended is not kept.
  UpdateUserLocation({ user, request }) {
    const { plate, track } = guardianOf(user);
    if (plate) track.push(request);
  },
});
