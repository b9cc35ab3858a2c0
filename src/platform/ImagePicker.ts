import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { AppEvents, FeedbackEvents, toast } from '@/core/events';

/** Limits of one picture in pixels; without a value the picker's own limit holds. */
export class MaxSize {
  constructor(
    readonly maxHeight = 0,
    readonly maxWidth = 0,
  ) {}
}

export interface PickedPicture {
  /** Where the picture lies, for uploading it. */
  uri: string;
  path: string;
  /** The JPEG as Base64, for showing it before it is uploaded. */
  data: string;
  type: string;
  fileName: string;
  width: number;
  height: number;
}

export type PictureSource = 'camera' | 'album';

/** For the few buttons that ask otherwise than the rest of the app. */
export interface PickerOptions {
  /** Of the sheet, and of its second button. */
  title?: string;
  albumText?: string;
  /** From 0 to 1. */
  quality?: number;
  allowsEditing?: boolean;
}

declare module '@/core/events' {
  interface EventPayloads {
    ShowPickerSheet: [choose: (source: PictureSource) => Promise<void>, options: PickerOptions];
  }
}

const ownLimit = 2048;

const refusals = { Camera: '请允许使用相机权限', Photo: '请允许使用相册权限' };

async function pick(
  source: PictureSource,
  allowsEditing = false,
): Promise<ImagePickerAsset | undefined> {
  const options = { quality: 1, allowsEditing };
  if (source === 'album') return (await launchImageLibraryAsync(options)).assets?.[0];
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('Camera permissions not granted');
  return (await launchCameraAsync({ ...options, cameraType: CameraType.back })).assets?.[0];
}

/** The picture as a JPEG that keeps its shape and fits the limits. */
async function shrink(
  { uri, width, height, fileName }: ImagePickerAsset,
  { maxHeight, maxWidth }: MaxSize,
  quality = 1,
): Promise<PickedPicture> {
  const share = Math.min(1, (maxWidth || ownLimit) / width, (maxHeight || ownLimit) / height);
  const image = ImageManipulator.manipulate(uri);
  if (share < 1) {
    image.resize({
      width: Math.max(1, Math.round(width * share)),
      height: Math.max(1, Math.round(height * share)),
    });
  }
  const jpeg = await (await image.renderAsync()).saveAsync({
    format: SaveFormat.JPEG,
    compress: quality,
    base64: true,
  });
  return {
    uri: jpeg.uri,
    path: jpeg.uri,
    data: jpeg.base64 ?? '',
    type: 'image/jpeg',
    fileName: fileName ?? '',
    width: jpeg.width,
    height: jpeg.height,
  };
}

/** Lets the person choose a picture of the album, and answers where it lies. */
export async function pickFromAlbum(): Promise<string | undefined> {
  try {
    return (await pick('album'))?.uri;
  } catch (error) {
    console.log('pickFromAlbum:', error);
    toast(refusals.Photo);
  }
}

/** Lets the person take a photo or choose one. Calls back only with a picture. */
export function showImagePicker(
  callback: (picture: PickedPicture) => void,
  limit = new MaxSize(),
  options: PickerOptions = {},
): void {
  const choose = async (source: PictureSource) => {
    let picture: PickedPicture | undefined;
    try {
      const picked = await pick(source, options.allowsEditing);
      picture = picked && (await shrink(picked, limit, options.quality));
    } catch (error) {
      console.log('showImagePicker:', error);
      for (const [right, message] of Object.entries(refusals)) {
        if (String(error).includes(right)) return toast(message);
      }
    }
    if (picture) callback(picture);
  };
  AppEvents.emit(FeedbackEvents.showPickerSheet, choose, options);
}
