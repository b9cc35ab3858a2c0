import { addControls } from '../control';
import { people } from './people';

/** The plate that the guardian watches over for a person; empty when it rests. */
export const protections = {
  of: (personId: string) => people.find(personId).profile.protect_car_brand,

  /** Guards a plate, or ends that. */
  toggle(personId: string, plate: string): void {
    const { profile } = people.find(personId);
    profile.protect_car_brand = profile.protect_car_brand === plate ? '' : plate;
  },
};

addControls({
  /** A person, named by id or phone number, has scanned a plate to have it guarded. */
  guard: ({ owner, plate }: { owner: string; plate: string }) =>
    protections.toggle(people.named(owner).id, plate),
});
