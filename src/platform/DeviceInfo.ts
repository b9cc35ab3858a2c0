import { machine } from '@/core/machine';
import { mask } from '@/core/mask';
import { Util } from '@/core/Util';
import { getIPAddress, readDeviceFacts } from './deviceFacts';

/** The device as the server wants to know it. No phone tells its number or MAC address any more. */
async function deviceInfo() {
  const [facts, ip_address] = await Promise.all([readDeviceFacts(), getIPAddress()]);
  return {
    api_level: String(facts.apiLevel),
    brand: facts.brand,
    device_country: facts.deviceCountry,
    device_id: facts.deviceId,
    device_locale: facts.deviceLocale,
    first_install_time: String(facts.firstInstallTime),
    font_scale: String(machine.fontScale),
    free_disk_storage: String(facts.freeDiskStorage),
    storage_size: String(facts.storageSize),
    total_memory: String(facts.totalMemory),
    last_update_time: String(facts.lastUpdateTime),
    max_memory: String(facts.maxMemory),
    phone_number: '',
    system_name: facts.systemName,
    system_version: facts.systemVersion,
    timezone: facts.timezone,
    unique_id: await machine.uniqueId(),
    is_emulator: String(facts.isEmulator),
    ip_address,
    mac_address: '',
  };
}

export const DeviceInfo = {
  deviceInfo,

  /** Writes what is known of the phone to the log, without what would identify its owner. */
  async printInfo(): Promise<void> {
    const { deviceId, ...facts } = await readDeviceFacts();
    const told = {
      ...facts,
      deviceId: mask(deviceId),
      uniqueId: mask(await machine.uniqueId()),
      model: machine.model,
      fontScale: machine.fontScale,
    };
    const lines = Object.entries(told).map(([name, value]) => `${name}:${value}`);
    console.log(['printInfo:', ...lines.sort()].join('\n'));
  },
};

/** Fills the fields that end many requests. */
export async function fillDeviceReport<T extends object>(request: T): Promise<T> {
  return Object.assign(request, await deviceInfo());
}

/** The channel over which the server pushes to this phone. */
export function pushType(): string {
  if (machine.os !== 'ios') return machine.os;
  return Util.isDebug() ? 'ios_dev' : 'ios';
}
