/*
 * Shows how a member has set up a group for themselves: muting, pinning, the name used there and
 * the clearing of messages, with a way into group management for the owner. useConversationFlags
 * supplies the state of both switches and the functions that change it; the remaining rows open a
 * page or call clearHistory.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatObject } from '@/service/im/chatRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo, GetGroupMemberData } from '@/service/ServiceGroupMember';
import { clearHistory } from '@/widget/chat/clearHistory';
import { useConversationFlags } from '@/widget/chat/useConversationFlags';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';

interface MemberSettingsProps {
  info: GetGroupInfo;
  me: GetGroupMemberData;
  chat: ChatObject;
}

/** How a member of a group treats it. */
export function MemberSettings({ info, me, chat }: MemberSettingsProps) {
  // Both flags belong to the conversation, so the hook is given chat and not the group's info.
  const { isTop, isShield, _setChatTop, _setShieldMessage } = useConversationFlags(chat);
  const { conversation } = chat;
  // The row shows the group nickname, or the general one if that is empty, but the editing page
  // receives only the group nickname. Somebody without one therefore does not find the general
  // name filled in as if it had been chosen for this group.
  const { group_nickname: groupNickname, nick_name } = me;

  // The test is for the owner alone, so administrators do not see the management row. The whole
  // section depends on it, which leaves no empty section behind.
  return (
    <>
      {me.role === TIMDefines.GroupRole.GroupOwner ? (
        <Section>
          <Row
            title="群管理"
            onPress={() =>
              NavigationService.gotoGroupManagement({
                groupInfo: info,
                im_group_id: conversation.receiverId,
              })
            }
          />
        </Section>
      ) : null}
      <Section>
        <SwitchRow title="消息免打扰" value={isShield} onValueChange={_setShieldMessage} />
        <SwitchRow title="置顶聊天" value={isTop} onValueChange={_setChatTop} />
      </Section>
      <Section>
        <Row
          title="显示我在本群的昵称"
          value={groupNickname || nick_name}
          onPress={() =>
            NavigationService.gotoModifyGroupNicknames({ groupDetailInfo: info, groupNickname })
          }
        />
      </Section>
      <Section>
        <Row
          title="清空聊天信息"
          arrow={false}
          onPress={() => clearHistory(conversation, '操作成功')}
        />
      </Section>
    </>
  );
}
