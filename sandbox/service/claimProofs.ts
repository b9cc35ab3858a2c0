/*
 * Takes in the documents that prove a claim to a car or an address, and shows them again to the
 * claimant. A proof is checked against its claim, then given to handInProof with the request and
 * the ids of its pictures. For reading, nested turns the flat fields back into the reply's
 * records, one for each document. Claims are looked up under the caller's id.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { addressFieldOf, carFieldOf } from '@/service/records/proofFields';
import {
  RespGetAddressCertifyInfoData,
  ServiceAddressCertification,
} from '@/service/ServiceAddressCertification';
import {
  type RequestAddCarBrandCertificateFileInfo,
  type RequestAddCertificateFileInfoVer0p1p3,
  RespCarbrandCertifyInfoData,
  ServiceCarBrandCertification,
} from '@/service/ServiceCarBrandCertification';
import { ClaimAddressType } from '@/service/ServiceClaimAddress';
import { ServiceClaimCertFile } from '@/service/ServiceClaimCertFile';
import { Refusal } from '../refusal';
import { type Call, serve } from '../serve';
import { claimedCars } from '../world/cars';
import { claimedAddresses, claims } from '../world/claims';
import { documentsOf, handInProof } from '../world/proofs';
import { normalCode } from '../world/things';
import { keepPrivately } from '../world/uploads';

/**
 * Pictures are recognised by field name: front_photo counts, vehicle_license_identity_number does
 * not. A new document whose field fits none of these patterns would be missing from the list given
 * to handInProof.
 */
const picturesIn = (request: object): string[] =>
  Object.entries(request)
    .filter(([field]) => /_photos?$|^house_property_card$|^business_license$/.test(field))
    .map(([, id]) => id);

/** A flat request as the reply's record, which has one of its own for each document. */
function nested<Reply extends object>(
  reply: Reply,
  flat: Record<string, unknown>,
  fieldOf: typeof carFieldOf,
): Reply {
  // Walks the empty reply: a record is entered with its name as the document, and a plain field
  // takes the request's value or keeps its empty one. Defaults must not be null, which also has
  // the type 'object' and would make Object.entries throw.
  const filled = (record: object, document: string): object =>
    Object.fromEntries(
      Object.entries(record).map(([name, empty]) => [
        name,
        typeof empty === 'object' ? filled(empty, name) : (flat[fieldOf(document, name)] ?? empty),
      ]),
    );
  return filled(reply, '') as Reply;
}

function proveCar({
  user,
  request,
}: Call<RequestAddCarBrandCertificateFileInfo | RequestAddCertificateFileInfoVer0p1p3>) {
  const car = claimedCars.own(user.id, request.id);
  if (!request.vehicle_license_identity_photo) throw new Refusal('请上传行驶证图片');
  // The number is optional, but one that is given must match. It is normalised and the plate is
  // not, so plates have to be stored in normalCode's form.
  const read = request.vehicle_license_identity_number;
  if (read && normalCode(read) !== car.plate) throw new Refusal('行驶证与认领的车牌不符');
  handInProof(car, request, picturesIn(request));
}

export default [
  serve(ServiceClaimCertFile, {
    // Replies with the first file's id, even if several were sent.
    UploadCertFile: ({ files }) => ({ file_id: keepPrivately(files)[0] }),

    GetCertifyStatus({ user, request: { id } }) {
      // Pets and family members are asked about without an id.
      if (!id) return {};
      const { status, proof } = claims.own(user.id, id);
      return { status, submit_time: proof ? getFormatDateStr(proof.time) : '' };
    },
  }),

  serve(ServiceCarBrandCertification, {
    AddCertificateFileInfo: proveCar,
    AddCertificateFileInfoVer0p1p3: proveCar,
    GetCarBrandCertifyInfo: ({ user, request }) =>
      nested(new RespCarbrandCertifyInfoData(), documentsOf(user.id, request.id), carFieldOf),
  }),

  serve(ServiceAddressCertification, {
    AddAddressCertificateFileInfo({ user, request }) {
      const claim = claimedAddresses.own(user.id, request.id);
      // A company shows two papers, any other address just the property card.
      const ofPlace =
        claim.details.address_type === ClaimAddressType.company
          ? [request.hander_photo, request.business_license]
          : [request.house_property_card];
      // One empty id among the required pictures is enough to refuse: a company without its
      // licence gives [front, back, hander, ''].
      if ([request.front_photo, request.back_photo, ...ofPlace].includes('')) {
        throw new Refusal('请上传全部证件');
      }
      handInProof(claim, request, picturesIn(request));
    },
    GetAddressCertifyInfo: ({ user, request }) =>
      nested(new RespGetAddressCertifyInfoData(), documentsOf(user.id, request.id), addressFieldOf),
  }),
];
