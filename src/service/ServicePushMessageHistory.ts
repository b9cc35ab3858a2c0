import { dataClient, post } from '@/core/dataClient';
import { listOf } from '@/core/records';
import { RequestGetPushMessageHistory, RequestSetMessageRead } from './ServicePushMessage';

export class MessageHistoryItem {
  id = '';
  /** A whole address. */
  msg_image = '';
  msg_title = '';
  msg_info = '';
  msg_time = '';
}

const until = (create_time = '') => ({ create_time });
const items = () => listOf(MessageHistoryItem);

/** The inbox by senders: what merchants have told the user, and what the system has. */
export class ServicePushMessageHistory extends dataClient('servicePushMessageHistory', {
  callMessageList: post(
    'GetMessageList',
    (request = new RequestGetPushMessageHistory()) => request,
  ),
  callBusinessNewsList: post('GetNoPullPushMessage', until).giving(items),
  callSystemMessageList: post('GetPushMessageInfo', until).giving(items),
  callSetMessageRead: post('SetMessageRead', (request = new RequestSetMessageRead()) => request),
}) {}
