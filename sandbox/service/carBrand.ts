/*
 * Shows what is publicly known of a car and lets people claim it or fill in its facts. Facts
 * belong to the plate and live in the library, while a claim adds the owner's public card. Both
 * lookups end in the same public detail, and both ways to change a car go through one method, told
 * apart by the type.
 */
import { ScanUpdateMode, ServiceCarBrand } from '@/service/ServiceCarBrand';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { claimedCars } from '../world/cars';
import { kindOf, thingOf } from '../world/codeKinds';
import { whatIsGiven } from '../world/contributions';
import { library } from '../world/library';
import { people } from '../world/people';
import { publicCard } from '../world/strangers';
import { things } from '../world/things';

/**
 * Turns a plate into its thing, and refuses a code of any other kind.
 */
function carOf(plate: string) {
  if (kindOf(plate) !== library.cars.kind) throw new Refusal('请输入正确的车牌号');
  return thingOf(plate);
}

/** What anybody may know of a car, and of whoever has claimed it. */
function publicDetail(plate: string) {
  const thing = carOf(plate);
  const claim = claimedCars.byPlate(plate);
  const car = { ...library.cars.of(thing), id: claim?.id ?? thing.detailId };
  if (!claim) return car;
  const owner = people.find(claim.ownerId);
  // These four are taken out to be sent under `claimant_` names; the rest of the card goes out as
  // it is and wins over a car's field of the same name.
  const { age, constellation, profession, industry, ...card } = publicCard(owner);
  return {
    ...car,
    identity: claim.details.identity,
    ...card,
    claimant_age: age,
    claimant_constellation: constellation,
    claimant_profession: profession,
    claimant_industry: industry,
    claimant_labels: owner.profile.labels,
  };
}

export default serve(ServiceCarBrand, {
  GetCarBrandDetailByCodeId: ({ request }) => publicDetail(request.car_brand),
  // The id handed out is the claim's if there is one and otherwise the thing's, so both are tried
  // here.
  GetCarBrandDetailById: ({ request: { id } }) =>
    publicDetail(claimedCars.findShown(id)?.plate ?? things.find(id).code),

  UpdateCarBrandInfo({ user, request }) {
    const { car_brand, car_name, models, color, type } = request;
    if (type === ScanUpdateMode.claim) {
      claimedCars.add(user.id, request);
      return { succ: true };
    }
    if (!car_name) throw new Refusal('请确认提交信息完整');
    // `carOf` checks the plate before anything is written.
    library.cars.put(carOf(car_brand).code, whatIsGiven({ car_name, models, car_color: color }));
    return { succ: true };
  },
});
