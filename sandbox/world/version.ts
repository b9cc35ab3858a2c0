import { CheckAppVersionInfo } from '@/service/ServiceUser';
import { addControls } from '../control';

const newest = new CheckAppVersionInfo();
const forDevices = new Map<string, Partial<CheckAppVersionInfo>>();

/** What the version checks answer a phone. */
export const newestVersion = (deviceId: string) => ({ ...newest, ...forDevices.get(deviceId) });

addControls({
  /** Offers a version to one phone, or to all. */
  version: ({ device, ...info }: Partial<CheckAppVersionInfo> & { device?: string }) => {
    if (device) forDevices.set(device, info);
    else Object.assign(newest, info);
  },
});
