/*
 * Checks that a position is sent only for the user who was current when the upload began, by
 * moving a fake phone before and after the user changes.
 */
import { expect, test, vi } from 'vitest';
import { ZAsyncStorage } from '@/core/storage';
import { ServiceProtect } from '../ServiceProtect';
import { GuardianLocationUpload } from './GuardianLocationUpload';

const phone = vi.hoisted(() => ({
  hasMoved: undefined as ((data: object) => void) | null | undefined,
}));
vi.mock('@/platform/StateService', () => ({
  StateService: {
    checkLocationAccessRight: async () => true,
    initLocationCallback(callback: typeof phone.hasMoved) {
      phone.hasMoved = callback;
    },
  },
}));

test('whoever uses the phone after the guarded user is not followed', () => {
  const upload = vi
    .spyOn(ServiceProtect.prototype, 'callUpdateUserLocation')
    .mockResolvedValue({ success: true } as never);
  // Empty but present: without a `detailAddress` nothing would be sent for anybody.
  const place = { location: {}, detailAddress: {} };
  ZAsyncStorage.userID = 'ann';
  GuardianLocationUpload.protectUpload();
  phone.hasMoved?.(place);
  expect(upload).toHaveBeenCalledOnce();

  // No `sessionEnded` is emitted here, so the callback itself has to notice the change and
  // unregister.
  ZAsyncStorage.userID = 'bob';
  phone.hasMoved?.(place);
  expect(upload).toHaveBeenCalledOnce();
  expect(phone.hasMoved).toBeNull();
});
