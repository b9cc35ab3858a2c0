/*
 * Brings the app its position fixes and turns coordinates into an address. A registered native
 * module does either job when there is one, and the JavaScript here does it otherwise. In that
 * engine, fixes run from `followPosition` through `tell` to the listeners, and `stop` holds
 * whatever ends the current run. A position set in the config rules out the native engine too, so
 * that the fixed place is what listeners hear.
 */
import { Endpoints } from '@/core/config';
import { nativeModule } from './nativeModule';
import { permissionState } from './permissions';
import { type Fix, followPosition } from './position';

interface LocationEngine {
  init(): Promise<void>;
  /** The distance in metres from which a move counts as a new fix. */
  setOptions(options: { gps: boolean; distanceFilter: number }): void;
  addLocationListener(listener: (fix: Fix) => void): { remove(): void };
  /** Finds the place anew and then follows it. Asks nobody for the right to, and needs it. */
  start(): void;
  stop(): void;
}

function ownEngine(): LocationEngine {
  const listeners = new Set<(fix: Fix) => void>();
  let distance = 0;
  // Replaced twice in a run: first by a function that only marks the run as unwanted, then, once
  // the watch exists, by the one that removes it.
  let stop = () => {};
  const tell = (fix: Fix) => {
    // The copy settles who hears this fix: a listener added during the round waits for the next
    // one.
    for (const listener of [...listeners]) listener(fix);
  };

  async function follow(): Promise<void> {
    // Told once, before `start` returns, so listeners must have been added by then. No permission
    // is read on this path.
    if (Endpoints.position) return tell({ ...Endpoints.position, accuracy: 0, direction: 0 });
    let isWanted = true;
    stop = () => {
      isWanted = false;
    };
    // `stop` may have been called while the permission was being read; then no watch is opened.
    if ((await permissionState('location')) !== 'authorized' || !isWanted) return;
    const leave = await followPosition(distance, (fix) => {
      if (isWanted) tell(fix);
    });
    // Stopped while the watch was still being set up: it is removed at once, since nobody else
    // holds its handle.
    if (isWanted) stop = leave;
    else leave();
  }

  return {
    init: async () => {},
    setOptions: ({ distanceFilter }) => {
      // Read when a watch is opened, so a running one keeps its old distance until the next
      // `start`.
      distance = distanceFilter;
    },
    addLocationListener(listener) {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
    start() {
      // Ends the run before, so that starting twice doesn't report each fix twice.
      stop();
      follow().catch((error) => console.log('location:', error));
    },
    stop: () => stop(),
  };
}

export const locationEngine = Endpoints.position
  ? ownEngine()
  : nativeModule('MapLocation', ownEngine());

/** An address as the map service writes it. */
export interface Address {
  address: string;
  country: string;
  countryCode: string;
  province: string;
  city: string;
  cityCode: string;
  district: string;
  adCode: string;
  street: string;
  streetNumber: string;
  businessCircle: string;
  description: string;
}

export const geocoder = nativeModule('MapGeocode', {
  async reverse(latitude: number, longitude: number): Promise<Address> {
    const query = `latitude=${latitude}&longitude=${longitude}`;
    const answer = await fetch(`${Endpoints.mapApi}/geocode?${query}`);
    // `fetch` resolves on an error status as well; without this the error's body would pass for an
    // address.
    if (!answer.ok) throw new Error(`geocode ${answer.status}`);
    return answer.json();
  },
});
