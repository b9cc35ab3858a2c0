// @vitest-environment happy-dom

import { act, type Ref, useImperativeHandle } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { CertificateCameraView } from './CertificateCameraView';

/**
 * The mock factories run before the file's ordinary constants exist, so what they share with the
 * test comes from `vi.hoisted`. `answers` collects one resolver for each read that was begun.
 */
const reader = vi.hoisted(() => ({ see: () => {}, answers: [] as ((read: object) => void)[] }));

vi.mock('./SpecimenReader', () => ({
  SpecimenReader({ onCode, camera }: { onCode: () => void; camera: Ref<object> }) {
    useImperativeHandle(camera, () => ({ takePhoto: async () => 'photo' }));
    // Keeps the callback of the latest render, so that the test can play a code coming into view.
    reader.see = onCode;
    return null;
  },
}));
vi.mock('@/platform/camera/readSpecimen', () => ({
  // Stays open until the test calls the resolver, which lets a second sighting fall inside the
  // first read.
  readDocument: () => new Promise((resolve) => reader.answers.push(resolve)),
}));
vi.mock('@/platform/ImagePicker', () => ({}));
vi.mock('@/platform/localFile', () => ({ deleteFile: async () => {} }));
vi.mock('@/platform/nativeModule', () => ({ nativeModule: (_: string, own: object) => own }));
// Without a native view the component renders the mocked `SpecimenReader`.
vi.mock('@/platform/nativeView', () => ({ nativeView: () => undefined }));

test('a code that is seen again and again while its document is read does not delay it', async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const onRead = vi.fn();
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<CertificateCameraView onIDCardMessageRead={onRead} />));
  reader.see();
  await vi.waitFor(() => expect(reader.answers).toHaveLength(1));
  // Were this to begin another read, the first would no longer be the newest and its answer would
  // be dropped.
  reader.see();
  const data = { message: '姓名:林小雨' };
  reader.answers[0]?.(data);
  await vi.waitFor(() => expect(onRead).toHaveBeenCalledWith({ data }));
  await act(async () => root.unmount());
});
