import { AppEvents, ServiceEvents } from '@/core/events';
import { EntityCheck } from '@/core/records';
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
  const service = new ServicePersonalInfo();
  const profile = await service.callGetPersonalInfo();
  if (!profile.success) return;
  const request = EntityCheck.check(RequestSavePersonalInfo, profile.data, 'copyWeChatProfile');
  const picture = headImg ? await service.callUserHeaderImageUpload([headImg]) : undefined;
  if (picture?.success && picture.data) request.header_image_id = picture.data;
  if (name) request.nick_name = name;
  const { success } = await service.callSavePersonalInfo(request);
  if (!success) return;
  await ServiceIM.modifyProfile({ nickName: request.nick_name, faceUrl: request.header_image_id });
  await ServiceIM.getSelfPersonalInfo();
  AppEvents.emit(ServiceEvents.eventMineTab);
}
