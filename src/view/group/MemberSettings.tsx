import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatObject } from '@/service/im/chatRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo, GetGroupMemberData } from '@/service/ServiceGroupMember';
import { clearHistory } from '@/widget/clearHistory';
import { ImageRow } from '@/widget/row/ImageRow';
import { PressRow } from '@/widget/row/PressRow';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { useConversationFlags } from '@/widget/row/useConversationFlags';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

interface MemberSettingsProps {
  info: GetGroupInfo;
  me: GetGroupMemberData;
  chat: ChatObject;
}

/** How a member of a group treats it. */
export function MemberSettings({ info, me, chat }: MemberSettingsProps) {
  const { isTop, isShield, _setChatTop, _setShieldMessage } = useConversationFlags(chat);
  const { conversation } = chat;
  const { group_nickname: groupNickname, nick_name } = me;

  return (
    <>
      {me.role === TIMDefines.GroupRole.GroupOwner ? (
        <View style={styles.block}>
          <ImageRow
            title="群管理"
            onPress={() =>
              NavigationService.gotoGroupManagement({
                groupInfo: info,
                im_group_id: conversation.receiverId,
              })
            }
          />
        </View>
      ) : null}
      <View style={styles.block}>
        <SwitchRow title="消息免打扰" value={isShield} onValueChange={_setShieldMessage} />
        <ZSplitLine />
        <SwitchRow title="置顶聊天" value={isTop} onValueChange={_setChatTop} />
      </View>
      <View style={styles.block}>
        <ImageRow
          title="显示我在本群的昵称"
          msg={groupNickname || nick_name}
          onPress={() =>
            NavigationService.gotoModifyGroupNicknames({ groupDetailInfo: info, groupNickname })
          }
        />
      </View>
      <PressRow fades style={styles.clear} onPress={() => clearHistory(conversation, '操作成功')}>
        <ZText style={styles.text}>清空聊天信息</ZText>
      </PressRow>
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 10 },
  clear: { height: 50, paddingHorizontal: 15 },
  text: { fontSize: 18 },
});
