/*
 * Checks the rules of claims through the same service classes that clients call, with the
 * sandbox's world used to set up people, cars and codes and to look at the outcome. The tests
 * cover who may touch a claim, who wins a disputed plate, how codes are bound and freed, what
 * strangers learn, and whether the older and newer clients see the same data. as decides which
 * person a call is made for.
 */
import { expect, test } from 'vitest';
import { CommonType } from '@/core/enumerations';
import { ClaimApi } from '@/service/ClaimApi';
import { ClaimAddressApi, ClaimFamilyApi, ClaimPetApi } from '@/service/ClaimKindApis';
import { ClaimCompanyLabelApi } from '@/service/ClaimLabelApis';
import { CompanyAddressInfo, PetClaimInfo } from '@/service/records/claimRows';
import { ServiceAddressCertification } from '@/service/ServiceAddressCertification';
import { ServiceAppMoveCar } from '@/service/ServiceAppMoveCar';
import { ServiceCarBrand } from '@/service/ServiceCarBrand';
import { ServiceCarBrandCertification } from '@/service/ServiceCarBrandCertification';
import { ServiceCaseReport } from '@/service/ServiceCaseReport';
import { ServiceClaimAddress } from '@/service/ServiceClaimAddress';
import { CertifyState, ServiceClaimCertFile } from '@/service/ServiceClaimCertFile';
import { RequestClaimAddFamilylist } from '@/service/ServiceClaimFamily';
import { ServiceClaimPet } from '@/service/ServiceClaimPet';
import { ServiceQRCodeGoods } from '@/service/ServiceQRCodeGoods';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { as, withSandbox } from '../testing';
import { claimCar, claimedCars } from '../world/cars';
import { claimedAddresses, claimedPets, claims } from '../world/claims';
import { labelOf, newCode } from '../world/codeKinds';
import { files } from '../world/files';
import { healthFiles } from '../world/healthFiles';
import { putOnSale } from '../world/listings';
import { type Person, people } from '../world/people';
import { reviews } from '../world/reviews';

withSandbox();

const cars = new ServiceCarBrand();
const proofs = new ServiceCarBrandCertification();

/**
 * A one-byte private file that belongs to the given person. Proofs need one, since a picture of
 * someone else's is refused.
 */
const pictureOf = ({ id }: Person) =>
  files.addPrivate({ bytes: new Uint8Array(1), type: '', name: '', ownerId: id });

/**
 * Makes one boolean of the ways a call can end: a rejected promise and a reply with success false
 * both count as failure, anything else as success, even an empty reply.
 */
const succeeds = (call: Promise<unknown>) =>
  call.then(
    (reply) => (reply as { success?: boolean } | undefined)?.success !== false,
    () => false,
  );

test('nobody but the claimant reads, changes, proves, binds or deletes a claim', async () => {
  const [owner, other] = [people.settle({}), people.settle({})];
  const car = claimCar({ owner: owner.id, plate: '沪G00001', isCertified: false, codes: ['old'] });
  const home = claimedAddresses.add(owner.id, { address: '幸福路8号' }).id;
  const pet = claimedPets.add(owner.id, { pet_name: '黑子' }).id;
  const [id, car_brand_id, scene] = [car.id, car.id, labelOf(newCode.moveCar())];
  // The order matters, because the owner has to succeed with each call: reads and changes come
  // first, and the three that delete whole claims come last. The entries are functions so that a
  // call starts only once as has chosen the person.
  const calls: ((picture: string) => Promise<unknown>)[] = [
    () => new ServiceClaimCertFile().callGetCertifyStatus({ id }),
    (photo) =>
      proofs.callAddCertificateFileInfoVer0p1p3({ id, vehicle_license_identity_photo: photo }),
    () => proofs.callGetCarBrandCertifyInfo({ id }),
    (photo) =>
      new ServiceAddressCertification().callAddAddressCertificateFileInfo({
        id: home,
        front_photo: photo,
        back_photo: photo,
        house_property_card: photo,
      }),
    () => new ServiceAddressCertification().callGetAddressCertifyInfo({ id: home }),
    () => cars.callBindSmallProgram({ car_brand_id, scene, scene_label: '后窗' }),
    () => cars.callGetCardBrandBindSmallProgram({ car_brand_id }),
    () => cars.callDeleteCardBrandBindSmallProgram({ car_brand_id, scene: 'old' }),
    () => new ClaimApi().callDeactivateClaimItem({ id, deactivate: true }),
    (photo) => new ClaimApi().callEnsureUploadImg(id, [photo]),
    () => new ClaimCompanyLabelApi().callCompanyAddInfoLabel(home),
    () => cars.callDeleteCarBrand({ id }),
    () => new ServiceClaimAddress().callDeleteClaimAddress({ address_id: home }),
    () => new ServiceClaimPet().callDeleteClaimPet({ pet_id: pet }),
  ];
  for (const call of calls) {
    // Each person brings a picture of their own, so a stranger's refusal is due to the claim and
    // not to the picture.
    const by = (person: Person) => as(person, () => succeeds(call(pictureOf(person))));
    // The stranger goes first: once the owner has deleted a claim, a refusal would no longer show
    // anything. The call's source text serves as the message, to tell which entry failed.
    expect([await by(other), await by(owner)], String(call)).toEqual([false, true]);
  }
  expect(claims.of(owner.id)).toEqual([]);
  // Nothing is left to decide, although the owner handed in proofs along the way: their reviews
  // went with the claims.
  expect(reviews.decide(owner.id, {})).toBe(0);
});

test('a plate belongs to whoever proves it first, however it is written', async () => {
  const [first, second, late] = [people.settle({}), people.settle({}), people.settle({})];
  const claim = (person: Person, car_brand: string) =>
    as(person, () => succeeds(cars.callUpdateCarBrandInfo({ car_brand })));
  // Uses the person's first claim, which is enough here because nobody in this test gets a second
  // one.
  const prove = (person: Person, photo = pictureOf(person)) => {
    const request = { id: claims.of(person.id)[0]?.id, vehicle_license_identity_photo: photo };
    return as(person, () => succeeds(proofs.callAddCertificateFileInfoVer0p1p3(request)));
  };
  // The second spelling differs in case and has a blank at its end, yet counts as the same plate,
  // so the same person cannot claim it twice.
  expect([await claim(first, '沪g0000a'), await claim(first, '沪G0000A ')]).toEqual([true, false]);
  // While nothing is proven, another person may claim the same plate.
  expect(await claim(second, '沪G0000A')).toBe(true);
  expect(await prove(second, pictureOf(first))).toBe(false);
  expect([await prove(first), await prove(second)]).toEqual([true, true]);

  // The second claimant is decided first, although the first one claimed and proved earlier. So it
  // is the approval that settles the plate, and the first claim fails.
  reviews.decide(second.id, {});
  reviews.decide(first.id, {});
  expect(claims.of(first.id)[0]?.status).toBe(CertifyState.Fail);
  expect(claimedCars.byPlate('沪g0000a')?.ownerId).toBe(second.id);
  // Unlike the second claim above, this one comes after the plate was proven, so it is refused at
  // once.
  expect(await claim(late, '沪G0000A')).toBe(false);
});

test('a code is bound once, and is free again when its claim is gone', async () => {
  const [owner, other] = [people.settle({}), people.settle({})];
  const own = claimCar({ owner: owner.id, plate: '沪G00002', contact: owner.phone });
  const others = claimCar({ owner: other.id, plate: '沪G00003' });
  const url = newCode.moveCar();
  const bind = (person: Person, car_brand_id: string, scene = labelOf(url)) =>
    as(person, () =>
      succeeds(cars.callBindSmallProgram({ car_brand_id, scene, scene_label: '窗' })),
    );
  // A band's code is a genuine code but of the wrong kind for a car.
  expect(await bind(owner, own.id, labelOf(newCode.band()))).toBe(false);
  expect([await bind(owner, own.id), await bind(other, others.id)]).toEqual([true, false]);
  // Searched as text, so the owner's phone or id would be noticed in whatever field of the reply
  // it turned up.
  const seen = JSON.stringify(await new ServiceAppMoveCar().callGetCarInfo({ url }));
  expect(seen).toContain('沪G00002');
  expect(seen).not.toMatch(new RegExp(`${owner.phone}|${owner.id}`));
  claims.remove(owner.id, own.id);
  // The same code that was refused to this car above now binds, because the claim holding it is
  // gone.
  expect(await bind(other, others.id)).toBe(true);
});

test('only a band leads a stranger to the family', async () => {
  const [owner, finder] = [people.settle({}), people.settle({})];
  const file = healthFiles.addMember(owner, { name: '林奶奶' });
  const contact = () =>
    as(finder, () => new ServiceTemporaryContact().callContactByFamilyID({ family_id: file.id }));
  // Knowing the file's id is not enough as long as no band is bound to it.
  expect((await contact()).success).toBe(false);
  healthFiles.bindBand(file, labelOf(newCode.band()), '');
  // With the band the finder learns whom to contact, but the phone number stays empty.
  expect((await contact()).data).toMatchObject({ user_id: owner.id, phone: '' });
});

test('the shop of codes sells codes, and not all that is posted', async () => {
  const seller = people.settle({});
  // Both are posted by the same seller as the same kind of goods and differ in name alone, so the
  // kind cannot be what keeps the postcard out.
  for (const name of ['挪车码贴纸', '明信片']) {
    putOnSale({ seller: seller.id, kind: CommonType.CommonType_Goods, name });
  }
  const { data } = await as(seller, () => new ServiceQRCodeGoods().callGetQRCodeGoodsList({}));
  expect(data.map(({ goods_name }) => goods_name)).toEqual(['挪车码贴纸']);
});

test('both generations of clients meet the same claims', async () => {
  const me = people.settle({});
  const [pets, places, family] = [new ClaimPetApi(), new ClaimAddressApi(), new ClaimFamilyApi()];
  // The calls after this one are not wrapped in as, yet they go on as the same person.
  await as(me, () => pets.callAddPetInfo({ ...new PetClaimInfo(), pet_name: '黑子', pet_age: 2 }));
  const [pet] = await pets.callClaimPetList('2026-01-01 08:00:00');
  expect((await new ServiceClaimPet().callGetClaimPetList({})).data).toMatchObject([
    { pet_age: 2 },
  ]);
  // Handing back the pet's own create_time must not return the pet again, or paging would repeat
  // rows.
  expect(await pets.callClaimPetList(pet?.create_time ?? 0)).toEqual([]);
  await pets.callDeleteClaimItem(pet?.id ?? '');

  await places.callAddCompanyInfo({
    ...new CompanyAddressInfo(),
    address_type: 1,
    company_name: '云杉',
  });
  const [firm] = (await new ServiceClaimAddress().callGetAddressDetail({})).data;
  // The phone was not set above; it is expected to be the claimant's own.
  expect(firm).toMatchObject({ company_name: '云杉', phone: me.phone });
  await places.callDeleteClaimItem(firm?.id ?? '');
  expect(claims.of(me.id)).toEqual([]);

  await family.callAddFamilyInfo({ ...new RequestClaimAddFamilylist(), old_man_name: '林奶奶' });
  const [member] = await family.callClaimFamilyList('2026-01-01 08:00:00');
  const listed = await new ServiceCaseReport().callGetFamilyCaseReportList({});
  // The same id on both sides shows that a claimed family member and the health file are one
  // record, not two copies.
  expect(listed.data).toMatchObject([{ id: member?.id, name: '林奶奶' }]);
  expect(await family.callClaimFamilyList(member?.create_time ?? 0)).toEqual([]);
});
