import { AppEvents, ServiceEvents } from '@/core/events';
import { EntityCheck } from '@/core/records';
import { ZAsyncStorage } from '@/core/storage';
import { ServiceIM } from '../im/ServiceIM';
import { RequestSavePersonalInfo, ServicePersonalInfo } from '../ServicePersonalInfo';

interface WeChatProfile {
  /** The address of the head picture. */
  headImg: string;
  name: string;
}

declare module '@/core/events' {
  interface EventPayloads {
    asyncWeChatInfoFromRegister: [profile: WeChatProfile];
  }
}

/** Takes over head picture and nickname from WeChat. All else in the user's profile stays. */
export async function copyWeChatProfile({ headImg, name }: WeChatProfile): Promise<void> {
  const { userID } = ZAsyncStorage;
  const service = new ServicePersonalInfo();
  const profile = await service.callGetPersonalInfo();
  if (!profile.success) return;
  const request = EntityCheck.check(RequestSavePersonalInfo, profile.data, 'copyWeChatProfile');
  const picture = headImg ? await service.callUserHeaderImageUpload([headImg]) : undefined;
  if (picture?.success && picture.data) request.header_image_id = picture.data;
  if (name) request.nick_name = name;
  // Somebody else may have signed in while the picture was on its way.
  if (userID !== ZAsyncStorage.userID) return;
  const { success } = await service.callSavePersonalInfo(request);
  if (!success) return;
  await ServiceIM.modifyProfile({ nickName: request.nick_name, faceUrl: request.header_image_id });
  await ServiceIM.getSelfPersonalInfo();
  AppEvents.emit(ServiceEvents.eventMineTab);
}
