import { toastSuccess } from '../../core/events';
import { StorageTokens } from '../../core/storage';
import { openGroupChat } from '../../navigation/openChat';
import type { GroupIdParam } from '../../navigation/params';
import type { ScreenProps } from '../../navigation/stack';
import { ServiceGroupManage } from '../../service/ServiceGroupManage';
import { ServiceGroupMember } from '../../service/ServiceGroupMember';
import { TIMDefines } from '../../service/TIMDefines';
import { HeaderButton } from '../../widget/HeaderButton';
import { PageContainer } from '../../widget/PageContainer';
import { submitOnce } from '../../widget/submitOnce';
import { useHeader } from '../../widget/useHeader';
import { usePicked } from '../../widget/usePicked';
import { FriendPicker, friendId } from './FriendPicker';
import { useGroupMembers } from './members';

const { GroupType, AddGroupOption } = TIMDefines;

/** Invites friends into a group. */
export default function SelectContact({ route }: ScreenProps<GroupIdParam>) {
  const { groupId } = route.params;
  const members = useGroupMembers(groupId).rows;
  const picked = usePicked(friendId);

  const selectContact = () => {
    if (picked.ids.length > 0) void submitOnce(() => invite(groupId, picked.ids));
  };

  useHeader({
    title: '选择联系人',
    right: <HeaderButton text="确定" onPress={selectContact} />,
  });

  return (
    <PageContainer>
      <FriendPicker
        picked={picked}
        isFixed={({ friend_id }) =>
          members.some(({ member_account }) => member_account === friend_id)
        }
      />
    </PageContainer>
  );
}

async function invite(group_id: string, member_list: string[]) {
  const reply = await new ServiceGroupManage().callAddGroupMember({ group_id, member_list });
  if (reply.success && reply.data.length > 0) {
    toastSuccess(await awaitedConsent(group_id));
    await openGroupChat(group_id, { pop: 2 });
  }
  return reply;
}

/** Who has to agree before the friends are members; nothing where they are members at once. */
async function awaitedConsent(group_id: string): Promise<string | undefined> {
  const { data } = await new ServiceGroupMember().callGetGroupInfo({ group_id });
  const isGuarded =
    data.type === GroupType.PUBLIC && data.apply_join_option === AddGroupOption.NeedPermission;
  if (!isGuarded && data.type !== GroupType.CHATROOM) return undefined;
  const isOwner = data.owner_account === (await StorageTokens.getUserId());
  return isGuarded && !isOwner ? '申请成功,等待管理员审核' : '申请成功,等待用户同意';
}
