/*
 * Reads and requests the app's rights in one form, whichever library answers for them.
 * `permissionState` only looks; `requestPermission` looks first, may explain, and then asks the
 * system. Both pass the library's answer through `toState`. The phone state stands apart, because
 * it goes straight to Android and keeps Android's own answers.
 */
import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import * as Contacts from 'expo-contacts';
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';
import { showAlert } from './alert';

export type PermissionKind = 'location' | 'camera' | 'microphone' | 'photo' | 'contacts';
export type PermissionState = 'authorized' | 'denied' | 'restricted' | 'undetermined';

interface Answer {
  granted: boolean;
  status: string;
  canAskAgain: boolean;
}

type Ask = () => Promise<Answer>;

/**
 * The order within a pair matters: the first function reads without asking, the second may bring
 * up the system's question.
 */
const facilities: Record<PermissionKind, [read: Ask, request: Ask]> = {
  location: [Location.getForegroundPermissionsAsync, Location.requestForegroundPermissionsAsync],
  camera: [ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync],
  microphone: [getRecordingPermissionsAsync, requestRecordingPermissionsAsync],
  photo: [
    ImagePicker.getMediaLibraryPermissionsAsync,
    ImagePicker.requestMediaLibraryPermissionsAsync,
  ],
  contacts: [Contacts.getPermissionsAsync, Contacts.requestPermissionsAsync],
};

/**
 * `granted` outweighs `status`. What is neither granted nor undetermined counts as denied, so
 * 'restricted' never comes from here.
 */
const toState = ({ granted, status }: Answer): PermissionState =>
  granted ? 'authorized' : status === 'undetermined' ? 'undetermined' : 'denied';

export const permissionState = async (kind: PermissionKind) => toState(await facilities[kind][0]());

/** Whoever refused on Android before reads first why the app asks again. */
export async function requestPermission(kind: PermissionKind, title: string, message: string) {
  const [read, request] = facilities[kind];
  const { status, canAskAgain } = await read();
  if (Platform.OS === 'android' && status === 'denied' && canAskAgain) {
    // Resolved by the button, so the system's question doesn't cover the explanation.
    await new Promise<void>((onPress) => showAlert(title, message, [{ text: '确定', onPress }]));
  }
  return toState(await request());
}

const { READ_PHONE_STATE } = PermissionsAndroid.PERMISSIONS;

export const hasPhoneState = () => PermissionsAndroid.check(READ_PHONE_STATE);

/**
 * Answers with Android's own word, such as 'granted' or 'never_ask_again', and not with a
 * `PermissionState`.
 */
export const requestPhoneState = (title: string, message: string): Promise<string> =>
  PermissionsAndroid.request(READ_PHONE_STATE, { title, message, buttonPositive: '确定' });
