/*
 * Answers whether the app holds a right and, where allowed, asks the user for it. `AccessRight`
 * reads the state first and asks only if the answer can still change. `PhoneStatePermission` does
 * the same for the phone state and turns failures into undefined, while `DeviceAccessRight` only
 * reads and reports a record.
 */
import { Linking } from 'react-native';
import { Endpoints } from '@/core/config';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import {
  hasPhoneState,
  type PermissionKind,
  permissionState,
  requestPermission,
  requestPhoneState,
} from './permissions';

/**
 * Each pair is spread into `requestPermission` after the kind, so the order of title and message
 * matters. The `Record` type makes a new kind fail to compile until it has a text.
 */
const reasons: Record<PermissionKind, [title: string, message: string]> = {
  location: ['获取位置权限', 'Lumo需要您的同意，才能访问获取您的位置以便推荐附近信息'],
  camera: ['获取相机权限', 'Lumo需要您的同意，才能访问相机进行拍照/扫描二维码'],
  microphone: ['获取麦克风权限', 'Lumo需要您的同意，才能访问麦克风以发送语音消息'],
  photo: ['获取相册权限', 'Lumo需要您的同意，才能访问相册图片以便上传头像/发送图片'],
  contacts: ['获取通讯录权限', 'Lumo需要您的同意，才能访问通讯录获取通讯录好友'],
};

export const AccessRight = {
  location: 'location',
  camera: 'camera',
  microphone: 'microphone',
  photo: 'photo',
  contacts: 'contacts',

  /** Whether the right is granted. Asks the user where that can help, unless told not to. */
  async accessRightCheck(kind: PermissionKind, ask = true): Promise<boolean> {
    // With a position set in the configuration, the phone's own right does not matter, so neither
    // the state is read nor the user asked.
    if (kind === 'location' && Endpoints.position) return true;
    const state = await permissionState(kind);
    if (state === 'authorized') return true;
    // A denied right is asked for again on Android only: 'denied' on iOS ends in false without a
    // question, and 'restricted' does so on both.
    const canAsk = state === 'undetermined' || (state === 'denied' && Util.isAndroidPlatform());
    if (!ask || !canAsk) return false;
    return (await requestPermission(kind, ...reasons[kind])) === 'authorized';
  },
} as const;

/** Android's right to read the phone's state, which the camera for car plates needs. */
export const PhoneStatePermission = {
  async requestReadPhoneState(): Promise<string | undefined> {
    try {
      const answer = await requestPhoneState(
        '获取手机信息权限',
        '该功能需要您授予权限才能正常工作',
      );
      if (answer !== 'granted') toast('请允许访问获取手机信息权限');
      return answer;
    } catch (error) {
      console.log('requestReadPhoneState:', error);
    }
  },

  // Undefined means that the check itself failed. `shouldGotoPlateNumberRecog` treats that like
  // false and goes on to ask.
  async checkReadPhoneStatePermission(): Promise<boolean | undefined> {
    try {
      return await hasPhoneState();
    } catch (error) {
      console.log('checkReadPhoneStatePermission:', error);
    }
  },

  async shouldGotoPlateNumberRecog(): Promise<boolean> {
    if (Util.isIOSPlatform()) return true;
    if (await PhoneStatePermission.checkReadPhoneStatePermission()) return true;
    // Undefined after a failed request is not 'granted' either, so the camera stays closed.
    return (await PhoneStatePermission.requestReadPhoneState()) === 'granted';
  },
};

/**
 * Builds one reader for each kind. A right that is merely not granted gives `success: false` with
 * code 0; another code can come only from a thrown error, and an error without a code gives 0 as
 * well.
 */
const query = (kind: PermissionKind) => async () => {
  try {
    return { success: (await permissionState(kind)) === 'authorized', code: 0, message: '' };
  } catch (error) {
    return { success: false, code: (error as { code?: number }).code ?? 0, message: '' };
  }
};

/** Reads rights without ever asking, and leads to the settings where they can be changed. */
export const DeviceAccessRight = {
  hasCameraAccessRight: query('camera'),
  hasPhotoLibraryAccessRight: query('photo'),
  hasContactsAccessRight: query('contacts'),
  hasMicrophoneAccessRight: query('microphone'),
  hasLocationAccessRight: query('location'),
  hasLocationRight: query('location'),
  goApplicationSettings: () => Linking.openSettings(),
};
