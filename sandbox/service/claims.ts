/*
 * Answers requests about the addresses, pets and cars that a user has claimed, and lists goods
 * that are sold as codes. The claim handlers pass the user's id to a world store, so that a
 * request works on that user's claims. Lists run through claimsAfter with the request's
 * create_time, and each row is put together from the claim's details and rowOf. SharedMethods
 * declares the requests whose fields differ between clients, and the pet handlers and the address
 * removal are served under it. The default export gathers the four handler tables into one list.
 */
import { dataClient, post } from '@/core/dataClient';
import { listOf } from '@/core/records';
import { ListLength } from '@/core/Util';
import { ServiceCarBrand } from '@/service/ServiceCarBrand';
import { ServiceClaimAddress } from '@/service/ServiceClaimAddress';
import {
  RequestClaimAddPetOtherContact,
  ResponseClaimPetListDataV1,
} from '@/service/ServiceClaimPet';
import { ServiceQRCodeGoods } from '@/service/ServiceQRCodeGoods';
import { Refusal } from '../refusal';
import { claimsAfter, either, rowOf } from '../replies/claimRecords';
import { serve } from '../serve';
import { claimedCars } from '../world/cars';
import { claimedAddresses, claimedPets } from '../world/claims';
import { files } from '../world/files';
import { listings } from '../world/listings';

/** The methods that both generations of clients post to, with the fields of both. */
class SharedMethods extends dataClient('serviceClaimPet', {
  list: post('GetClaimPetList', () => ({ create_time: either })).giving(() =>
    listOf(ResponseClaimPetListDataV1),
  ),
  add: post('PoseAddPetInfo', () => ({ ...new RequestClaimAddPetOtherContact(), pet_age: either })),
  remove: post('DeleteClaimPet', () => ({ pet_id: '', id: '' })),
  removeAddress: post(
    'DeleteClaimAddress',
    () => ({ address_id: '', id: '' }),
    'serviceClaimAddress',
  ),
}) {}

export default [
  serve(ServiceClaimAddress, {
    UpdateAddressInfo_V1: ({ user, request }) => claimedAddresses.add(user.id, request).id,
    // The order of the spreads decides which value wins: rowOf replaces details of the same name,
    // and the last three fields replace both. The nickname and phone are read from the user at the
    // time of the request, not from the claim.
    GetAddressDetail: ({ user, request }) =>
      claimsAfter(claimedAddresses.of(user.id), request.create_time).map((claim) => ({
        ...claim.details,
        ...rowOf(claim),
        is_stop: claim.isStopped,
        nick_name: user.profile.nick_name,
        phone: user.phone,
      })),
  }),

  serve(SharedMethods, {
    GetClaimPetList: ({ user, request }) =>
      claimsAfter(claimedPets.of(user.id), request.create_time).map((pet) => ({
        ...pet.details,
        ...rowOf(pet),
      })),
    // Every picture sent is stored, but only the id of the last one goes into the claim. Without
    // pictures, at(-1) gives undefined and pet_head becomes an empty string.
    PoseAddPetInfo({ user, request, files: pictures }) {
      // The form shows the last picture.
      const pet_head = pictures.map(files.add).at(-1) ?? '';
      // A request without an age is kept with age 0. pet_head stands after the spread, so a field
      // of that name in the request cannot replace the stored picture's id.
      claimedPets.add(user.id, { ...request, pet_age: request.pet_age ?? 0, pet_head });
      return { succ: true };
    },
    // The id may come in either field. The test is || and not ??, because an unused field can be
    // an empty string: pet_id '' with id 'p7' removes 'p7', where ?? would pass on the ''.
    DeleteClaimPet: ({ user, request }) =>
      claimedPets.remove(user.id, request.pet_id || request.id),
    DeleteClaimAddress: ({ user, request }) =>
      claimedAddresses.remove(user.id, request.address_id || request.id),
  }),

  serve(ServiceCarBrand, {
    GetClaimCarBrandList: ({ user, request }) =>
      claimsAfter(claimedCars.of(user.id), request.create_time).map((car) => ({
        ...car.details,
        ...rowOf(car),
        car_color: car.details.color,
        auth_status: car.status,
        bind_code_count: car.codes.size,
      })),
    DeleteCarBrand: ({ user, request }) => claimedCars.remove(user.id, request.id),
    // own looks the car up with the user's id before bind gets it.
    BindSmallProgram: ({ user, request: { car_brand_id, scene, scene_label } }) =>
      claimedCars.bind(claimedCars.own(user.id, car_brand_id), scene, scene_label),
    GetCardBrandBindSmallProgram: ({ user, request }) =>
      [...claimedCars.own(user.id, request.car_brand_id).codes].map(([scene, scene_label]) => ({
        scene,
        scene_label,
      })),
    // delete tells whether the scene was there, so removing the same scene a second time ends in
    // the refusal.
    DeleteCardBrandBindSmallProgram({ user, request: { car_brand_id, scene } }) {
      const { codes } = claimedCars.own(user.id, car_brand_id);
      if (!codes.delete(scene)) throw new Refusal('此二维码尚未绑定！');
    },
  }),

  serve(ServiceQRCodeGoods, {
    // Goods that are sold as a code. What is sent by post is near everybody.
    GetQRCodeGoodsList: () =>
      listings
        .onMarket()
        .filter(({ isGoods, name }) => isGoods && name.includes('码'))
        .slice(0, ListLength)
        .map((listing) => ({
          store_id: listing.id,
          good_image: listing.cover,
          goods_name: listing.name,
          good_price: listing.price,
          shop_name: listing.store.title,
          card_use_shop: listing.shopName,
          time_bucket: listing.validity,
          card_type: listing.cardType,
        })),
  }),
];
