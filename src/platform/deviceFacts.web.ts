/*
 * Fills the same record as on a phone from what the browser tells and from the app's
 * configuration; what a page cannot learn is empty, zero or false.
 */
import { expo } from '../../app.json';
import type { readDeviceFacts as readPhoneFacts } from './deviceFacts';

/** What only some browsers tell. */
interface Told extends Navigator {
  /**
   * In gigabytes; the result is in bytes, so 8 becomes 8,589,934,592.
   */
  deviceMemory?: number;
  userAgentData?: { platform: string; mobile: boolean; brands: { brand: string }[] };
}

export const readDeviceFacts: typeof readPhoneFacts = async () => {
  const { deviceMemory, userAgentData, language, storage, userAgent } = navigator as Told;
  // Browsers have this only on secure pages; without it both sizes are 0.
  const space = await storage?.estimate();
  // The hour has to be asked for: without it the resolved options say nothing about hour12.
  const { timeZone, hour12 } = new Intl.DateTimeFormat(language, {
    hour: 'numeric',
  }).resolvedOptions();
  const browser = userAgentData?.brands.at(-1)?.brand ?? 'browser';
  return {
    apiLevel: '',
    applicationName: expo.name,
    brand: browser,
    buildNumber: '',
    bundleId: expo.slug,
    deviceCountry: new Intl.Locale(language).region ?? '',
    deviceId: browser,
    deviceLocale: language,
    deviceName: browser,
    firstInstallTime: '',
    freeDiskStorage: (space?.quota ?? 0) - (space?.usage ?? 0),
    is24Hour: !hour12,
    isEmulator: false,
    isTablet: false,
    lastUpdateTime: '',
    manufacturer: '',
    maxMemory: '',
    readableVersion: expo.version,
    storageSize: space?.quota ?? 0,
    systemName: userAgentData?.platform ?? '',
    systemVersion: '',
    timezone: timeZone,
    totalMemory: (deviceMemory ?? 0) * 2 ** 30,
    userAgent,
  };
};

/** A page cannot learn its own address. */
export const getIPAddress = async () => '';
