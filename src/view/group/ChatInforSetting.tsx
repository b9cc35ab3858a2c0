import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatInforSettingParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { Button } from '@/widget/Button';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { GroupTexts } from './GroupTexts';
import { MemberGrid } from './MemberGrid';
import { MemberSettings } from './MemberSettings';
import { RoomSettings } from './RoomSettings';
import { useGroup } from './useGroup';

const { GroupType, GroupRole, SearchResponseType } = TIMDefines;

/** A group: who is in it, what it says, and what the user may do there. */
export default function ChatInforSetting({ route }: ScreenProps<ChatInforSettingParam>) {
  const { groupId, type, imGroupId } = route.params;
  const { info, members, me, userId, chat, isFailed, isLeaving, reload } = useGroup(groupId);
  const isRoom = info.type === GroupType.CHATROOM;
  const isVisitor = type !== SearchResponseType.Group && !me.role;
  const isOwner = isRoom
    ? me.role === GroupRole.GroupOwner
    : userId !== '' && info.owner_account === userId;
  useHeader({ title: '聊天信息' });

  const end = (request: () => Promise<{ success: boolean }>) =>
    submitOnce(
      async () => {
        isLeaving.current = true;
        const { success } = await request();
        isLeaving.current = success;
        if (success) void ServiceIM.quitGroup(groupId).catch(console.log);
        return { success };
      },
      { toast: '操作成功', back: 3 },
    );

  const dissolve = () =>
    end(async () => {
      const request = { group_id: groupId };
      const { success, data } = await new ServiceGroupManage().callDestroyGroup(request);
      return { success: success && data.destory_group_succ };
    });

  const askToDissolve = async () => {
    if (await ask('是否解散该群组', yesOrNo)) await dissolve();
  };

  const askToLeave = async () => {
    if (!(await ask('是否退出该群组', yesOrNo))) return;
    if (members.length !== 1) await end(() => leave(groupId));
    else if (info.type === GroupType.PRIVATE) await dissolve();
  };

  const groupIds = { groupId, imGroupId: chat?.conversation.receiverId ?? imGroupId };
  return (
    <MemberGrid
      info={info}
      members={members}
      role={me.role}
      onAdd={() => NavigationService.gotoSelectContact(groupIds)}
    >
      {isFailed ? (
        <ZText role="button" style={styles.reload} onPress={reload}>
          点击重新加载
        </ZText>
      ) : null}
      <GroupTexts info={info} role={me.role} />
      {isRoom ? <RoomSettings info={info} me={me} /> : null}
      {!isRoom && !isVisitor && chat ? <MemberSettings info={info} me={me} chat={chat} /> : null}
      <View style={styles.buttons}>
        {isVisitor ? (
          <Button
            size="wide"
            name="申请加群"
            onPress={() =>
              NavigationService.gotoGroupVerificationInformation({ groupId, imGroupId: '' })
            }
          />
        ) : isOwner ? (
          <Button
            size="wide"
            kind="danger"
            name={isRoom ? '删除并解除管理权' : '解散群组'}
            onPress={askToDissolve}
          />
        ) : (
          <Button size="wide" kind="danger" name="删除并退出" onPress={askToLeave} />
        )}
      </View>
    </MemberGrid>
  );
}

/** Whoever has been removed before, or whose group is gone, is out as well. */
async function leave(groupId: string): Promise<{ success: boolean }> {
  const service = new ServiceGroupMember();
  if ((await service.callOutGroup({ group_id: groupId })).success) return { success: true };
  const { success, data } = await service.callGetJoinGroup();
  return { success: success && data.every(({ group_id }) => group_id !== groupId) };
}

const styles = StyleSheet.create({
  reload: {
    padding: 20,
    textAlign: 'center',
    color: Colors.muted,
    backgroundColor: Colors.surface,
  },
  buttons: { padding: 15 },
});
