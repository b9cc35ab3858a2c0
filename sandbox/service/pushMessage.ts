/*
 * Serves a person's message box: paged lists, read marks, removal and the unread count. Each
 * handler works on the calling user's own box, so an id from somebody else's is refused as not
 * found.
 */
import { nanosecondsPerMillisecond } from '@/core/durations';
import {
  type RequestGetPushMessageHistory,
  type RequestSetMessageRead,
  ServicePushMessage,
} from '@/service/ServicePushMessage';
import { Refusal } from '../refusal';
import { type Call, serve } from '../serve';
import { messageBox } from '../world/messageBox';
import { pageOf } from '../world/paging';
import { newestVersion } from '../world/version';

/**
 * Cursor and rows use the same product of time and factor. It exceeds the integers that a number
 * holds exactly, but equal times round alike, so both places must compute it in the same way.
 */
export const GetMessageList = ({ user, request }: Call<RequestGetPushMessageHistory>) =>
  pageOf(
    messageBox.of(user.id),
    ({ time }) => time * nanosecondsPerMillisecond,
    Number(request.create_timestamp),
  ).map(({ id, title, text, time, isRead, envelope }) => ({
    id,
    title,
    context: text,
    create_timestamp: time * nanosecondsPerMillisecond,
    is_red: isRead,
    data: { message_data: JSON.stringify(envelope) },
  }));

/**
 * Marking a message that is already read succeeds again; only an id that is not in the box is
 * refused.
 */
export function SetMessageRead({ user, request }: Call<RequestSetMessageRead>): void {
  const message = messageBox.of(user.id).find(({ id }) => id === request.message_id);
  if (!message) throw new Refusal('消息不存在');
  message.isRead = true;
}

export default serve(ServicePushMessage, {
  GetMessageList,
  SetMessageRead,

  SetMessageAllRead({ user }) {
    for (const message of messageBox.of(user.id)) message.isRead = true;
  },

  DeleteMessageItem({ user, request }) {
    if (!messageBox.remove(user.id, request.id)) throw new Refusal('消息不存在');
  },

  GetMessageNotReadCount: ({ user, deviceId }) => ({
    not_read_count: messageBox.of(user.id).filter(({ isRead }) => !isRead).length,
    check_app_version_info: newestVersion(deviceId),
  }),
});
