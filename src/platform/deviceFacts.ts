/*
 * Gathers facts about the phone, the app and its settings from several Expo modules into one flat
 * record. The few that need waiting for are asked for together, and the rest are read at once.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { getCalendars, getLocales } from 'expo-localization';
import { getIpAddressAsync } from 'expo-network';
import { Platform } from 'react-native';

const isAndroid = Platform.OS === 'android';

/** What the phone tells of itself. Facts that only Android has are empty elsewhere. */
export async function readDeviceFacts() {
  // Elsewhere the list is empty, which leaves all three undefined, and the defaults below take
  // over.
  const [installed, updated, maxMemory] = isAndroid
    ? await Promise.all([
        Application.getInstallationTimeAsync(),
        Application.getLastUpdateTimeAsync(),
        Device.getMaxMemoryAsync(),
      ])
    : [];
  // Expo promises at least one locale and one calendar, so neither needs a check.
  const [locale] = getLocales();
  const [calendar] = getCalendars();
  // What the phone does not know comes as an empty string instead of null, while an unknown clock
  // format counts as 24 hours. Both install times are milliseconds since 1970.
  return {
    apiLevel: Device.platformApiLevel ?? '',
    applicationName: Application.applicationName ?? '',
    brand: Device.brand ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    bundleId: Application.applicationId ?? '',
    deviceCountry: locale.regionCode ?? '',
    deviceId: Device.modelId ?? Device.productName ?? '',
    deviceLocale: locale.languageTag,
    deviceName: Device.deviceName ?? '',
    firstInstallTime: installed?.getTime() ?? '',
    freeDiskStorage: Paths.availableDiskSpace,
    is24Hour: calendar.uses24hourClock ?? true,
    isEmulator: !Device.isDevice,
    isTablet: Device.deviceType === Device.DeviceType.TABLET,
    lastUpdateTime: updated?.getTime() ?? '',
    manufacturer: Device.manufacturer ?? '',
    maxMemory: maxMemory ?? '',
    readableVersion: Application.nativeApplicationVersion ?? '',
    storageSize: Paths.totalDiskSpace,
    systemName: Device.osName ?? '',
    systemVersion: Device.osVersion ?? '',
    timezone: calendar.timeZone ?? '',
    totalMemory: Device.totalMemory ?? '',
    userAgent: '',
  };
}

/** A phone without a network has no address, but all other facts. */
export const getIPAddress = async () => (isAndroid ? getIpAddressAsync().catch(() => '') : '');
