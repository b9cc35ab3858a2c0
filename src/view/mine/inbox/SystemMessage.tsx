/*
 * Lists system messages by giving the shared notice list its title and loader.
 */
import { ServicePushMessageHistory } from '@/service/ServicePushMessageHistory';
import { NoticeList } from './NoticeList';

export default function SystemMessage() {
  return (
    <NoticeList
      title="系统消息"
      getMessageList={(time) => new ServicePushMessageHistory().callSystemMessageList(time)}
    />
  );
}
