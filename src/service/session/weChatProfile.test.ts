/*
 * Checks what copyWeChatProfile saves when the picture upload works, when it fails, and when the
 * user changes halfway. The calls to the personal info service are replaced on its prototype, and
 * the request handed to the save call is what gets examined.
 */
import { expect, it, vi } from 'vitest';
import { ResponseText } from '@/core/records';
import { ZAsyncStorage } from '@/core/storage';
import { ResponseGetPersonalInfo, ServicePersonalInfo } from '../ServicePersonalInfo';
import { copyWeChatProfile } from './weChatProfile';

// The messaging service is replaced as a whole, so a successful save changes no profile there.
vi.mock('../im/ServiceIM', () => ({
  ServiceIM: { modifyProfile: vi.fn(), getSelfPersonalInfo: vi.fn() },
}));

it.each([
  ['takes over picture and name', true, 'new picture'],
  ['keeps the old picture when the new one cannot be stored', false, 'old picture'],
])('%s, and leaves the rest of the profile alone', async (_, isUploaded, header_image_id) => {
  const profile = new ResponseGetPersonalInfo();
  const own = { phone: '13800000000', birthday: '1990-01-01', allow_type: 2, phone_switch: true };
  Object.assign(profile.data, own, { nick_name: 'old', header_image_id: 'old picture' });
  profile.success = true;
  const picture = new ResponseText();
  Object.assign(picture, isUploaded ? { success: true, data: 'new picture' } : {});

  const service = ServicePersonalInfo.prototype;
  vi.spyOn(service, 'callGetPersonalInfo').mockResolvedValue(profile);
  vi.spyOn(service, 'callUserHeaderImageUpload').mockResolvedValue(picture);
  // The reply to saving has no bearing on the check, as the request is recorded before that reply
  // is read.
  const save = vi.spyOn(service, 'callSavePersonalInfo').mockResolvedValue(picture);
  await copyWeChatProfile({ headImg: 'https://example.com/a.jpg', name: 'Ann' });
  expect(save.mock.lastCall?.[0]).toMatchObject({ ...own, nick_name: 'Ann', header_image_id });
});

it('changes nothing for somebody else who has signed in meanwhile', async () => {
  const profile = Object.assign(new ResponseGetPersonalInfo(), { success: true });
  const service = ServicePersonalInfo.prototype;
  vi.spyOn(service, 'callGetPersonalInfo').mockResolvedValue(profile);
  // The user changes during the upload, between the moment the function notes the user id and the
  // moment it compares it before saving.
  vi.spyOn(service, 'callUserHeaderImageUpload').mockImplementation(async () => {
    await ZAsyncStorage.setGlobalLoginUserId('somebody else');
    return new ResponseText();
  });
  // Spying again on the same method gives back the existing spy, so the calls left by the cases
  // above must be cleared.
  const save = vi.spyOn(service, 'callSavePersonalInfo').mockClear();
  await copyWeChatProfile({ headImg: 'https://example.com/a.jpg', name: 'Ann' });
  expect(save).not.toHaveBeenCalled();
});
