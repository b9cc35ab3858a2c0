import { useEffect } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ADD_FRIEND_RESULT } from '@/core/enumerations';
import { AppEvents, ServiceEvents, toast, toastLow } from '@/core/events';
import { ListLength, Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { AccessRight } from '@/platform/AccessRight';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceFriends } from '@/service/ServiceFriends';
import {
  type FriendApplicaitonData,
  ServiceUserFriendApplication,
} from '@/service/ServiceUserFriendApplication';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';
import { useWholeList } from '@/widget/list/usePagedList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { RowMark } from '@/widget/people/RowMark';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { greetFriend, openNewFriend } from './greetFriend';

const { FriendFuture, RNEventEmitterDefine } = TIMDefines;

const person = ({ friend_id, nick_name, face_url, message }: FriendApplicaitonData) => ({
  id: friend_id,
  name: nick_name || friend_id,
  picture: face_url,
  detail: message,
});

/** Who wants to be friends with the user. Leaving the page marks all of them as seen. */
export default function NewFriend() {
  const { rows, setRows, reload, list } = useWholeList({
    load: loadApplications,
    events: [RNEventEmitterDefine.eventZFriendshipProxyListener],
  });
  useHeader({ title: '新的朋友' });
  useEffect(() => () => void markAllRead(), []);

  const agree = ({ friend_id }: FriendApplicaitonData) =>
    submitOnce(
      async () => {
        const reply = await new ServiceFriends().callAgreeToAddFriend({ friend_id });
        const isFriend = reply.data.status === ADD_FRIEND_RESULT.ADD_FRIEND;
        return reply.success && !isFriend ? cancelled : reply;
      },
      {
        failure: '请求失败',
        onSuccess() {
          const status = FriendFuture.alreadyAdd;
          setRows((now) =>
            now.map((row) => (row.friend_id === friend_id ? { ...row, status } : row)),
          );
          return greetFriend(friend_id);
        },
        // Whoever has gone elsewhere meanwhile is writing to somebody else.
        next: () => openNewFriend(friend_id, 3),
      },
    );

  const mark = (application: FriendApplicaitonData) => {
    switch (application.status) {
      case FriendFuture.apply:
        return <RowMark isFilled text="添加" onPress={() => agree(application)} />;
      case FriendFuture.alreadyAdd:
        return <RowMark text="已添加" />;
      case FriendFuture.refuse:
        return <RowMark text="已过期" />;
    }
  };

  return (
    <PageContainer>
      <PeopleList
        rows={rows}
        person={person}
        right={mark}
        hasPlainHits
        wrapsDetails
        searchHint="Lumo号/手机号"
        header={<ContactsShortcut />}
        emptyText="没有更多数据"
        notFoundText=""
        refreshState={list.refreshState}
        onReload={reload}
      />
    </PageContainer>
  );
}

/** To the last one: under letters, a part of them would be of little use. */
async function loadApplications(): Promise<FriendApplicaitonData[] | undefined> {
  const service = new ServiceUserFriendApplication();
  const applications: FriendApplicaitonData[] = [];
  let sort_time = 0;
  do {
    const { success, data } = await service.callGetUserFriendApplication({ sort_time });
    if (!success) {
      toastLow('请求失败');
      return undefined;
    }
    applications.push(...data);
    sort_time = data.length < ListLength ? 0 : (data.at(-1)?.create_time ?? 0);
  } while (sort_time);
  return applications;
}

async function markAllRead(): Promise<void> {
  await new ServiceUserFriendApplication().callReadFriendApplication();
  ServiceIM.systemSession.friend_application_no_read_count = 0;
  AppEvents.emit(ServiceEvents.messageRefreshFriendList);
}

function ContactsShortcut() {
  const open = async () => {
    const { contacts } = AccessRight;
    if (Util.isIOSPlatform() || (await AccessRight.accessRightCheck(contacts))) {
      NavigationService.gotoMailList();
    } else toast('请允许访问通讯录权限，您可以重新点击确认授予此权限');
  };
  return (
    <Pressable role="button" style={styles.shortcut} onPress={open}>
      <Image
        source={{ uri: `${ImageRoots.CHAT_ICON}mobilePhoneContactsIcon.png` }}
        accessible={false}
        style={styles.phone}
      />
      <ZText style={styles.label}>添加手机联系人</ZText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  shortcut: { paddingVertical: 16, alignItems: 'center', rowGap: 8 },
  phone: { width: 44, height: 44 },
  label: { fontSize: 13, color: Colors.muted },
});
