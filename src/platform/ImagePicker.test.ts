import { beforeEach, expect, test, vi } from 'vitest';
import { AppEvents, FeedbackEvents } from '@/core/events';
import { MaxSize, type PictureSource, showImagePicker } from './ImagePicker';

const phone = vi.hoisted(() => ({
  picture: { uri: 'file:///photo.heic', width: 4000, height: 3000 } as object | null,
  mayUseCamera: true,
}));

vi.mock('expo-image-picker', () => {
  const launch = async () => {
    if (phone.picture instanceof Error) throw phone.picture;
    return { assets: phone.picture && [phone.picture] };
  };
  return {
    CameraType: { back: 'back' },
    launchCameraAsync: launch,
    launchImageLibraryAsync: launch,
    requestCameraPermissionsAsync: async () => ({ granted: phone.mayUseCamera }),
  };
});

vi.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => {
      let size = phone.picture as { width: number; height: number };
      return {
        resize: (wanted: typeof size) => {
          size = wanted;
        },
        renderAsync: async () => ({
          saveAsync: async () => ({ ...size, uri: 'file:///cache/1.jpg', base64: '/9j/' }),
        }),
      };
    },
  },
}));

const toasts: string[] = [];
AppEvents.addListener('EventCommonError', (text: string) => void toasts.push(text));
let source: PictureSource = 'album';
let done: Promise<void>;
AppEvents.addListener(
  FeedbackEvents.showPickerSheet,
  (choose: (source: PictureSource) => Promise<void>) => {
    done = choose(source);
  },
);

async function pick(limit?: MaxSize) {
  const callback = vi.fn();
  showImagePicker(callback, limit);
  await done;
  return callback.mock.calls.map(([{ width, height }]) => [width, height]);
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  toasts.length = 0;
  source = 'album';
  Object.assign(phone, {
    picture: { uri: 'file:///photo.heic', width: 4000, height: 3000 },
    mayUseCamera: true,
  });
});

test('a limit shrinks one picture in its own shape, and no later one', async () => {
  expect(await pick(new MaxSize(250, 225))).toEqual([[225, 169]]);
  expect(await pick()).toEqual([[2048, 1536]]);
  phone.picture = { uri: 'file:///small.png', width: 300, height: 200 };
  expect(await pick()).toEqual([[300, 200]]);
});

test.each<[string, PictureSource, Partial<typeof phone>, string[]]>([
  ['cancelled', 'album', { picture: null }, []],
  ['no right to the camera', 'camera', { mayUseCamera: false }, ['请允许使用相机权限']],
  [
    'no right to the album',
    'album',
    { picture: new Error('Photo library denied') },
    ['请允许使用相册权限'],
  ],
  ['unreadable', 'album', { picture: new Error('broken file') }, []],
])('calls nothing back: %s', async (_, from, change, messages) => {
  source = from;
  Object.assign(phone, change);
  expect(await pick()).toEqual([]);
  expect(toasts).toEqual(messages);
});
