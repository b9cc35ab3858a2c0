import { randomUUID } from 'node:crypto';
import { ScanCodeType } from '@/core/enumerations';
import { addControls } from '../control';
import { addCodeKind } from './codeKinds';
import { people } from './people';
import { normalCode } from './things';

/** A car plate that its owner has claimed. */
interface Car {
  readonly id: string;
  readonly plate: string;
  readonly ownerId: string;
  readonly isCertified: boolean;
  /** What the move-car codes behind its windscreen say. */
  readonly codes: string[];
}

const cars = new Map<string, Car>();

export const claimedCars = {
  add(car: Omit<Car, 'id'>): Car {
    const claimed = { id: randomUUID(), ...car };
    cars.set(claimed.id, claimed);
    return claimed;
  },
  find: (id: string) => cars.get(id),
  of: (ownerId: string) => [...cars.values()].filter((car) => car.ownerId === ownerId),
  byPlate: (plate: string) =>
    [...cars.values()].find((car) => normalCode(car.plate) === normalCode(plate)),
  byCode: (code: string) => [...cars.values()].find(({ codes }) => codes.includes(code)),
};

addCodeKind(ScanCodeType.ScanCode_Type_MoveCar, (text) => !!claimedCars.byCode(text));

interface Claim {
  owner: string;
  plate: string;
  isCertified?: boolean;
  codes?: string[];
}

addControls({
  /** A person, named by id or phone number, has claimed a plate. */
  car: ({ owner, plate, isCertified = true, codes = [] }: Claim) =>
    claimedCars.add({ ownerId: people.named(owner).id, plate, isCertified, codes }).id,
});
