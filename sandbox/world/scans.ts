import { randomUUID } from 'node:crypto';
import { addControls } from '../control';
import { thingOf } from './codeKinds';
import { addressAt } from './geography';
import { byNewest, nextTime } from './paging';
import { people } from './people';
import type { Spot } from './places';
import type { Thing } from './things';

export interface ScanPlace extends Spot {
  province: string;
  city: string;
  district: string;
  street: string;
  address: string;
}

/** A person has scanned a thing. Scanning it again renews time and place. */
export interface Scan {
  /** The person's meet id at this thing. */
  readonly id: string;
  readonly personId: string;
  readonly thing: Thing;
  time: number;
  place: ScanPlace;
  /** Nobody else may learn of it. */
  isHidden: boolean;
}

const all = new Map<string, Scan>();

const newestFirst = (keep: (scan: Scan) => boolean) =>
  [...all.values()].filter(keep).sort(byNewest);

export const scans = {
  byId: (id: string) => all.get(id),
  /** A person's footprint. */
  of: (personId: string) => newestFirst((scan) => scan.personId === personId),
  at: (thing: Thing) => newestFirst((scan) => scan.thing === thing),
  find: (personId: string, thing: Thing | undefined) =>
    scans.of(personId).find((scan) => scan.thing === thing),
  remove: (id: string) => void all.delete(id),

  record(personId: string, thing: Thing, place: ScanPlace, time = nextTime()): Scan {
    const known = scans.find(personId, thing);
    const scan = known ?? { id: randomUUID(), personId, thing, isHidden: false, place, time };
    all.set(scan.id, scan);
    return Object.assign(scan, { place, time });
  },
};

interface ScanOrder extends Partial<Spot> {
  /** By id or phone number. */
  person: string;
  code: string;
  time?: number;
  isHidden?: boolean;
}

/** A scan that somebody made elsewhere, or earlier. */
export function addScan(order: ScanOrder): Scan {
  const { person, code, time, isHidden = false, latitude = 31.2304, longitude = 121.4737 } = order;
  const place = { latitude, longitude, ...addressAt(latitude, longitude) };
  const scan = scans.record(people.named(person).id, thingOf(code), place, time);
  return Object.assign(scan, { isHidden });
}

addControls({ scan: (order: ScanOrder) => addScan(order).id });
