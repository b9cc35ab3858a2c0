/*
 * Lets the user tick friends and makes a private group of them. Once the service has created it,
 * the group list is read anew, a greeting is sent and the chat opens. Ticks, count and request all
 * draw on the same `picked` state.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { chatWith, openChat } from '@/navigation/openChat';
import { SayHelloMessage } from '@/service/im/customMessages';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { submitOnce } from '@/widget/form/submitOnce';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { usePicked } from '@/widget/people/usePicked';
import { ImageRow } from '@/widget/row/ImageRow';
import { FriendPicker, friendId, nameInGroup } from './FriendPicker';
import { groupName } from './groupName';

const { AddGroupOption, GroupType, TIMConversationType } = TIMDefines;

/** Starts a group with the friends that are ticked. One friend alone is no group. */
export default function GroupChat() {
  const picked = usePicked(friendId);
  const { rows, ids } = picked;

  const create = () => {
    // The user's own name comes first, then the friends' names; a missing profile gives an empty
    // first name.
    const name = groupName([ServiceIM.selfProfile?.nick_name ?? '', ...rows.map(nameInGroup)]);
    // The chat is addressed by `im_group_id`, which is not the `group_id` that `createGroup`
    // checks.
    const chat = (id: string) => ({ type: TIMConversationType.GROUP, id, name, header: '' });
    return submitOnce(() => createGroup(name, ids), {
      async onSuccess({ data }) {
        // The groups are read before `chatWith` looks up the conversation for the new one.
        await ServiceIM._initGroupList();
        const greeting = new SayHelloMessage().setNewGroup();
        // Sending is not awaited, so a slow greeting does not hold up the chat.
        void ServiceIM.sendMessages([greeting], await chatWith(chat(data.im_group_id)));
      },
      // Also if the groups could not be read: whoever stayed here would make a second one.
      next: ({ data }) => openChat({ ...chat(data.im_group_id), pop: 1 }),
    });
  };

  // Two or more friends make a group. With exactly one the user's details open instead, and with
  // none the press does nothing.
  const confirm = () => {
    if (ids.length > 1) void create();
    else if (ids[0]) NavigationService.gotoDetailedInformations({ userId: ids[0] });
  };

  useHeader({
    title: '发起群聊',
    right: <HeaderButton text={`确定(${ids.length})`} onPress={confirm} />,
  });

  return (
    <PageContainer>
      <FriendPicker
        picked={picked}
        showsChosen="untilSearch"
        autoFocus
        header={<ImageRow title="选择一个群" onPress={NavigationService.gotoChoseGroupChat} />}
      />
    </PageContainer>
  );
}

/**
 * The group starts as private with applications disabled, so members come in through
 * `member_list`.
 */
async function createGroup(name: string, member_list: string[]) {
  const reply = await new ServiceGroupManage().callCreateGroup({
    type: GroupType.PRIVATE,
    name,
    apply_join_option: AddGroupOption.DisableApply,
    member_list,
  });
  // An empty `group_id` means that no group was made, even if the call itself succeeded.
  return { ...reply, success: reply.success && reply.data.group_id !== '' };
}
