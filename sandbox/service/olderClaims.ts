/*
 * Translates the older claim services into calls on the claims and health files that the present
 * services use, so both see the same data. Small factories build most handlers: one makes paged
 * lists from a source and a row shape, another makes removals for a kind of claim. The tables at
 * the end tie each posted method name to such a handler, and several names share one. Pictures
 * need two calls, first the upload and then the one that attaches the returned file names to a
 * claim.
 */
import { dataClient, post } from '@/core/dataClient';
import { RelationType, ScanCodeType } from '@/core/enumerations';
import { listOf } from '@/core/records';
import { ClaimApi } from '@/service/ClaimApi';
import {
  ApplyPageApi,
  ClaimAddressApi,
  ClaimCarCodeApi,
  ClaimPageApi,
  ClaimPetApi,
} from '@/service/ClaimKindApis';
import { CarIdentity } from '@/service/ServiceCarBrand';
import { ClaimAddressType, type RequestUpdateAddressInfo } from '@/service/ServiceClaimAddress';
import {
  type RequestClaimAddFamilylist_V1,
  ResponseClaimFamilyListData,
  ServiceClaimFamily,
} from '@/service/ServiceClaimFamily';
import { Refusal } from '../refusal';
import { claimsAfter, either, rowOf } from '../replies/claimRecords';
import { type Call, serve } from '../serve';
import { claimedCars } from '../world/cars';
import { labelsOf } from '../world/claimLabels';
import { type Claim, type Claims, claimedAddresses, claimedPets, claims } from '../world/claims';
import { publicAddress } from '../world/codes';
import { files } from '../world/files';
import { healthFiles } from '../world/healthFiles';
import type { Person } from '../world/people';
import { checkOwnPictures, keepPrivately } from '../world/uploads';

// The earlier services answer from the same claims as the present ones.

type ById = Call<{ id: string }>;
/**
 * The type is left open because clients send the time in different forms; claimsAfter has to make
 * sense of it.
 */
type Paged = Call<{ create_time: unknown }>;

/**
 * Builds a handler that takes the user's claims, keeps the page after the posted time and turns
 * each into a row. The source is called as a bare function, detached from its object, so whatever
 * is passed as `of` must work without `this`. The owner goes along to `shown` because some rows
 * carry the owner's name and phone.
 */
const listing =
  <Kept extends { createTime: number }, Row>(
    of: (ownerId: string) => Kept[],
    shown: (claim: Kept, owner: Person) => Row,
  ) =>
  ({ user, request }: Paged) =>
    claimsAfter(of(user.id), request.create_time).map((claim) => shown(claim, user));

/**
 * The kind limits what can be removed: claimedCars reaches cars only, while claims covers all
 * kinds for the lists that mix them.
 */
const removing =
  (kind: Claims<Claim>) =>
  ({ user, request }: ById) =>
    kind.remove(user.id, request.id);

/** Without a value the switch is turned over. */
function deactivate({ user, request }: Call<{ id: string; deactivate?: boolean }>) {
  // Looked up among all claims and under the user's own id, which lets one function serve
  // addresses, cars and pets alike.
  const claim = claims.own(user.id, request.id);
  // A posted false has to start the claim again, so the fallback must apply to a missing value
  // only; with || a false would turn the switch over instead.
  claim.isStopped = request.deactivate ?? !claim.isStopped;
}

/**
 * Reads the list that EnsureUploadImg writes. A picture that was uploaded but not yet attached
 * does not show up here.
 */
const pictures = ({ user, request }: ById) => ({
  file_name: labelsOf(user.id, request.id).pictures,
});

const olderRow = (claim: Claim) => ({ ...rowOf(claim), create_time: String(claim.createTime) });

/** A claim of another kind stands there under its title. */
function addressRow(claim: Claim) {
  // The id of a car or a pet finds no address, and then every field read from the place stays
  // undefined while the title still fills home_address.
  const place = claimedAddresses.find(claim.id)?.details;
  return {
    ...olderRow(claim),
    is_type: place?.address_type,
    home_address: claim.title,
    home_identity: place?.home_identity,
    home_sex: place?.home_owner_sex,
    company_name: place?.company_name,
    company_telephone: place?.company_tele_phone,
    company_active: place?.business_hours,
  };
}

/**
 * Takes the type first and the owner later, so that the result fits as the source of a listing.
 */
const placesOf = (type: number) => (ownerId: string) =>
  claimedAddresses.of(ownerId).filter(({ details }) => details.address_type === type);

const addresses = listing(claimedAddresses.of, addressRow);

const companies = listing(placesOf(ClaimAddressType.company), ({ id, createTime, details }) => ({
  id,
  time: String(createTime),
  company: details.company_name,
  address: details.address,
  work: details.company_identity,
  work_one: details.company_identity,
}));

const plates = listing(claimedCars.of, (car) => ({
  ...olderRow(car),
  car_code_number: car.plate,
  car_model: car.details.models,
  car_color: car.details.color,
  car_di_di: car.details.contact,
}));

const application = (claim: Claim, { profile, phone }: Person) => ({
  ...olderRow(claim),
  apply_name: profile.nick_name,
  apply_code: claim.title,
  apply_phone: phone,
});

/** A file knows only its second; its place tells it from the others of that second. */
const membersOf = (ownerId: string) =>
  healthFiles
    .familyOf(ownerId)
    .map((file, at) => ({ file, createTime: Date.parse(file.report.create_time) + at }));

/**
 * The shifted time is sent, not the one in the report, because the client posts it back to ask for
 * the next page. Two files of the same second at places 3 and 4 differ by one millisecond, so a
 * page can end between them. The shift depends on the order in which familyOf lists the files.
 */
const members = listing(membersOf, ({ file, createTime }, { profile, phone }) => {
  const { id, name, address, phone_number, head_image_id, emergency_medicine } = file.asMember;
  return {
    id,
    name,
    address,
    living_place: address,
    figure_head: head_image_id[0],
    family_contact: phone_number,
    contacts: file.contacts[0]?.name,
    have_history_disease: file.report.special_medicine_record ? 0 : 1,
    emergency_medication: emergency_medicine,
    create_time: createTime,
    nick_name: profile.nick_name,
    phone,
  };
});

const addAddress = ({ user, request }: Call<Partial<RequestUpdateAddressInfo>>) =>
  claimedAddresses.add(user.id, request).id;

/**
 * The one posted phone number serves both the new member and the contact. Missing parts of the
 * address do no harm, because join writes undefined as nothing. Each uploaded picture is stored,
 * but only the id of the last becomes the head image; without an upload the list is empty.
 */
function addMember({ user, request, files: head }: Call<Partial<RequestClaimAddFamilylist_V1>>) {
  const { province, city, county, living_place, contacts, contact_phone } = request;
  if (!request.old_man_name?.trim()) throw new Refusal('请填写姓名');
  const file = healthFiles.addMember(user, {
    name: request.old_man_name,
    address: [province, city, county, living_place].join(''),
    phone_number: contact_phone,
    emergency_medicine: request.emergency_medication,
    head_image_id: head.map(files.addPrivate).slice(-1),
  });
  // The contact is added only when a name was posted; a phone number alone creates none.
  if (contacts) file.addContact({ name: contacts, phone: contact_phone });
  return file.id;
}

/** The methods that both generations of clients post to, with the fields of both. */
class SharedMethods extends dataClient('serviceClaimFamily', {
  list: post('GetClaimFamilyList', () => ({ create_time: either })).giving(() =>
    listOf(ResponseClaimFamilyListData),
  ),
  remove: post('DeleteClaimFamily', () => ({ family_id: '', id: '' })),
}) {}

export default [
  serve(ClaimApi, {
    GetClaimList({ user, request: { timestamp, claim_type } }) {
      // A claim fits if its own kind was asked for or if the request asks for all kinds.
      const wanted = (kind: number) =>
        [kind, ScanCodeType.ScanCode_Type_App_All].includes(claim_type);
      const held = claims.of(user.id).filter(({ kind }) => wanted(kind));
      return claimsAfter(held, timestamp).map(addressRow);
    },
    DeleteClaimItem: removing(claims),
    DeactivateClaim: deactivate,
    UploadImg({ user, request, files: uploaded }) {
      // Called only for its check that the claim is the user's own; it stands before the upload so
      // that a refusal keeps no file.
      claims.own(user.id, request.id);
      return { file_name: keepPrivately(uploaded)[0] };
    },
    EnsureUploadImg({ user, request: { common_update_user_id: id, file_id } }) {
      checkOwnPictures(user, file_id);
      // Replaces the whole list, so the client has to send the names of the pictures it wants to
      // keep along with the new ones.
      labelsOf(user.id, id).pictures = file_id;
    },
    GetQRCode: ({ user, request }) => ({
      url: `${publicAddress}/claim/${claims.own(user.id, request.id).id}`,
    }),
  }),

  serve(ClaimAddressApi, {
    UpdateAddressInfo: addAddress,
    PoseAddClaimAddressInfo: addAddress,
    GetAddressDetail: pictures,
    GetClaimAddressList: addresses,
    DeactivateClaimAddress: deactivate,
  }),

  serve(ClaimCarCodeApi, {
    DeleteClaimCarCode: removing(claimedCars),
    DeactivateClaimCarCode: deactivate,
    GetClaimCodeList: plates,
    GetClaimCarBrandDetail: pictures,
    // Only the exact word for an owner counts as one; any other identity, or none, is stored as
    // undefined. The plate number arrives as car_code_number and is kept as car_brand.
    PoseAddCarCodeInfo: ({ user, request }) =>
      claimedCars.add(user.id, {
        car_brand: request.car_code_number,
        identity: request.car_code_identity === '车主' ? CarIdentity.owner : CarIdentity.undefined,
        contact: request.car_code_phone,
        models: request.car_model,
        color: request.car_color,
      }).id,
  }),

  serve(ClaimPetApi, {
    DeactivateClaimPet: deactivate,
    GetPetInfo: pictures,
    // The picture is split off so that it does not end up in the details, which GetClaimPetList
    // spreads into its rows.
    UpdatePetInfo: ({ user, request: { pet_img, ...pet } }) => claimedPets.add(user.id, pet).id,
  }),

  serve(ClaimPageApi, {
    GetClaimAddressList: addresses,
    GetClaimCodeList: plates,
    GetClaimFamilyList: members,
    GetClaimPetList: listing(claimedPets.of, (pet) => ({ ...pet.details, ...rowOf(pet) })),
    GetClaimCompanyList: companies,
    // No method adds one.
    GetClaimCustomList: () => [],
    DeleteClaimItem: removing(claims),
  }),

  serve(ApplyPageApi, {
    GetApplyHomeList: listing(placesOf(ClaimAddressType.home), application),
    GetApplyCodeList: listing(claimedCars.of, application),
    GetApplyCompanyList: companies,
    DeleteApplyItem: removing(claims),
  }),

  serve(SharedMethods, {
    GetClaimFamilyList: members,
    // The two generations of clients name the field differently. An absent field may arrive as an
    // empty string, which ?? would take for an id, hence the ||.
    DeleteClaimFamily: ({ user, request }) =>
      healthFiles.remove(user, request.family_id || request.id),
  }),

  serve(ServiceClaimFamily, {
    PoseAddFamilyInfo: addMember,
    PoseAddFamilyInfo_V1: addMember,
    // The reply is the id of the new contact, not that of the file it was added to.
    PoseAddFamilyInfoOtherContact: ({ user, request }) =>
      healthFiles.own(user, request.id).addContact({
        name: request.other_contact_name,
        phone: request.other_contact_phone,
        address: request.other_contact_address,
        relation_type: RelationType.RelationType_Unknow,
      }).id_,
  }),
];
