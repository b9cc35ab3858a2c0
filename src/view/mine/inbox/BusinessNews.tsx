/*
 * Lists messages from businesses by giving the shared notice list its title and loader.
 */
import { ServicePushMessageHistory } from '@/service/ServicePushMessageHistory';
import { NoticeList } from './NoticeList';

export default function BusinessNews() {
  return (
    <NoticeList
      title="商家消息"
      getMessageList={(time) => new ServicePushMessageHistory().callBusinessNewsList(time)}
    />
  );
}
