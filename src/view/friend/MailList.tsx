import { useRef } from 'react';
import { toast, toastLow, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceAppPromotion, ShareTexts } from '@/service/ServiceAppPromotion';
import type { ResponseSearchedContact } from '@/service/ServiceChat';
import { shareLink } from '@/widget/dialog/shareLink';
import { useWholeList } from '@/widget/list/usePagedList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { RowMark } from '@/widget/people/RowMark';
import { matchContacts, readContacts } from './readContacts';

/** Two entries of an address book may be the same in everything. */
type Contact = ResponseSearchedContact & { place: number };

const person = ({ place, nick, user_img, phone }: Contact) => ({
  id: String(place),
  name: nick,
  picture: user_img,
  detail: `手机号:${phone}`,
  alsoFoundBy: phone,
});

/** The phone's address book: who is a friend, who could become one, and who could be invited. */
export default function MailList() {
  useHeader({ title: '通讯录好友' });
  const { rows, reload, list } = useWholeList({
    load: loadContacts,
  });
  const link = useRef('');

  const invite = async () => {
    link.current ||= (await new ServiceAppPromotion().callWeChatShare()).data.url_param;
    if (!link.current) return toast('邀请链接获取失败，请稍后重试');
    shareLink({ link: link.current, title: ShareTexts.AppName, text: ShareTexts.ForInvitation });
  };

  const mark = ({ user_id: userId, is_friend }: Contact) => {
    if (!userId) return <RowMark text="邀请" onPress={invite} />;
    if (is_friend) return <RowMark text="已添加" />;
    const open = () => NavigationService.gotoDetailedInformations({ userId });
    return <RowMark isFilled text="添加" onPress={open} />;
  };

  return (
    <PageContainer>
      <PeopleList
        rows={rows}
        person={person}
        right={mark}
        hasIndex
        searchHint="姓名/手机号"
        emptyText="通讯录中还没有联系人"
        refreshState={list.refreshState}
        onReload={reload}
      />
    </PageContainer>
  );
}

async function loadContacts(): Promise<Contact[] | undefined> {
  const contacts = await readContacts();
  if (!contacts) return undefined;
  if (contacts.length === 0) {
    toastLow('通讯录中还没有联系人');
    return [];
  }
  const people = await withLoading(() => matchContacts(contacts));
  if (!people) toastLow('获取通讯录失败');
  return people?.map((contact, place) => ({ ...contact, place }));
}
