/*
 * Lists the groups the user has joined and opens the chat of the one that is tapped. The list hook
 * supplies the rows and the list's props, and each row draws a group with the same shared picture.
 */
import { UserStorage } from '@/core/featureStorage';
import { openGroupChat } from '@/navigation/openChat';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { useSingleTap } from '@/widget/useSingleTap';
import { groupPicture } from './members';

/** The groups that the user is in. */
export default function ChoseGroupChat() {
  // Row presses go through this one handler, shared by the whole list.
  const tap = useSingleTap();
  useHeader({ title: '选择群聊' });
  // Without a login the list is simply empty and no request is sent. The friendship event is
  // handed to the hook along with the loader, because joined groups can change while the screen is
  // open.
  const { list } = useWholeList({
    load: async () =>
      (await UserStorage.getIsLogin()) ? new ServiceGroupMember().callGetJoinGroup() : [],
    events: [TIMDefines.RNEventEmitterDefine.eventZFriendshipProxyListener],
  });

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        keyExtractor={({ group_id }) => group_id}
        footerEmptyDataText="您还未加入任何群聊，快去创建吧!"
        footerNoMoreDataText=""
        renderItem={({ item }) => (
          <PersonRow
            id={item.group_id}
            name={item.group_name}
            picture={groupPicture}
            onPress={() => tap(() => openGroupChat(item.group_id))}
          />
        )}
      />
    </PageContainer>
  );
}
