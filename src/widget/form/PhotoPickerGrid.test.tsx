// @vitest-environment happy-dom

import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { AppEvents, FeedbackEvents } from '@/core/events';
import { ResponseTexts } from '@/core/records';
import type { PickedPicture } from '@/platform/ImagePicker';
import { PhotoPickerGrid } from './PhotoPickerGrid';
import { useUploadedPicture } from './PictureSlot';
import { useUploadedPictures } from './useUploadedPictures';

/**
 * Vitest lifts `vi.mock` above the imports, so what its factory uses is hoisted too. `pick` holds
 * the callback of the picker opened last; calling it plays the user choosing a picture.
 */
const picker = vi.hoisted(() => ({ pick: (_picture: object) => {} }));
vi.mock('@/platform/ImagePicker', () => ({
  showImagePicker: (callback: typeof picker.pick) => {
    picker.pick = callback;
  },
}));

let root: Root;
beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
// Unmounting runs inside `act`, so it comes before the global that `act` relies on is taken back.
afterEach(() => {
  act(() => root.unmount());
  vi.unstubAllGlobals();
});

const all = (label: string) => [
  ...document.querySelectorAll<HTMLElement>(`button[aria-label=${label}]`),
];
const press = (label: string, at = 0) => act(() => all(label)[at]?.click());

/** Uploads that end when the test says so. */
const uploads = new Map<string, (id: string) => void>();
const upload = ({ path }: PickedPicture) =>
  new Promise<ResponseTexts>((resolve) => {
    // An empty id ends the upload with `success` false.
    uploads.set(path, (id) =>
      resolve(Object.assign(new ResponseTexts(), { success: id !== '', data: [id] })),
    );
  });

/**
 * The tap has to come first, as it puts the grid's callback into `picker.pick`.
 */
function pick(path: string) {
  press('添加图片');
  act(() => picker.pick({ path, data: path }));
}

const coverImageFun = vi.fn();
let pictures: ReturnType<typeof useUploadedPictures>;

function Form() {
  pictures = useUploadedPictures(upload);
  return <PhotoPickerGrid {...pictures.grid} maxImageNum={5} coverImageFun={coverImageFun} />;
}

test('every picture keeps its own id, whichever upload ends, fails or is deleted first', async () => {
  const message = vi.fn();
  const listener = AppEvents.addListener(FeedbackEvents.eventCommonError, message);
  act(() => root.render(<Form />));
  act(() => pictures.defaultPhoto(['old'], (id) => `http://pictures/${id}`));
  // 'old' and these four reach `maxImageNum`, 5, so the add button goes.
  for (const path of ['a', 'b', 'c', 'd']) pick(path);
  expect(all('添加图片')).toHaveLength(0);

  // The cover moves to index 4, then 'a' is deleted. Four pictures remain, index 4 no longer
  // exists, and the cover falls back to 0: hence the calls [4] and [0].
  press('设为封面', 4);
  press('删除图片', 1);
  expect(coverImageFun.mock.calls).toEqual([[4], [0]]);

  uploads.get('d')?.('id-d');
  // The failed 'b' leaves the grid, so 'old', 'c' and 'd' make three.
  await act(async () => uploads.get('b')?.(''));
  expect(message).toHaveBeenCalledWith('图片上传失败');
  expect(all('设为封面')).toHaveLength(3);

  const ids = pictures.ids();
  // 'a' was deleted while uploading, so its late id must not turn up in the result.
  uploads.get('a')?.('id-a');
  uploads.get('c')?.('id-c');
  await expect(ids).resolves.toEqual(['old', 'id-c', 'id-d']);

  pick('e');
  const withFailure = pictures.ids();
  // The expectation is attached before the upload fails, so the rejection already has a handler
  // when it comes.
  const refusal = expect(withFailure).rejects.toThrow();
  await act(async () => uploads.get('e')?.(''));
  await refusal;
  listener.remove();
});

let slot: ReturnType<typeof useUploadedPicture>;

function OnePicture() {
  slot = useUploadedPicture(upload, { id: 'old', addressOf: (id) => id });
  return null;
}

test('a single picture is the one picked last, or the one before when that fails', async () => {
  const take = (path: string) => act(() => slot.take({ path, data: path } as PickedPicture));
  act(() => root.render(<OnePicture />));

  take('broken');
  const refusal = expect(slot.id()).rejects.toThrow();
  await act(async () => uploads.get('broken')?.(''));
  await refusal;
  // Only an id asked for during the failed upload rejects; asked again, the slot gives 'old'.
  expect([slot.slot.uri, await slot.id()]).toEqual(['old', 'old']);

  take('first');
  const id = slot.id();
  take('second');
  // The uploads end in reverse order. `id` was requested while 'first' was running, yet must wait
  // for its replacement and ignore the late 'id-first'.
  await act(async () => uploads.get('second')?.('id-second'));
  await act(async () => uploads.get('first')?.('id-first'));
  expect(await id).toBe('id-second');
});
