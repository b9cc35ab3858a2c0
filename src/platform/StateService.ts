import { AppEvents, ServiceEvents, toast } from '@/core/events';
import { Util } from '@/core/Util';
import { AccessRight } from './AccessRight';
import { AppStateService } from './AppStateService';
import { type Address, geocoder, locationEngine } from './location';
import type { Fix } from './position';

type Snake<K extends string> = K extends `${infer Head}${infer Tail}`
  ? `${Head extends Lowercase<Head> ? Head : `_${Lowercase<Head>}`}${Snake<Tail>}`
  : K;

/** `cityCode` as the map service says, and `city_code` as the server does. */
type DetailAddress = Address & { [K in keyof Address as Snake<K>]: string };

export class LocationData {
  location: Fix = { accuracy: 0, latitude: 0, longitude: 0, direction: 0 };
  /** The place was found at least once. */
  hasInit = false;
  detailAddress?: DetailAddress;
}

type LocationCallback = (data: LocationData) => void;
type Timer = ReturnType<typeof setTimeout>;

const distanceFilter = 50;
const geocodeDelay = 300;
const stopDelay = 60_000;
const relocateDelay = 600_000;
const longestWait = 5000;

const data = new LocationData();
/** Those who wait for the next address. */
const waiting = new Set<(isFound: boolean) => void>();
let locationCallback: LocationCallback | null = null;
let locationListener: { remove(): void } | null = null;
let geocodeTimer: Timer | undefined;
let geoTimer: Timer | undefined;
let geoStopTimer: Timer | undefined;

const inBothSpellings = (address: Address) =>
  Object.fromEntries(
    Object.entries(address).flatMap(([name, value]) => [
      [name, value],
      [name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`), value],
    ]),
  ) as DetailAddress;

function receiveFix(fix: Fix): void {
  data.location = fix;
  data.hasInit = true;
  console.log(
    'StateService Location:',
    `getGeolocation 经度：${fix.longitude} 纬度：${fix.latitude}`,
  );
  clearTimeout(geocodeTimer);
  geocodeTimer = setTimeout(() => findAddress(fix), geocodeDelay);
}

async function findAddress(fix: Fix): Promise<void> {
  let address: Address | undefined;
  try {
    address = await geocoder.reverse(fix.latitude, fix.longitude);
  } catch (error) {
    console.log('Geocode.reverse error:', error);
  }
  // A newer fix brings an address of its own.
  if (fix !== data.location) return;
  if (address) {
    data.detailAddress = inBothSpellings(address);
    AppEvents.emit(ServiceEvents.getDetailAddressSuccess);
    locationCallback?.(data);
  }
  for (const answer of waiting) answer(address !== undefined);
  canStopLocation();
}

function canStopLocation(): void {
  if (!locationCallback) locationEngine.stop();
}

/** However often it starts, one listener hears the engine. */
async function startEngine(): Promise<void> {
  clearTimeout(geoStopTimer);
  try {
    await locationEngine.init();
    if (!AppStateService.isActive()) return;
    locationEngine.stop();
    locationEngine.setOptions({ gps: true, distanceFilter });
    locationListener ??= locationEngine.addLocationListener(receiveFix);
    locationEngine.start();
  } catch (error) {
    console.log('location engine:', error);
  }
}

function getGeolocation(): void {
  void startEngine();
  geoStopTimer = setTimeout(canStopLocation, stopDelay);
}

function followAppState(state: string): void {
  if (state === 'active') getGeolocation();
  if (state !== 'background') return;
  clearTimeout(geoTimer);
  clearTimeout(geoStopTimer);
  locationEngine.stop();
  locationListener?.remove();
  locationListener = null;
}

/** Knows where the user is. */
export const StateService = {
  getDetailAddressSuccess: ServiceEvents.getDetailAddressSuccess,

  /** Locates anew. Answers after the next address, or after a while without one. */
  initService(): Promise<boolean> {
    AppStateService.addAppStateChangeCallback(followAppState);
    void startEngine();
    return new Promise((resolve) => {
      const answer = (isFound: boolean) => {
        clearTimeout(timer);
        waiting.delete(answer);
        resolve(isFound);
      };
      const timer = setTimeout(answer, longestWait, false);
      waiting.add(answer);
    });
  },

  /** Where the user was found last, if at all. */
  lastFix: () => (data.hasInit ? data.location : undefined),

  /** What is known of the place, once there is something to know: see `hasInit`. */
  async getLocationData(): Promise<LocationData> {
    await StateService.checkLocationAccessRight();
    return data;
  },

  /** Asks for the right to locate, and locates unless the address is known already. */
  async checkLocationAccessRight(): Promise<boolean> {
    if (!(await AccessRight.accessRightCheck(AccessRight.location))) {
      toast('请允许Lumo访问您的位置信息');
      return false;
    }
    if (data.detailAddress && data.location.longitude !== 0) return false;
    const isFound = await StateService.initService();
    if (!data.hasInit) toast('暂时无法获取您的位置');
    return isFound;
  },

  /** Locates without asking anybody for the right to. */
  async checkLocationRight(): Promise<boolean> {
    const isRefused =
      Util.isIOSPlatform() && !(await AccessRight.accessRightCheck(AccessRight.location, false));
    return isRefused ? false : StateService.initService();
  },

  /** Follows the user: calls back now and after every new address, until it is given `null`. */
  initLocationCallback(callback: LocationCallback | null): void {
    locationCallback = callback;
    if (callback) {
      callback(data);
      void startEngine();
    } else {
      locationEngine.stop();
      clearTimeout(geoTimer);
      geoTimer = setTimeout(getGeolocation, relocateDelay);
    }
  },
};
