/*
 * Seeds several claims for a single owner and returns label entries that carry the new ids. The
 * addresses, pet and car are kept in variables for that reason, while the family member and the
 * listing are only seeded.
 */
import { CommonType } from '@/core/enumerations';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const owner = me.id;
  const company = {
    company_name: '云杉商贸有限公司',
    company_tele_phone: '021-55550166',
    business_hours: '8:30至19:00',
  };
  // The same company object is spread here and into ClaimInfoCompanyLabel, so the texts stay
  // equal; the label repeats the phone under company_telephone.
  const firm = await control('claimAddress', { owner, address_type: 1, ...company });
  const home = await control('claimAddress', { owner, home_identity: 1 });
  const pet = await control('claimPet', { owner, pet_varieties: '哈士奇', pet_age: 2 });
  const car = await control('car', {
    owner,
    plate: '沪F00001',
    models: '两厢',
    color: '白色',
    contact: me.phone,
    codes: [await control('newCode', { kind: 'moveCar' })],
  });
  await control('familyMember', { owner, phone_number: '13800001234' });
  await control('listing', {
    seller: owner,
    kind: CommonType.CommonType_Goods,
    name: '挪车码贴纸',
  });
  return {
    ClaimInfoAddressLabel: { data: { id: home, title: '幸福路8号2号楼' } },
    ClaimInfoCarCodeLabel: { data: { id: car, title: '沪F00001' } },
    ClaimInfoCompanyLabel: { data: { id: firm, ...company, company_telephone: '021-55550166' } },
    ClaimInfoPetLabel: { data: { id: pet, title: '黑子' } },
    GetQRCode: { claimId: car },
  };
};
export default samples;
