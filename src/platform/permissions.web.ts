import type * as phone from './permissions';
import type { PermissionKind, PermissionState } from './permissions';

const states: Record<string, PermissionState> = {
  granted: 'authorized',
  denied: 'denied',
  prompt: 'undetermined',
};

/** The browser asks by itself when a picture or a contact is picked. */
const names: Partial<Record<PermissionKind, PermissionName>> = {
  location: 'geolocation',
  camera: 'camera' as PermissionName,
  microphone: 'microphone' as PermissionName,
};

/** Some browsers still call a right undetermined that was granted for this visit only. */
const granted = new Set<PermissionKind>();

export const permissionState: typeof phone.permissionState = async (kind) => {
  const name = names[kind];
  if (!name || granted.has(kind)) return 'authorized';
  try {
    const { state } = await navigator.permissions.query({ name });
    return states[state] ?? 'undetermined';
  } catch {
    return 'undetermined';
  }
};

/** A page may only use a thing and see whether that is granted. */
const use: Partial<Record<PermissionKind, () => Promise<unknown>>> = {
  location: () =>
    new Promise((found, refused) =>
      navigator.geolocation.getCurrentPosition(found, (error) =>
        error.code === error.PERMISSION_DENIED ? refused(error) : found(error),
      ),
    ),
  camera: () => useMedia({ video: true }),
  microphone: () => useMedia({ audio: true }),
};

async function useMedia(wanted: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(wanted);
  for (const track of stream.getTracks()) track.stop();
}

export const requestPermission: typeof phone.requestPermission = async (kind) => {
  try {
    await use[kind]?.();
    granted.add(kind);
    return 'authorized';
  } catch (error) {
    console.log(`permission ${kind}:`, error);
    return 'denied';
  }
};

/** A page has no access to the phone's state, and nothing to ask for. */
export const hasPhoneState = async () => true;
export const requestPhoneState = async () => 'granted';
