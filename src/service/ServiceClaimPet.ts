import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient, uploadWith } from '@/core/serviceClient';

export const PetSex = { male: 0, female: 1 } as const;

export const PetBreedState = { mating: 0, emasculated: 1 } as const;

export class RequestClaimPetlistV1 {
  /** That of the last row held, 0 for all. */
  create_time = 0;
}

export class ResponseClaimPetListDataV1 {
  id = '';
  /** Is read like a person's portrait. */
  pet_head = '';
  pet_name = '';
  pet_varieties = '';
  pet_age = 0;
  /** `PetSex` */
  pet_sex = 0;
  /** `PetBreedState` */
  pet_birth = 0;
  deactivate = false;
  create_time = 0;
  pet_color = '';
}

export class ResponseClaimPetListV1 extends BaseResponse {
  data = listOf(ResponseClaimPetListDataV1);
}

export class RequestClaimAddPetOtherContact {
  pet_name = '';
  /** The kind of animal. */
  pet_type = '';
  pet_varieties = '';
  /** Travels as it was typed. */
  pet_age: number | string = 0;
  pet_color = '';
  pet_sex = 0;
  pet_birth = 0;
}

export class AddPetOtherContactRespData {
  succ = false;
}

export class ResponseClaimAddPetOtherContact extends BaseResponse {
  data = new AddPetOtherContactRespData();
}

export class RequestDeleteClaimPet {
  pet_id = '';
}

export class ServiceClaimPet extends serviceClient('serviceClaimPet', {
  GetClaimPetList: call(RequestClaimPetlistV1, ResponseClaimPetListV1),
  PoseAddPetInfo: uploadWith(RequestClaimAddPetOtherContact, ResponseClaimAddPetOtherContact, {
    isOnce: true,
  }),
  DeleteClaimPet: call(RequestDeleteClaimPet, BaseResponse),
}) {}
