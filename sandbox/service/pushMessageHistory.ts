/*
 * Lists a person's order and system notices from the message box, and takes the plain list and the
 * read mark from the push message handlers. Both notice lists come from one factory, which filters
 * by type into a new array, so that reversing it leaves the box's order alone.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { PushMessageType } from '@/core/pushMessages';
import { ServicePushMessageHistory } from '@/service/ServicePushMessageHistory';
import { type Call, serve } from '../serve';
import { messageBox } from '../world/messageBox';
import { GetMessageList, SetMessageRead } from './pushMessage';

/** The request's time is the phone's, of an unknown zone: all that there is by now is answered. */
const noticesOf =
  (type: number, picture: string) =>
  ({ user, origin }: Call<unknown>) =>
    messageBox
      .of(user.id)
      .filter(({ envelope }) => envelope.message_type === type)
      .reverse()
      .map(({ id, title, text, time }) => ({
        id,
        msg_image: `${origin}/mobile/mine/icon/${picture}`,
        msg_title: title,
        msg_info: text,
        msg_time: getFormatDateStr(time).slice(5, 16),
      }));

/**
 * Two handlers are the very functions of the push message service, so a change there changes this
 * service too.
 */
export default serve(ServicePushMessageHistory, {
  GetMessageList,
  GetNoPullPushMessage: noticesOf(PushMessageType.MessageType_Order, 'storeManage.png'),
  GetPushMessageInfo: noticesOf(
    PushMessageType.MessageType_System,
    'serviceNotifation_homepage.png',
  ),
  SetMessageRead,
});
