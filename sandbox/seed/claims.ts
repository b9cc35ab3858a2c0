/*
 * Gives the first person and the merchant their claimed addresses, cars and pets, and sets up a
 * relative's health file with a bound band. `seedClaims` handles the first person's places, cars
 * and pet in turn, then the relative's file and the merchant's claims side by side. Codes for
 * scanning are bound to their car or file first and then handed to `specimens` with the same text.
 * The cast must be there already, and so must the neighbour's cars.
 */
import { messageOf, RecogType } from '@/core/documents';
import { RelationType } from '@/core/enumerations';
import { ClaimAddressType, HomeIdentity } from '@/service/ServiceClaimAddress';
import { CertifyState } from '@/service/ServiceClaimCertFile';
import { PetBreedState, PetSex } from '@/service/ServiceClaimPet';
import { RescuerRole } from '@/service/ServiceUserCertifiedInfo';
import { documentSpecimen } from '../pictures/codes';
import { colors, type Picture } from '../pictures/draw';
import { portraits } from '../pictures/people';
import { addPhoto } from '../pictures/things';
import { claimCar, claimedCars } from '../world/cars';
import { certifications } from '../world/certifications';
import { claimedAddresses, claimedPets } from '../world/claims';
import { labelOf, newCode } from '../world/codeKinds';
import { fillHealthFile, healthFiles } from '../world/healthFiles';
import type { Person } from '../world/people';
import { documentKinds, sampleHolder, specimens } from '../world/specimens';
import { upload } from './health';
import { cast } from './people';

/**
 * Exported so that other code can mean the merchant's car without repeating the plate.
 */
export const merchantsPlate = '沪B2C918';

/** What a tenant has handed in. */
async function papersOf(tenant: Person, address: string) {
  // The fields are encoded into the specimen's message, and the drawing is uploaded in the
  // tenant's own name.
  const paper = (title: string, fields: Record<string, string>, hasPortrait = false) =>
    upload(tenant, 'serviceClaimCertFile', documentSpecimen(title, messageOf(fields), hasPortrait));
  // A type without an entry in `documentKinds` falls back to an empty title and no fields instead
  // of failing on the lookup.
  const side = (type: number) => {
    const { title = '', fields, hasPortrait } = documentKinds[type] ?? {};
    return paper(title, fields?.(sampleHolder) ?? {}, hasPortrait);
  };
  // The uploads run together, and the destructuring relies on their order: front, back, lease.
  const [front_photo, back_photo, house_property_card] = await Promise.all([
    side(RecogType.RecogTypeIDCardFront),
    side(RecogType.RecogTypeIDCardBack),
    paper('房屋租赁合同', { 承租人: sampleHolder.name, 房屋地址: address, 租期: '两年' }),
  ]);
  return { front_photo, back_photo, house_property_card };
}

async function claimPlaces(owner: Person): Promise<void> {
  const region = { province: '上海市', city: '上海市', county: '徐汇区' };
  claimedAddresses.add(owner.id, {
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
  const proved = claimedAddresses.add(owner.id, home);
  // The claim is changed in place after `add`, so this depends on `add` handing back the stored
  // record itself. The proof follows once the papers are uploaded, and the lease among them names
  // the same address as the claim.
  proved.status = CertifyState.Success;
  proved.proof = { time: Date.now(), documents: await papersOf(owner, home.address) };
}

async function claimForMerchant({ id, phone }: Person): Promise<void> {
  claimedAddresses.add(id, {
    ...{ province: '上海市', city: '上海市', county: '黄浦区', address: '人民大道28号1楼' },
    address_type: ClaimAddressType.company,
    company_name: '安琪咖啡商行',
    company_identity: '店长',
    business_hours: '9:00至22:00',
    company_tele_phone: '021-55550128',
    company_duty_paragraph: '91310000MA0000002X',
  });
  claimCar({
    owner: id,
    plate: merchantsPlate,
    models: '厢式 1.5L',
    color: '棕色',
    contact: phone,
  });
  claimedPets.add(id, {
    pet_head: await addPhoto('dog-fill', '#9A6B4A'),
    pet_name: '摩卡',
    pet_type: '狗',
    pet_varieties: '贵宾',
    pet_age: 2,
    pet_color: '棕色',
  });
}

/** One plate is still to be proved; the neighbour's has a code that anybody can scan. */
function claimCars(owner: string, contact: string): void {
  const car = { models: '两厢 1.2T', color: '白色', contact };
  // Uncertified by an explicit flag; the merchant's car is claimed without one.
  const own = claimCar({ owner, plate: '沪D6R520', isCertified: false, ...car });
  // If the neighbour has no car at this point, the list is empty: only the person's own car gets a
  // code, and no specimen is shown.
  const neighbours = claimedCars.of(cast.老周.id);
  for (const bound of [own, ...neighbours]) {
    // Each car gets a fresh text. The label taken from it binds the car, and the specimen shows
    // the full text, so scanning leads back to that car.
    const text = newCode.moveCar();
    claimedCars.bind(bound, labelOf(text), '前挡风玻璃');
    if (bound !== own) specimens.show({ kind: '挪车码', title: `老周的${bound.plate}`, text });
  }
}

async function claimGrandmother(): Promise<void> {
  const { 小雨: me, 阿杰: friend, 安琪: rescuer } = cast;
  // The relative is added as a member under the first person and carries that person's phone
  // number. `as Picture` checks nothing at run time, so `portraits` needs at least twelve entries
  // for the head image.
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
    food_allergy_history: '海鲜',
    special_medicine_record: '冠心病',
    medicine_recent: '阿司匹林肠溶片',
    health_product_recent: '钙片',
  });
  const text = newCode.band();
  // The band's label comes from the same text as the specimen below, which ties the two together.
  // Both contacts take their phones from the cast and follow any change there.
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
  // The pass bears the merchant's name and is uploaded as her file, since the role is settled for
  // her and not for the holder of the health file.
  const pass = documentSpecimen(
    '急救员证',
    messageOf({ 姓名: '安琪', 单位: '黄浦区急救站' }),
    true,
  );
  certifications.settle(rescuer, 'role', {
    small_program_user_identity_type: RescuerRole.medicalStaff,
    identity_photos: [await upload(rescuer, 'serviceUserCertifiedInfo', pass)],
  });
  // Shown last, when the band is bound and the role is settled, because the title promises that
  // she can see the cases.
  specimens.show({ kind: '守护手环', title: '林奶奶（安琪可以看病例）', text });
}

/** What the first person and the merchant have claimed, and bound codes for the sandbox's page. */
export default async function seedClaims(): Promise<void> {
  const { id, phone } = cast.小雨;
  await claimPlaces(cast.小雨);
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
  // These two may overlap because they write different records: one the relative's file and the
  // merchant's role, the other the merchant's address, car and pet.
  await Promise.all([claimGrandmother(), claimForMerchant(cast.安琪)]);
}
