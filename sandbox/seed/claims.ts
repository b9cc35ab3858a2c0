import { RelationType } from '@/core/enumerations';
import { ClaimAddressType, HomeIdentity } from '@/service/ServiceClaimAddress';
import { CertifyState } from '@/service/ServiceClaimCertFile';
import { PetBreedState, PetSex } from '@/service/ServiceClaimPet';
import { colors, type Picture } from '../pictures/draw';
import { portraits } from '../pictures/people';
import { addPhoto } from '../pictures/things';
import { claimCar, claimedCars } from '../world/cars';
import { certifications } from '../world/certifications';
import { claimedAddresses, claimedPets } from '../world/claims';
import { labelOf, newCode } from '../world/codeKinds';
import { fillHealthFile, healthFiles } from '../world/healthFiles';
import { specimens } from '../world/specimens';
import { upload } from './health';
import { cast } from './people';

function claimPlaces(ownerId: string): void {
  const region = { province: '上海市', city: '上海市', county: '徐汇区' };
  claimedAddresses.add(ownerId, {
    ...region,
    address: '枫林路66号5楼',
    address_type: ClaimAddressType.company,
    company_name: '小雨插画工作室',
    company_identity: '主理人',
    business_hours: '10:00至18:00',
    company_tele_phone: '021-55550166',
    company_duty_paragraph: '91310000MA0000001X',
  });
  const home = { ...region, address: '桂花路18号302室', home_identity: HomeIdentity.tenant };
  claimedAddresses.add(ownerId, home).status = CertifyState.Success;
}

/** One plate is still to be proved; the neighbour's has a code that anybody can scan. */
function claimCars(owner: string, contact: string): void {
  const car = { models: '两厢 1.2T', color: '白色', contact };
  const own = claimCar({ owner, plate: '沪D6R520', isCertified: false, ...car });
  const neighbours = claimedCars.of(cast.老周.id);
  for (const bound of [own, ...neighbours]) {
    const text = newCode.moveCar();
    claimedCars.bind(bound, labelOf(text), '前挡风玻璃');
    if (bound !== own) specimens.show({ kind: '挪车码', title: `老周的${bound.plate}`, text });
  }
}

async function claimGrandmother(): Promise<void> {
  const { 小雨: me, 阿杰: friend, 安琪: rescuer } = cast;
  const file = healthFiles.addMember(me, {
    name: '林奶奶',
    address: '浙江省杭州市西湖区青竹巷7号',
    phone_number: me.phone,
    emergency_medicine: '速效救心丸',
    head_image_id: [await upload(me, 'serviceCaseReport', portraits[11] as Picture)],
  });
  file.save({
    patient_sex: 0,
    patient_birthday: '1944-02-09',
    patient_blood_type: 1,
    medicine_allergy_history: '磺胺类',
    special_medicine_record: '冠心病',
    medicine_recent: '阿司匹林肠溶片',
  });
  const text = newCode.band();
  fillHealthFile(file, {
    band: labelOf(text),
    contacts: [
      { name: '林小雨', phone: me.phone, relation_type: RelationType.RelationType_Family },
      { name: '王杰', phone: friend.phone, relation_type: RelationType.RelationType_Friend },
    ],
    visits: [
      {
        clinic_time: '2025-01-16 00:00:00',
        clinic_hospital: '青竹巷社区医院',
        clinic_description: '晨练后胸闷，休息后缓解',
      },
    ],
  });
  certifications.settle(rescuer, 'role', { small_program_user_identity_type: 2 });
  specimens.show({ kind: '守护手环', title: '林奶奶（安琪可以看病例）', text });
}

/** What the first person has claimed, and bound codes for the sandbox's page. */
export default async function seedClaims(): Promise<void> {
  const { id, phone } = cast.小雨;
  claimPlaces(id);
  claimCars(id, phone);
  const pet_head = await addPhoto('cat-fill', colors.orange);
  claimedPets.add(id, {
    pet_head,
    pet_name: '年糕',
    pet_type: '猫',
    pet_varieties: '橘猫',
    pet_age: 3,
    pet_color: '橘白',
    pet_sex: PetSex.female,
    pet_birth: PetBreedState.emasculated,
  });
  await claimGrandmother();
}
