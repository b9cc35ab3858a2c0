/*
 * Invites chosen friends into a group. FriendPicker fills picked and fixes the friends who are
 * members already; the header button sends the ids through invite, and after a success goOn loads
 * the group, tells who still has to agree and opens the chat where the group's type calls for it.
 */
import { toastLow } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { waits } from '@/core/waits';
import { openGroupChat } from '@/navigation/openChat';
import type { GroupIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { submitOnce } from '@/widget/form/submitOnce';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { usePicked } from '@/widget/people/usePicked';
import { FriendPicker, friendId } from './FriendPicker';
import { useGroupMembers } from './members';

const { GroupType, AddGroupOption } = TIMDefines;

/** Invites friends into a group. */
export default function SelectContact({ route }: ScreenProps<GroupIdParam>) {
  const { groupId } = route.params;
  const members = useGroupMembers(groupId).rows;
  const picked = usePicked(friendId);

  const selectContact = async () => {
    if (picked.ids.length === 0) return;
    const next = () => goOn(groupId);
    // The ticks are cleared only after a success, so a failed invitation can be sent again without
    // choosing anew.
    if (await submitOnce(() => invite(groupId, picked.ids), { next })) picked.clear();
  };

  useHeader({
    title: '选择联系人',
    right: <HeaderButton text="确定" onPress={selectContact} />,
  });

  return (
    <PageContainer>
      <FriendPicker
        picked={picked}
        showsChosen="always"
        isFixed={({ friend_id }) =>
          members.some(({ member_account }) => member_account === friend_id)
        }
      />
    </PageContainer>
  );
}

async function invite(group_id: string, member_list: string[]) {
  const reply = await new ServiceGroupManage().callAddGroupMember({ group_id, member_list });
  // A reply that lists nobody counts as a failure even if the call itself succeeded, and goOn does
  // not run then.
  return { ...reply, success: reply.success && reply.data.length > 0 };
}

/** Tells who still has to agree and leads back to the chat. */
async function goOn(group_id: string): Promise<void> {
  // Noted before the first await and compared at the end: if the user has moved to another screen
  // while the group was loading, the chat is not opened over it.
  const front = waits.screenInFront();
  const { data: group } = await new ServiceGroupMember().callGetGroupInfo({ group_id });
  const isGuarded =
    group.type === GroupType.PUBLIC && group.apply_join_option === AddGroupOption.NeedPermission;
  // Guarded groups and chat rooms get a notice and then lead to the chat, a private group leads
  // there without one, and the remaining types return early.
  if (isGuarded || group.type === GroupType.CHATROOM) {
    const isOwner = group.owner_account === (await StorageTokens.getUserId());
    // In a guarded group an ordinary member's invitation waits for an administrator, while the
    // owner's waits only for the friend. In a chat room isGuarded is false, so the notice is about
    // the friend's consent whoever invites.
    const isReviewed = isGuarded && !isOwner;
    toastLow(isReviewed ? '申请成功,等待管理员审核' : '申请成功,等待用户同意');
  } else if (group.type !== GroupType.PRIVATE) {
    // The friends are in an open group by now: the list marks them, and more can be invited.
    return;
  }
  if (waits.screenInFront() === front) await openGroupChat(group_id, { pop: 2 });
}
