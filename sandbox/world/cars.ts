import { ScanCodeType } from '@/core/enumerations';
import { CarIdentity, RequestUpdateCarBrandInfo } from '@/service/ServiceCarBrand';
import { CertifyState } from '@/service/ServiceClaimCertFile';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { Claim, Claims } from './claims';
import { addCodeKind, isPlate, isPrinted, labelOf } from './codeKinds';
import { whatIsGiven } from './contributions';
import { library } from './library';
import { people } from './people';
import { normalCode } from './things';

const { ScanCode_Type_Car_Brand, ScanCode_Type_MoveCar } = ScanCodeType;

type Details = RequestUpdateCarBrandInfo;

/** A car plate that somebody has claimed. */
export class Car extends Claim<Details> {
  /** The move-car codes behind its windscreen: the name of each by the end of what it says. */
  readonly codes = new Map<string, string>();
  readonly plate = this.title;

  constructor(ownerId: string, details: Partial<Details>) {
    const plate = normalCode(details.car_brand ?? '');
    const car = { ...new RequestUpdateCarBrandInfo(), ...details, car_brand: plate };
    super(ScanCode_Type_Car_Brand, ownerId, plate, car);
  }
}

class Cars extends Claims<Car> {
  /** Anybody may correct later what the claimant has told of the car. */
  protected override keep(car: Car): Car {
    super.keep(car);
    const { models, color: car_color } = car.details;
    if (this.byPlate(car.plate) === car) {
      library.cars.put(car.plate, whatIsGiven({ models, car_color }));
    }
    return car;
  }

  /** Owner and tenant may both claim a plate, until one of them has proved it. */
  add(ownerId: string, details: Partial<Details>): Car {
    const car = new Car(ownerId, details);
    if (!isPlate(car.plate)) throw new Refusal('请输入正确的车牌号');
    if (this.of(ownerId).some(({ plate }) => plate === car.plate)) {
      throw new Refusal('您已认领过该车牌');
    }
    this.checkUnproved(car);
    return this.keep(car);
  }

  /** Without any check. */
  put = (car: Car) => this.keep(car);

  checkUnproved(car: Car): void {
    if (
      this.all().some((other) => other !== car && other.plate === car.plate && other.isCertified)
    ) {
      throw new Refusal('该车牌已被他人认证');
    }
  }

  /** The claim that strangers meet: a proved one before the earliest. */
  byPlate(plate: string): Car | undefined {
    const rivals = this.all().filter((car) => car.plate === normalCode(plate) && !car.isStopped);
    return rivals.find((car) => car.isCertified) ?? rivals[0];
  }

  /** By the claim's id, unless its owner has switched it off. */
  findShown = (id: string) => this.all().find((car) => car.id === id && !car.isStopped);

  /** By the whole text of a move-car code or by its end. */
  byCode = (code: string) => this.all().find(({ codes }) => codes.has(labelOf(code)));

  bind(car: Car, label: string, name: string): void {
    if (!isPrinted(ScanCode_Type_MoveCar, label)) throw new Refusal('这不是挪车码');
    if (this.byCode(label)) throw new Refusal('此二维码已被绑定');
    if (!name.trim()) throw new Refusal('请输入一个二维码名称！');
    car.codes.set(label, name);
  }
}

export const claimedCars = new Cars(ScanCode_Type_Car_Brand);

interface CarOrder extends Partial<Details> {
  /** By id or phone number. */
  owner: string;
  plate: string;
  isCertified?: boolean;
  /** What its move-car codes say. */
  codes?: string[];
}

/** Move-car codes that the app's makers have not printed. */
const otherCodes = new Set<string>();
addCodeKind(ScanCode_Type_MoveCar, (text) => otherCodes.has(text));

export function claimCar({ owner, plate, isCertified = true, codes = [], ...details }: CarOrder) {
  const given = { identity: CarIdentity.owner, ...details, car_brand: plate };
  const car = claimedCars.put(new Car(people.named(owner).id, given));
  if (isCertified) car.status = CertifyState.Success;
  for (const code of codes) {
    otherCodes.add(code);
    car.codes.set(labelOf(code), '前挡风玻璃');
  }
  return car;
}

addControls({
  /** A person has claimed a plate, and proved it unless `isCertified` says no. */
  car: (order: CarOrder) => claimCar(order).id,
});
